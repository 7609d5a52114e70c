import { theme } from 'kad-ui-library';
import { KudoPlus, SizedDrawing } from 'kad-ui-library/artwork';
import { Circle } from 'react-native-svg';

/** The badge of the paid loyalty tier. */
export function KudoSavingsPlusBadgeImage({ size = 32 }: { size?: number }) {
  return (
    <SizedDrawing box={[100, 100]} width={size} height={size}>
      <Circle cx={50} cy={50} r={50} fill={theme.colors.kudoSavings} />
      <KudoPlus bandColor="none" color={theme.colors.white} transform="translate(8 16) scale(.92)" />
    </SizedDrawing>
  );
}
