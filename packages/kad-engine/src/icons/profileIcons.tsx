import { basketLine, clockLine, DARK, Drawing, Line, type RootProps } from 'kad-ui-library/artwork';
import { Circle, G, Path } from 'react-native-svg';

const SHOULDERS = 'M1 21v-1a8 7 0 0 1 16 0v1z';

/** A person on a base line. */
export function ProfileIcon({ color = DARK, ...root }: RootProps) {
  return (
    <Drawing viewBox="0 0 18 22" {...root}>
      <Path d={SHOULDERS} fill={color} opacity={0.2} />
      <Line d={SHOULDERS} stroke={color} />
      <Circle cx={9} cy={5.5} r={4.5} stroke={color} strokeWidth={2} />
    </Drawing>
  );
}

/** A basket under a clock. */
export function MyShoppingIcon(root: RootProps) {
  return (
    <Drawing viewBox="0 0 26 28" {...root}>
      <G transform="translate(1 7)">
        <Path d="M3.5 11l1.6 7.4a2 2 0 0 0 2 1.6h9.8a2 2 0 0 0 2-1.6l1.7-7.4z" fill={DARK} opacity={0.2} />
        <Line d={basketLine} stroke={DARK} />
      </G>
      <Circle cx={13} cy={7} r={7} fill="white" />
      <Circle cx={13} cy={7} r={6} fill={DARK} opacity={0.2} />
      <Line d={clockLine} stroke={DARK} strokeWidth={3.33} transform="translate(5.8 -.2) scale(.6)" />
    </Drawing>
  );
}

export function MyShop(root: RootProps) {
  return (
    <Drawing viewBox="0 0 21 21" width={20} height={20} {...root}>
      <G transform="translate(0 .5) scale(.875)">
        <Path d="M3.5 11l1.6 7.4a2 2 0 0 0 2 1.6h9.8a2 2 0 0 0 2-1.6l1.7-7.4z" fill="#3A4857" />
        <Line d={basketLine} stroke={DARK} />
      </G>
    </Drawing>
  );
}
