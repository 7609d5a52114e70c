import { DARK, Drawing, Line } from 'kad-ui-library/artwork';

interface LineIconProps {
  line: string;
  size?: number;
  color?: string;
  strokeWidth?: number;
}

/** A line drawing on the grid of 24. */
export function LineIcon({ line, size = 24, color = DARK, strokeWidth = 1.75 }: LineIconProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24">
      <Line d={line} stroke={color} strokeWidth={strokeWidth} />
    </Drawing>
  );
}
