/*
 * Draws the paid plan's badge in several colourings and a slanted banner, and passes Barcode on
 * from the UI library.
 */
import { DARK, type IconProps, KudoPlus, SizedDrawing } from 'kad-ui-library/artwork';
import { Path } from 'react-native-svg';

export { Barcode } from 'kad-ui-library';

export function KudoSavingsPlusIcon({ width, height, fillColor = '#00FF00' }: IconProps) {
  return (
    <SizedDrawing box={[92, 74]} width={width} height={height}>
      <KudoPlus bandColor={fillColor} color="#3B3737" />
    </SizedDrawing>
  );
}

/**
 * Fixes the band colour, so a fillColor from the caller is dropped.
 */
export function KudoSavingsPlusFull({ width, height }: IconProps) {
  return <KudoSavingsPlusIcon width={width} height={height} fillColor="#0F0" />;
}

/** The badge in one colour. */
export function KudoSavingsPlus({ width, height }: IconProps) {
  // A band colour of none leaves the bands unpainted. The scale of .3 shrinks the 92 by 74 badge
  // to 27.6 by 22.2, which fits the box.
  return (
    <SizedDrawing box={[28, 28]} width={width} height={height}>
      <KudoPlus bandColor="none" color={DARK} transform="translate(.5 3.5) scale(.3)" />
    </SizedDrawing>
  );
}

/** Its view box is its size: a larger one shows more of the bands. */
export function LeftBanner({ width = 56, height = 49 }: IconProps) {
  // The dark shape ends 9 units before the green one, which leaves a slanted strip.
  return (
    <SizedDrawing box={[width, height]}>
      <Path d="M-20-20H66L30 81H-20z" fill="#0F0" />
      <Path d="M-20-20H57L21 81H-20z" fill="#161C23" />
    </SizedDrawing>
  );
}
