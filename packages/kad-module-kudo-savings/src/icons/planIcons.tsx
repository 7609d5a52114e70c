import { calendarLine, DARK, type IconProps, Line, SizedDrawing, tagLine } from 'kad-ui-library/artwork';

export { ManageKsPlusLinkBankCardIcon, ManageKsPlusStopPlanIcon } from './cards';

export function ManageKsPlusPromoCodesIcon({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[24, 24]} width={width} height={height}>
      <Line d={tagLine} stroke={fillColor} />
    </SizedDrawing>
  );
}

export function ManageKsPlusBillingDateIcon({ width = 22, height = 24, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[21.6711, 23.8672]} width={width} height={height}>
      <Line d={calendarLine} stroke={fillColor} transform="translate(-1.2 0)" />
    </SizedDrawing>
  );
}
