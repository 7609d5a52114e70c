import { chevronRightShape, DARK, Drawing, type RootProps, Shape, SizedDrawing } from 'kad-ui-library/artwork';

export { RightArrow } from 'kad-ui-library';

export function ChevronDownIcon() {
  return (
    <SizedDrawing box={[17, 17]}>
      <Shape d={chevronRightShape} fill={DARK} transform="translate(-3.5 -3.5) rotate(90 12 12)" />
    </SizedDrawing>
  );
}

export function ChevronUpIcon() {
  return (
    <SizedDrawing box={[17, 9]}>
      <Shape d={chevronRightShape} fill={DARK} transform="translate(-3.5 -7.5) rotate(-90 12 12)" />
    </SizedDrawing>
  );
}

/** Points down; the rows that use it turn it. */
export function ArrowIcon() {
  return (
    <SizedDrawing box={[16, 9]}>
      <Shape d={chevronRightShape} fill={DARK} transform="translate(-4 -7.5) rotate(90 12 12)" />
    </SizedDrawing>
  );
}

export function ChevronArrow(root: RootProps) {
  return (
    <Drawing width={40} height={48} viewBox="0 0 40 48" {...root}>
      <Shape d={chevronRightShape} fill={DARK} transform="translate(11.8 10.3) scale(1.143)" />
    </Drawing>
  );
}
