/*
 * Draws the shared figure of a user in a ring; colour and line width can be set, grey and 2 by
 * default.
 */
import { theme } from 'kad-ui-library';
import { Drawing, Line, type RootProps, userInRingLine } from 'kad-ui-library/artwork';

export function PatientIcon({ color, strokeWidth = 2, ...root }: RootProps & { strokeWidth?: number }) {
  return (
    <Drawing {...root} viewBox="0 0 24 24">
      <Line d={userInRingLine} stroke={color ?? theme.colors.greyLight} strokeWidth={strokeWidth} />
    </Drawing>
  );
}
