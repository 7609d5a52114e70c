import { generateTestId } from 'kad-engine';
import { DARK, type IconProps, Line, SizedDrawing } from 'kad-ui-library/artwork';
import { Circle, G } from 'react-native-svg';

/** A parcel whose near corner makes room for the badge. */
export function ReturnIcon({ width, height, color = DARK }: IconProps) {
  return (
    <SizedDrawing box={[24, 25]} width={width} height={height} testID="return-icon">
      <Line
        d="M20 9V7.7a2 2 0 0 0-1-1.73l-6.5-3.7a2 2 0 0 0-2 0L4 5.97A2 2 0 0 0 3 7.7v7.6a2 2 0 0 0 1 1.73l5 2.9M3.3 6.7l8.2 4.8 8.2-4.8M11.5 11.5v1.5M7.3 4.1l8.5 4.9"
        stroke={color}
      />
      <ArrowBadge x={17.5} y={18.5} color={color} />
    </SizedDrawing>
  );
}

/** Money on its way back to a bank card. */
export function ReturnRefundIcon({ width, height, color = DARK }: IconProps) {
  return (
    <SizedDrawing box={[25, 25]} width={width} height={height}>
      <Line d="M23 10V7a2 2 0 0 0-2-2H4a2 2 0 0 0-2 2v10a2 2 0 0 0 2 2h6M2 10h21M6 14.5h2" stroke={color} />
      <ArrowBadge x={18.5} y={18} color={color} />
    </SizedDrawing>
  );
}

/** Money on its way into the wallet. */
export function ReturnWalletIcon({ width, height, color = '#3A4857' }: IconProps) {
  return (
    <SizedDrawing box={[25, 25]} width={width} height={height} testID={generateTestId('credit-icon')}>
      <Line
        d="M5 10H4a2 2 0 0 0-2 2v10a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2V12a2 2 0 0 0-2-2h-1M22 15h-4a2 2 0 0 0 0 4h4"
        stroke={color}
      />
      <ArrowBadge x={12} y={6.5} turn={-90} color={color} />
    </SizedDrawing>
  );
}

interface ArrowBadgeProps {
  color: string;
  x: number;
  y: number;
  /** It points left; degrees turn it clockwise. */
  turn?: number;
}

/** A white arrow on a disc 11 across: money or goods on their way back. */
function ArrowBadge({ color, x, y, turn = 0 }: ArrowBadgeProps) {
  return (
    <G transform={`translate(${x} ${y}) rotate(${turn})`}>
      <Circle r={5.5} fill={color} />
      <Line d="M2.6 0h-5.2M-.2-2.4-2.6 0-.2 2.4" stroke="white" strokeWidth={1.5} />
    </G>
  );
}
