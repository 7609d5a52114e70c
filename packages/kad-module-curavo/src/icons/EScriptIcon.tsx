/*
 * Draws a rolled page with two lines of text, joined into one path so that a single stroke colours
 * it all.
 */
import { theme } from 'kad-ui-library';
import { Drawing, Line, type RootProps } from 'kad-ui-library/artwork';

const rolledPage = 'M5.5 16.5V4a2 2 0 0 1 2-2H19a2 2 0 0 1 2 2v14.5a2.5 2.5 0 0 1-5 0v-2H1v2A2.5 2.5 0 0 0 3.5 21h15';

export function EScriptIcon({ color, ...root }: RootProps) {
  return (
    <Drawing {...root} viewBox="0 0 22 23">
      <Line d={`${rolledPage}M9.5 7H17M9.5 11.5H15`} stroke={color ?? theme.colors.greyLight} />
    </Drawing>
  );
}
