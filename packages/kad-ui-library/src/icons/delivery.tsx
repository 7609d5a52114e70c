import { truckLine } from '../artwork/lines/delivery';
import { starLine } from '../artwork/lines/sky';
import { scooterShape } from '../artwork/shapes/delivery';
import { bagShape } from '../artwork/shapes/stores';
import { theme } from '../theme';
import { Drawing, Line, type RootProps, Shape, type SizeProps } from './drawing';

interface SpreadProps extends RootProps {
  size?: number | null;
}

export function OneDayTruck({ size = 35, color, ...root }: SpreadProps) {
  return (
    <Drawing width={size ?? 14} height={size ?? 11} viewBox="0 0 14 11" testID="one-day-truck" {...root}>
      <Line
        d={truckLine}
        stroke={color ?? '#51B94A'}
        strokeWidth={1.69}
        transform="translate(-.46 -1.96) scale(.622)"
      />
    </Drawing>
  );
}

export function SixtyMinScooter({ size = 35, color, ...root }: SpreadProps) {
  return (
    <Drawing width={size ?? 14} height={size ?? 14} viewBox="0 0 14 14" testID="rushko-scooter" {...root}>
      <Shape d={scooterShape} fill={color ?? '#38A8AE'} transform="translate(-.4 -.5) scale(.62)" />
    </Drawing>
  );
}

/** A fill given by the caller fills the star. */
export function StarIcon({ size, color, ...root }: SpreadProps) {
  return (
    <Drawing width={size ?? 10} height={size ?? 10} viewBox="0 0 10 10" testID="star-icon" {...root}>
      <Line d={starLine} stroke={color ?? '#38A8AE'} strokeWidth={2.09} transform="translate(-.44 -.23) scale(.453)" />
    </Drawing>
  );
}

export function BagIcon({ size = 48, color = theme.colors.charcoalbase, testId = 'BagIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 48 48" testID={testId}>
      <Shape d={bagShape} fill={color} transform="translate(13.2 13.2) scale(.9)" />
    </Drawing>
  );
}
