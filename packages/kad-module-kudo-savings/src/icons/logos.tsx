/*
 * Draws the paid plan's card, its logos and two backgrounds. Gradients are defined under an id and
 * painted through url(#id), so the parts that use them get an id function from LocalIds and must
 * pass it the same key in both places. The logos share one fragment and differ in size and
 * colours. The card and the wide background spread their root props onto Drawing, while the other
 * exports take IconProps.
 */
import {
  DARK,
  Defs,
  Drawing,
  type IconProps,
  kudoMark,
  kudoSavingsWord,
  LocalIds,
  Masked,
  plusWord,
  type RootProps,
  Shape,
  SizedDrawing,
} from 'kad-ui-library/artwork';
import { Circle, G, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';

/**
 * A plus 14 units wide and high with bars 4 thick. Its top left corner is at (0, 0), so
 * translate(58 18) makes it span 58 to 72 across and 18 to 32 down.
 */
const PLUS = 'M0 5h5V0h4v5h5v4H9v5H5V9H0z';

// Left edge and width of the card's stripes, with the greens that they run through.
const STRIPES = [
  { x: 2, width: 7, from: '#00FF00', to: '#00FF00' },
  { x: 11, width: 11, from: '#07D007', to: '#056405' },
  { x: 24, width: 4, from: '#07D007', to: '#007D00' },
  { x: 68, width: 16, from: '#009D00', to: '#020D02' },
];

/** Black with green stripes, tilted as the card of the free programme. */
export function KudoSavingsPlusCard(root: RootProps) {
  // The root props are spread last, so a caller's width, height or viewBox replaces the default.
  // The card is laid out upright at 80 by 50, then turned anticlockwise and moved: its corner (80,
  // 0) ends near (78.8, 11.1). The edge is painted after the mask, so neither the ground nor the
  // stripes cover it.
  return (
    <Drawing width={95} height={93} viewBox="0 0 95 93" {...root}>
      <G transform="translate(2 33.5) rotate(-16.2791)">
        <Masked by={<Rect width={80} height={50} rx={5} fill="white" />}>
          <Rect width={80} height={50} fill="black" />
          <Stripes />
          <Shape d={kudoMark} fill="white" transform="translate(29 13) scale(.43)" />
          <Path d={PLUS} fill="#00FF00" transform="translate(58 18)" />
        </Masked>
        <CardEdge />
      </G>
    </Drawing>
  );
}

/**
 * In STRIPES, x serves as position, React key and gradient id, so it must be unique. The entry
 * with x 2 and width 7 gives M-6 50L16 0h7L1 50z, a band leaning right by 22 units; what hangs
 * over the card is cut by the caller's mask. The gradients use the card's own units, from y 0 to
 * 50. The circle is painted last to darken the stripes from below, fading out 46 units from its
 * centre.
 */
function Stripes() {
  return (
    <LocalIds>
      {(id) => (
        <>
          <Defs>
            {STRIPES.map(({ x, from, to }) => (
              <LinearGradient key={x} id={id(`stripe${x}`)} x1={0} y1={0} x2={0} y2={50} gradientUnits="userSpaceOnUse">
                <Stop offset={0} stopColor={from} />
                <Stop offset={1} stopColor={to} />
              </LinearGradient>
            ))}
            <RadialGradient id={id('shade')} cx={40} cy={58} r={46} gradientUnits="userSpaceOnUse">
              <Stop offset={0} stopColor="black" />
              <Stop offset={0.850538} stopColor="black" stopOpacity={0.149462} />
              <Stop offset={1} stopColor="black" stopOpacity={0} />
            </RadialGradient>
          </Defs>
          {STRIPES.map(({ x, width }) => (
            <Path
              key={x}
              d={`M${x - 8} 50L${x + 14} 0h${width}L${x - 8 + width} 50z`}
              fill={`url(#${id(`stripe${x}`)})`}
            />
          ))}
          <Circle cx={40} cy={58} r={46} fill={`url(#${id('shade')})`} />
        </>
      )}
    </LocalIds>
  );
}

/**
 * The inset of 0.75 is just over half the stroke width, so the line stays within the 80 by 50
 * card. Without it the outer half would spill over.
 */
function CardEdge() {
  return (
    <LocalIds>
      {(id) => (
        <>
          <Defs>
            <LinearGradient id={id('edge')} x1={0} y1={0} x2={80} y2={50} gradientUnits="userSpaceOnUse">
              <Stop offset={0} stopColor="#00FF00" />
              <Stop offset={0.67855} stopColor="#4E7F4E" />
              <Stop offset={1} stopColor="#AAFFAA" />
            </LinearGradient>
          </Defs>
          <Rect
            x={0.75}
            y={0.75}
            width={78.5}
            height={48.5}
            rx={4.5}
            stroke={`url(#${id('edge')})`}
            strokeWidth={1.49386}
          />
        </>
      )}
    </LocalIds>
  );
}

export function KudoSavingsPlusBackgroundWide(root: RootProps) {
  // Both panels slant by 17 units, and the dark one ends 10 units sooner. Painted second, it
  // leaves a slanted green band at the right; in the other order the green would hide it.
  return (
    <Drawing width={210} height={49} viewBox="0 0 229 49" {...root}>
      <Path d="M0 0h229l-17 49H0z" fill="#0F0" />
      <Path d="M0 0h219l-17 49H0z" fill="#161C23" />
    </Drawing>
  );
}

/** The mark, a plus and the word over the programme's name: 131 × 49. */
function PlusLogo({ color, nameColor }: { color: string; nameColor: string }) {
  // A bare fragment with fixed positions, so the caller supplies the drawing and scales the whole
  // through a group.
  return (
    <>
      <Shape d={kudoMark} fill={color} transform="translate(1.5 1) scale(.52)" />
      <Path d={PLUS} fill={color} transform="translate(35 8)" />
      <Shape d={plusWord} fill={color} transform="translate(52.5 3.2) scale(.88)" />
      <Shape d={kudoSavingsWord} fill={nameColor} transform="translate(1.5 34) scale(.865)" />
    </>
  );
}

export function KudoSavingsPlusLogo({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[131, 49]} width={width} height={height}>
      <PlusLogo color="#fff" nameColor="#0F0" />
    </SizedDrawing>
  );
}

/**
 * The scale of 1.98 takes 131 by 49 to about 259.4 by 97, which fills the box. The two colours are
 * the reverse of those in KudoSavingsPlusLogo.
 */
export function KSPlusFullLogo({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[260, 97]} width={width} height={height}>
      <G transform="scale(1.98)">
        <PlusLogo color="#00FF00" nameColor="white" />
      </G>
    </SizedDrawing>
  );
}

/** Stretches to any box. */
export function KSPlusBackdrop({ width = 414, height = 328, fillColor = DARK }: IconProps) {
  // Without preserveAspectRatio none the path would keep its proportions and leave gaps. The slope
  // stretches along: at height 164 the right side ends at 131 and the left at 164.
  return (
    <Drawing width={width} height={height} viewBox="0 0 414 328" preserveAspectRatio="none">
      <Path d="M0 0h414v262L0 328z" fill={fillColor} />
    </Drawing>
  );
}
