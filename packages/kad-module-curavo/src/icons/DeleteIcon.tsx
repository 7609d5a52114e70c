/*
 * Draws the shared bin outline in the given colour, teal by default; other props reach `Drawing`.
 */
import { theme } from 'kad-ui-library';
import { binLine, Drawing, Line, type RootProps } from 'kad-ui-library/artwork';

export function DeleteIcon({ color, ...root }: RootProps) {
  return (
    <Drawing {...root} viewBox="0 0 24 24">
      <Line d={binLine} stroke={color ?? theme.colors.curavoTeal} />
    </Drawing>
  );
}
