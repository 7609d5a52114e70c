import { DARK, Drawing, type IconProps, Line } from 'kad-ui-library/artwork';

export function CloseIcon({ width = 16, height = 16 }: IconProps) {
  return (
    <Drawing viewBox="0 0 16 16" width={width} height={height}>
      <Line d="M2 2l12 12M14 2 2 14" stroke={DARK} />
    </Drawing>
  );
}
