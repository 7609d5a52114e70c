import { brindleWord, type IconProps, PurseletLogo, Shape, SizedDrawing } from 'kad-ui-library/artwork';

export function BrindleVoucherLogo({ width = 84, height = 16, fillColor = '#FFFFFF' }: IconProps) {
  return (
    <SizedDrawing box={[84.4516, 16]} width={width} height={height}>
      <Shape d={brindleWord} fill={fillColor} transform="translate(.2 2)" />
    </SizedDrawing>
  );
}

/** The brand of the wallet credit: from orange at the upper right to violet at the lower left. */
export function PurseletIcon({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[132, 51]} width={width} height={height}>
      <PurseletLogo />
    </SizedDrawing>
  );
}
