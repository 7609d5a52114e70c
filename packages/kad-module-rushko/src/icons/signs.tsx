import {
  alertShape,
  crossShape,
  type IconProps,
  RingedTick,
  Shape,
  SizedDrawing,
  TickMark,
} from 'kad-ui-library/artwork';
import { Circle, G } from 'react-native-svg';

export { CheckBoxed, Info, UnChecked } from 'kad-ui-library';

interface ColoredProps extends IconProps {
  color: string;
}

// The cross and the tick are never scaled: a larger size adds room to the right and below.

export function Close({ width = 17, height = 16, color }: ColoredProps) {
  return (
    <SizedDrawing box={[width, height]}>
      <Shape d={crossShape} fill={color} transform="translate(-5 -5)" />
    </SizedDrawing>
  );
}

export function Tick({ width = 48, height = 48, color }: ColoredProps) {
  return (
    <SizedDrawing box={[width, height]}>
      <G transform="translate(12 12)">
        <RingedTick color={color} />
      </G>
    </SizedDrawing>
  );
}

export function AlertBaseIcon({ color = '#FF8E32' }: IconProps) {
  return (
    <SizedDrawing box={[24, 21]}>
      <Shape d={alertShape} fill={color} transform="translate(0 -1.5)" />
    </SizedDrawing>
  );
}

export function PaymentCardTick() {
  return (
    <SizedDrawing box={[24, 24]}>
      <Circle cx={12} cy={12} r={12} fill="#38A8AE" />
      <TickMark color="white" />
    </SizedDrawing>
  );
}
