/*
 * Draws a plus sign in the given colour, or in the pharmacy's teal without one.
 */
import { theme } from 'kad-ui-library';
import { Drawing, Line, type RootProps } from 'kad-ui-library/artwork';

export function AddIcon({ color, ...root }: RootProps) {
  return (
    <Drawing {...root} viewBox="0 0 48 48">
      <Line d="M24 15.5v17M15.5 24h17" stroke={color ?? theme.colors.curavoTeal} />
    </Drawing>
  );
}
