import { Rect } from 'react-native-svg';
import { chevronRightShape } from '../artwork/shapes/arrows';
import { Arrow } from '../artwork/signs';
import { theme } from '../theme';
import { type BoxProps, DARK, Drawing, type RootProps, Shape, SizedDrawing } from './drawing';

interface RightArrowIconProps extends BoxProps {
  testId?: string;
}

export function RightArrowIcon(props: RightArrowIconProps) {
  const { width = 10, height = 16, color = theme.colors.charcoalbase, testId = 'right-arrow-icon' } = props;
  return (
    <Drawing width={width} height={height} viewBox="0 0 10 16" testID={testId}>
      <Shape d={chevronRightShape} fill={color} transform="translate(-7 -4)" />
    </Drawing>
  );
}

export function BackButtonArrow({ width, height, color = 'white' }: BoxProps) {
  return (
    <SizedDrawing box={[17, 16]} width={width} height={height}>
      <Arrow color={color} transform="translate(-3.5 -4) rotate(180 12 12)" />
    </SizedDrawing>
  );
}

/** Never scaled: its view box is the drawn size, whose width comes from `height` and whose height from `width`. */
export function RightArrow({ width, height, color }: BoxProps) {
  const [across, down] = [height || 17, width || 16];
  return (
    <Drawing width={across} height={down} viewBox={`0 0 ${across} ${down}`}>
      <Arrow color={color} transform="translate(-4 -4)" />
    </Drawing>
  );
}

export function BackArrow() {
  return (
    <SizedDrawing box={[40, 40]}>
      <Rect width={40} height={40} rx={15} fill="#ECF0F4" />
      <Arrow color={DARK} transform="translate(8 8) rotate(180 12 12)" />
    </SizedDrawing>
  );
}

export function ChevronToSlips() {
  return <Chevron width={10} height={16} color={DARK} />;
}

export function ChevronRight(root: RootProps) {
  return <Chevron {...root} color="#161C23" />;
}

function Chevron(root: RootProps) {
  return (
    <Drawing viewBox="0 0 10 16" {...root}>
      <Shape d={chevronRightShape} fill={root.color} transform="translate(-7 -4)" />
    </Drawing>
  );
}
