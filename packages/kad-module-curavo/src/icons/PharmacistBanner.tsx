/*
 * Draws the pharmacist on a teal ground. `slice` fills the holder and crops what doesn't fit, and
 * `xMidYMax` keeps the bottom edge in view.
 */
import { theme } from 'kad-ui-library';
import { Drawing, PharmacistFigure } from 'kad-ui-library/artwork';
import { Circle, Rect } from 'react-native-svg';

/** The pharmacist on the phone; it covers its holder. */
export function PharmacistBanner() {
  return (
    <Drawing width="100%" height="100%" viewBox="0 0 176 176" preserveAspectRatio="xMidYMax slice">
      <Rect width={176} height={176} fill={theme.colors.curavoTeal} />
      <Circle cx={88} cy={96} r={74} fill="white" opacity={0.25} />
      <PharmacistFigure pose="phone" />
    </Drawing>
  );
}
