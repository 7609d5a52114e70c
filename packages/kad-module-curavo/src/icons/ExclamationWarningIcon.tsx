/*
 * Draws a warning triangle with an exclamation mark. The stroke keeps the theme's error colour,
 * whatever props are passed.
 */
import { theme } from 'kad-ui-library';
import { Drawing, Line, type RootProps } from 'kad-ui-library/artwork';

const triangle = 'M10.3 3.8 1.8 18.2a2 2 0 0 0 1.7 3h17a2 2 0 0 0 1.7-3L13.7 3.8a2 2 0 0 0-3.4 0z';

export function ExclamationWarningIcon(root: RootProps) {
  return (
    <Drawing {...root} viewBox="0 0 24 24">
      <Line d={`${triangle}M12 9.4v4.9M12 17.1v.1`} stroke={theme.colors.errorBase} />
    </Drawing>
  );
}
