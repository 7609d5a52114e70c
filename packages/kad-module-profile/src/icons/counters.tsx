/*
 * Draws partner logos and a bag picture. The logos hand a fixed box and the caller's width and
 * height to SizedDrawing, and take their artwork from outlines in ./lettering or from a bundled
 * PNG. The logo with gradients also needs ids, which LocalIds supplies, while the bag passes its
 * root props on whole.
 */
import { Defs, Drawing, type IconProps, LocalIds, type RootProps, Shape, SizedDrawing } from 'kad-ui-library/artwork';
import { Circle, Image, LinearGradient, Path, Stop } from 'react-native-svg';
import { larkspur, mossbank, tixoraArcs } from './lettering';

/** Larkspur */
export function PartnerCounterLogoA({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[29, 28]} width={width} height={height}>
      <Shape d={larkspur} fill="#00643C" />
    </SizedDrawing>
  );
}

/** Quillon */
export function PartnerCounterLogoB({ width, height }: IconProps) {
  // The 32-unit image starts at about 0.51 and ends at about 32.51, which leaves half a unit free
  // on both sides of the 33-unit box.
  return (
    <SizedDrawing box={[33, 32]} width={width} height={height}>
      <Image x={0.507812} width={32} height={32} href={require('./png/quillon.png')} />
    </SizedDrawing>
  );
}

/** Mossbank */
export function PartnerCounterLogoC({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[29, 28]} width={width} height={height}>
      <Shape d={mossbank} fill="black" />
    </SizedDrawing>
  );
}

/**
 * Offsets must rise from 0 to 1 and stay distinct, since they also serve as React keys. "as const"
 * keeps the pairs as tuples, so that offset is typed as a number and color as a string.
 */
const DISC_STOPS = [
  [0, '#C71F86'],
  [0.06, '#CB1F7E'],
  [0.29, '#D72162'],
  [0.53, '#DF224E'],
  [0.76, '#E42342'],
  [1, '#E6233E'],
] as const;

/**
 * The same id function must build a gradient's id and the url that refers to it, or the fill finds
 * nothing. Gradient points are in units of the drawing, not fractions of the filled shape. Paint
 * order matters: disc, shadow, then the white arcs on top. The shadow's own opacity multiplies
 * that of its stops, so it fades from 0.15 to 0.0015.
 */
export function Tixora({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[29, 29]} width={width} height={height}>
      <LocalIds>
        {(id) => (
          <>
            <Defs>
              <LinearGradient
                id={id('disc')}
                x1={6.94842}
                y1={-10.2868}
                x2={-11.8976}
                y2={23.174}
                gradientUnits="userSpaceOnUse"
              >
                {DISC_STOPS.map(([offset, color]) => (
                  <Stop key={offset} offset={offset} stopColor={color} />
                ))}
              </LinearGradient>
              <LinearGradient
                id={id('shadow')}
                x1={8.46194}
                y1={19.9521}
                x2={20.9055}
                y2={31.2043}
                gradientUnits="userSpaceOnUse"
              >
                <Stop offset={0} stopColor="#010101" />
                <Stop offset={1} stopColor="#010101" stopOpacity={0.01} />
              </LinearGradient>
            </Defs>
            <Circle cx={14.5078} cy={14} r={14} fill={`url(#${id('disc')})`} />
            <Path d="M20.5 8.7A8.5 8.5 0 0 0 8.3 20l9 9H29V17.2z" fill={`url(#${id('shadow')})`} opacity={0.15} />
            <Shape d={tixoraArcs} fill="white" />
          </>
        )}
      </LocalIds>
    </SizedDrawing>
  );
}

/** The picture is larger than the frame, whose right and lower edges cut off what is empty there. */
export function RushkoBag(root: RootProps) {
  // The spread comes last, so a caller's width, height or viewBox replaces the defaults. A width
  // of 90 and a height of 90 double the picture, because the viewBox stays at 45.
  return (
    <Drawing width={45} height={45} viewBox="0 0 45 45" {...root}>
      <Image x={0.66} y={0.995972} width={48.11} height={51} href={require('./png/rushko-bag.png')} />
    </Drawing>
  );
}
