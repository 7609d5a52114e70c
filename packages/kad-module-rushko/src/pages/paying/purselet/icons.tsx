import { type IconProps, PurseletLogo, SizedDrawing } from 'kad-ui-library/artwork';

export { PurseletCreditIcon as PurseletIcon } from '../../../icons/creditIcons';

export function FullPurseletIcon({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[132, 51]} width={width} height={height}>
      <PurseletLogo />
    </SizedDrawing>
  );
}
