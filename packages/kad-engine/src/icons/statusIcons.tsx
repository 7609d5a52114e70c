import { theme } from 'kad-ui-library';
import { Drawing, Line } from 'kad-ui-library/artwork';

interface StatusIconProps {
  width?: number;
  height?: number;
  color?: string;
}

const { colors } = theme;
const ring = 'M12 2a10 10 0 1 1 0 20 10 10 0 1 1 0-20Z';
const triangle = 'm21.73 18-8-14a2 2 0 0 0-3.48 0l-8 14A2 2 0 0 0 4 21h16a2 2 0 0 0 1.73-3M12 9v4m0 4h.01';

const statusIcon = (drawing: string, defaultColor: string) =>
  function StatusIcon({ width = 24, height = 24, color = defaultColor }: StatusIconProps) {
    return (
      <Drawing viewBox="0 0 24 24" width={width} height={height}>
        <Line d={drawing} stroke={color} />
      </Drawing>
    );
  };

export const SuccessIcon = statusIcon(`${ring}m-4 10 3 3 5-6`, colors.positiveBase);
export const InfoIcon = statusIcon(`${ring}M12 16v-4m0-4h.01`, '#1BB1AA');
export const WarningIcon = statusIcon(triangle, colors.alertBase);
export const ErrorIcon = statusIcon(triangle, colors.errorBase);
