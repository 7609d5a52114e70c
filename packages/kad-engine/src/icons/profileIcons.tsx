import { basketLine, DARK, Drawing, Line, type RootProps } from 'kad-ui-library/artwork';
import { Circle, G, Path } from 'react-native-svg';

const BASKET = 'M3.5 16.5l1.7 8.3a2 2 0 0 0 2 1.6h11.6a2 2 0 0 0 2-1.6l1.7-8.3z';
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
      <Path d={BASKET} fill={DARK} opacity={0.2} />
      <Line
        d={`${BASKET}M1.5 16.5h23M9.5 16.5l.8 9.9M16.5 16.5l-.8 9.9M4.2 16.5l1.9-5M21.8 16.5l-1.9-5`}
        stroke={DARK}
      />
      <Circle cx={13} cy={7} r={6} fill="white" />
      <Circle cx={13} cy={7} r={6} fill={DARK} opacity={0.2} />
      <Line d="M7 7a6 6 0 1 0 12 0 6 6 0 1 0-12 0M13 4v3l2 1.2" stroke={DARK} />
    </Drawing>
  );
}

/** A basket. Nothing uses it yet. */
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
