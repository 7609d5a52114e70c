/*
 * Draws an arrow rising from a tray, as one path with one stroke. Colour and line width can be
 * set, grey and 2 by default.
 */
import { theme } from 'kad-ui-library';
import { Drawing, Line, type RootProps } from 'kad-ui-library/artwork';

const arrowOverTray = 'M12 15V3.5M7.5 8 12 3.5 16.5 8M3.5 14.5v3a3 3 0 0 0 3 3h11a3 3 0 0 0 3-3v-3';

export function UploadIcon({ color, strokeWidth = 2, ...root }: RootProps & { strokeWidth?: number }) {
  return (
    <Drawing {...root} viewBox="0 0 24 24">
      <Line d={arrowOverTray} stroke={color ?? theme.colors.greyLight} strokeWidth={strokeWidth} />
    </Drawing>
  );
}
