/*
 * Arrow icons made from the library's shared shapes, each moved into its own canvas by a
 * transform.
 */
import {
  Arrow,
  chevronRightShape,
  DARK,
  Drawing,
  type IconProps,
  type RootProps,
  Shape,
  SizedDrawing,
} from 'kad-ui-library/artwork';

export { BackArrow as BakcArrow } from 'kad-ui-library';

/** Never scaled: another size shows more or less around it. */
export function RightArrow({ width = 17, height = 16, color = DARK }: IconProps) {
  return (
    <SizedDrawing box={[width, height]}>
      <Arrow color={color} transform="translate(-4 -4)" />
    </SizedDrawing>
  );
}

/**
 * The rightward arrow turned round. SVG applies the rotation about 12,12 first and the shift after
 * it.
 */
export function BackButtonArrow({ color = 'white', ...root }: RootProps) {
  return (
    <Drawing viewBox="0 0 17 16" {...root}>
      <Arrow color={color} transform="translate(-3.5 -4) rotate(180 12 12)" />
    </Drawing>
  );
}

/**
 * The scale comes before the shift, so the point 12,12 lands near 25.5,24, half way down the
 * canvas.
 */
export function ChevronArrow(root: RootProps) {
  return (
    <Drawing viewBox="0 0 40 48" {...root}>
      <Shape d={chevronRightShape} fill={DARK} transform="translate(11.8 10.3) scale(1.143)" />
    </Drawing>
  );
}
