/*
 * Draws the logos of the store brands by placing word outlines in a box with the proportions of
 * each logo. Shared words are scaled and shifted to fit, while some outlines from ./lettering are
 * used as they are, already in the units of their box. Several logos lay a white ground first,
 * which must stay the first shape or it would hide the lettering.
 */
import {
  brindleWord,
  curavoLeaves,
  curavoWord,
  DARK,
  hyperWord,
  type IconProps,
  Masked,
  mapPinLine,
  Shape,
  SizedDrawing,
} from 'kad-ui-library/artwork';
import { Circle, G, Rect } from 'react-native-svg';
import { brindleInitial, foods, hearthway, outdoor, tinytot, vintry, vintryBrindle } from './lettering';

/**
 * Not the same value as the TEAL in the location icons; the two constants are independent.
 */
const TEAL = '#38A8AE';

export function Brindle({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[99, 32]} width={width} height={height}>
      <Rect width={99} height={32} fill="white" />
      <Shape d={brindleWord} fill={TEAL} transform="translate(2 9.3) scale(1.12)" />
    </SizedDrawing>
  );
}

/**
 * The only logo here whose lettering a caller can recolour; the ground stays white.
 */
export function BrindleHyper({ width, height, fillColor = '#50B848' }: IconProps) {
  return (
    <SizedDrawing box={[61, 32]} width={width} height={height}>
      <Rect width={61} height={32} fill="white" />
      <Shape d={hyperWord} fill={fillColor} transform="translate(1.5 10.2) scale(.97)" />
    </SizedDrawing>
  );
}

export function BrindleFoods({ width, height }: IconProps) {
  // Has no ground, so whatever lies behind the logo shows between the letters.
  return (
    <SizedDrawing box={[91, 23]} width={width} height={height}>
      <Shape d={brindleWord} fill="#008A96" transform="translate(-.5 .4) scale(1.08)" />
      <Shape d={foods} fill="#151011" transform="translate(45 14.8)" />
    </SizedDrawing>
  );
}

/** Its first letter is a map pin. */
export function BrindleOutdoor({ width, height }: IconProps) {
  // The pin's point (12, 12) lands at (6.6, 19.6), left of the word that starts its own
  // coordinates at x 13.5. Shifting the word means shifting the pin too, or the first letter
  // drifts away from the rest.
  return (
    <SizedDrawing box={[82, 32]} width={width} height={height}>
      <Rect width={82} height={32} fill="white" />
      <Shape d={outdoor} fill="#008A98" transform="translate(13.5 14.5)" />
      <Shape d={brindleWord} fill="#3B3836" transform="translate(42.5 6.5) scale(.465)" />
      <Shape d={mapPinLine} fill="#B5201C" transform="translate(-2.4 10.6) scale(.75)" />
    </SizedDrawing>
  );
}

export function Curavo({ width, height }: IconProps) {
  // In an SVG mask white keeps what it covers, so the white rectangle the size of the box lets the
  // logo through and cuts off what reaches past it. Mask, ground and box must keep equal sizes.
  // The group scales word and leaves as one, which preserves their position to each other.
  return (
    <SizedDrawing box={[82, 32]} width={width} height={height}>
      <Masked by={<Rect width={82} height={32} fill="white" />}>
        <Rect width={82} height={32} fill="white" />
        <G transform="translate(1 10.2) scale(.73)">
          <Shape d={curavoWord} fill="#00A887" />
          <Shape d={curavoLeaves} fill="#96BF37" />
        </G>
      </Masked>
    </SizedDrawing>
  );
}

/**
 * The dots are placed in units of the box, not of the word, and painted last. If the word's
 * transform changes, their centres have to be moved by hand.
 */
export function Tinytot({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[72, 32]} width={width} height={height}>
      <Masked by={<Rect width={72} height={32} fill="white" />}>
        <Rect width={72} height={32} fill="white" />
        <Shape d={brindleWord} fill={TEAL} transform="translate(3.5 1.5) scale(.34)" />
        <Shape d={tinytot} fill={TEAL} transform="translate(3 9.5)" />
        <Circle cx={14} cy={11.4} r={2.8} fill="#F48D9F" />
        <Circle cx={54.9} cy={19.6} r={2} fill="#08C0DE" />
      </Masked>
    </SizedDrawing>
  );
}

export function Vintry({ width, height }: IconProps) {
  // The bar under the second word runs from x 56 to 100.5 and down to y 17.4, just inside the 101
  // by 18 box. Its corner radius is half its height, which rounds the ends fully.
  return (
    <SizedDrawing box={[101, 18]} width={width} height={height}>
      <Shape d={vintryBrindle} fill={TEAL} />
      <Shape d={vintry} fill="#161C23" />
      <Rect x={56} y={15.8} width={44.5} height={1.6} rx={0.8} fill="#161C23" />
    </SizedDrawing>
  );
}

export function Hearthway({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[84, 24]} width={width} height={height}>
      <Shape d={hearthway} fill="#00977A" />
    </SizedDrawing>
  );
}

export function BrindleIcon({ width, height }: IconProps) {
  // The disc covers about .51 to 22.51 across and .33 to 22.33 down, so it fits the 23-unit box.
  // The initial follows it, as white on top.
  return (
    <SizedDrawing box={[23, 23]} width={width} height={height}>
      <Circle cx={11.5078} cy={11.3333} r={11} fill={DARK} />
      <Shape d={brindleInitial} fill="white" />
    </SizedDrawing>
  );
}
