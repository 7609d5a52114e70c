import { theme } from 'kad-ui-library';
import { Drawing, Line } from 'kad-ui-library/artwork';

export function CloseIcon({ width = 16, height = 16 }: { width?: number; height?: number }) {
  return (
    <Drawing viewBox="0 0 16 16" width={width} height={height}>
      <Line d="M2 2l12 12M14 2 2 14" stroke={theme.colors.charcoalbase} />
    </Drawing>
  );
}
