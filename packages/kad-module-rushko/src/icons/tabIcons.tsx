import { generateTestId } from 'kad-engine';
import {
  basketLine,
  DARK,
  heartLine,
  houseLine,
  type IconProps,
  Line,
  magnifierShape,
  Shape,
  SizedDrawing,
} from 'kad-ui-library/artwork';
import { G } from 'react-native-svg';

// The grid of the glyphs, made smaller: lines 2 wide come out 1.68 wide.
const SMALLER = 'translate(.42 .42) scale(.84)';

export function HomeIcon({ color = DARK }: IconProps) {
  return (
    <SizedDrawing box={[21, 21]}>
      <Line d={houseLine} stroke={color} transform={SMALLER} />
    </SizedDrawing>
  );
}

export function DiscoverIcon({ color = DARK }: IconProps) {
  return (
    <SizedDrawing box={[21, 21]} width={20} height={20}>
      <Shape d={magnifierShape} fill={color} transform={SMALLER} />
    </SizedDrawing>
  );
}

export function MyShopIcon({ color = DARK }: IconProps) {
  return (
    <SizedDrawing box={[20, 21]} width={20} height={20}>
      <G transform="translate(-.08 .3) scale(.84)">
        <Line d="M5 8h14l1.2 11.8a2 2 0 0 1-2 2.2H5.8a2 2 0 0 1-2-2.2zM8 8V6a4 4 0 0 1 8 0v2" stroke={color} />
        <Line d={heartLine} stroke={color} strokeWidth={4.2} transform="translate(6.6 9.4) scale(.45)" />
      </G>
    </SizedDrawing>
  );
}

export function BasketIcon({ color = DARK, width = 20, height = 20 }: IconProps) {
  return (
    <SizedDrawing box={[21, 21]} width={width} height={height} testID={generateTestId('BasketIcon')}>
      <Line d={basketLine} stroke={color} transform={SMALLER} />
    </SizedDrawing>
  );
}
