import { DARK, type IconProps, Line, SizedDrawing, smartphoneLine } from 'kad-ui-library/artwork';

export function DigitalDeliveriesIcon({ width, height, color = DARK }: IconProps) {
  return (
    <SizedDrawing box={[24, 24]} width={width} height={height}>
      <Line d={smartphoneLine} stroke={color} />
    </SizedDrawing>
  );
}
