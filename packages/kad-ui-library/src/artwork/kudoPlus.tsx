import { G, Path } from 'react-native-svg';
import { Shape } from '../icons/drawing';
import { kudoMark } from './lettering/kudo';

interface KudoPlusProps {
  bandColor: string;
  color: string;
  transform?: string;
}

/** The paid membership's badge, 92 × 74: the programme's mark and a plus over a slanting band. */
export function KudoPlus({ bandColor, color, transform }: KudoPlusProps) {
  return (
    <G transform={transform}>
      <Path d="M5 15h82.5a4 4 0 0 1 3.7 5.5l-14 36a4 4 0 0 1-3.7 2.5H5z" fill={bandColor} />
      <Shape d={kudoMark} fill={color} transform="translate(3 9.5)" />
      <Path d="M69 27h7v7h7v7h-7v7h-7v-7h-7v-7h7z" fill={color} stroke={color} strokeWidth={1.4} />
    </G>
  );
}
