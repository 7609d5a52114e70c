/*
 * Builds a figure in a white coat from simple shapes on a square of 176. Pharmacist supplies the
 * drawing's root, PharmacistDisc the ground and the round mask, and PharmacistFigure the body,
 * which adds the head and then the arm. The pose passes unchanged through these layers and matters
 * only to the arm. As later shapes cover earlier ones, the order of the elements decides what lies
 * in front.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Drawing, Line, Masked, type RootProps } from '../icons/drawing';
import { theme } from '../theme';

const { charcoalbase: INK, curavoTeal, curavoDarkTeal, curavoTealTint } = theme.colors;
const SKIN = '#A9683F';
const SHADE = '#8C5230';
const SEAM = '#C9DCD8';

type Pose = 'wave' | 'thumbsUp' | 'phone';

interface PharmacistProps extends RootProps {
  /** Without one, the arms hang down. */
  pose?: Pose;
  /** The colour of the disc behind the figure. */
  ground?: string;
}

/** The pharmacy's figure in a disc, 176 across unless told otherwise. */
export function Pharmacist({ pose, ground = curavoTealTint, ...root }: PharmacistProps) {
  return (
    <Drawing viewBox="0 0 176 176" {...root}>
      <PharmacistDisc pose={pose} ground={ground} />
    </Drawing>
  );
}

/** For use inside another drawing. */
export function PharmacistDisc({ pose, ground }: { pose?: Pose; ground: string }) {
  // The coat reaches down to y 178, so the mask cuts the figure at radius 88. The last circle, a
  // stroke of 3 around radius 86.5, then paints the band from 85 to 88 in the ground's colour,
  // over the figure.
  return (
    <>
      <Circle cx={88} cy={88} r={88} fill={ground} />
      <Masked by={<Circle cx={88} cy={88} r={88} fill="white" />}>
        <PharmacistFigure pose={pose} />
      </Masked>
      {/* Closes the disc under the white coat. */}
      <Circle cx={88} cy={88} r={86.5} stroke={ground} strokeWidth={3} />
    </>
  );
}

/** Head and shoulders on the lower edge of a square of 176. */
export function PharmacistFigure({ pose }: { pose?: Pose }) {
  // The head follows the neck because the chin, which reaches y 109, must cover the neck's top at
  // 98. The arm comes last, in front of the coat and, with the phone, of the head.
  return (
    <>
      <Path d="M36 178c0-40 14-60 52-60s52 20 52 60z" fill="white" stroke={SEAM} strokeWidth={1.5} />
      <Path d="M73 119h30l-15 44z" fill={curavoDarkTeal} />
      <Path d="M78 98h20v22l-10 11-10-11z" fill={SHADE} />
      <Line d="M73 119l-8 14 9 4-3 7 17 22v12M103 119l8 14-9 4 3 7-17 22" stroke={SEAM} strokeWidth={1.5} />
      <Path d="M115 144h5v5h5v5h-5v5h-5v-5h-5v-5h5z" fill={curavoTeal} />
      <Head />
      {pose && <Arm pose={pose} />}
    </>
  );
}

function Head() {
  // The hair is a full ellipse of which the face hides the lower part. The face spans x 62 to 114
  // at the ears, so each ear, 12 wide, shows only its outer 7.
  return (
    <>
      <Ellipse cx={88} cy={60} rx={29} ry={28} fill={INK} />
      <Circle cx={61} cy={76} r={6} fill={SHADE} />
      <Circle cx={115} cy={76} r={6} fill={SHADE} />
      <Path d="M62 70c4-4 5-10 6-17 12-4 28-4 40 0 1 7 2 13 6 17v10a26 29 0 0 1-52 0z" fill={SKIN} />
      <Line d="M72 65q5-3 10-1M94 64q5-2 10 1" stroke={INK} />
      <Ellipse cx={77} cy={74} rx={2.6} ry={3.2} fill={INK} />
      <Ellipse cx={99} cy={74} rx={2.6} ry={3.2} fill={INK} />
      <Line d="M84.5 84q3.5 3 7 0" stroke={SHADE} />
      <Path d="M77 91h22a11 9 0 0 1-22 0z" fill="white" />
    </>
  );
}

function Arm({ pose }: { pose: Pose }) {
  if (pose === 'phone') {
    // The phone is painted before the palm and the fingers, so that the hand closes over it.
    return (
      <>
        <Rect x={108} y={62} width={15} height={38} rx={5} fill={curavoDarkTeal} transform="rotate(14 115 81)" />
        <Line d="M121 108l2-14" stroke={SKIN} strokeWidth={13} />
        <Line d="M125 82l-8-2M125 88l-9-2M123 94l-9-2" stroke={SKIN} strokeWidth={6} />
        <Sleeve d="M136 160l-14-44" />
      </>
    );
  }
  // Both remaining poses share one sleeve, whose upper end is at 36, 118, so their hands must be
  // drawn just above that point. Whatever isn't 'wave' gets the thumb here, and a new pose would
  // too unless it has its own branch.
  return (
    <>
      {pose === 'wave' ? (
        <G transform="rotate(-12 32 92)">
          <Line d="M32 108V94" stroke={SKIN} strokeWidth={13} />
          <Ellipse cx={32} cy={90} rx={11} ry={10} fill={SKIN} />
          <Line d="M24 87l-3-13M29 85l-1-16M35 85l1-17M40 87l3-13M41 95l8-7" stroke={SKIN} strokeWidth={5.4} />
        </G>
      ) : (
        <>
          <Rect x={23} y={86} width={24} height={24} rx={8} fill={SKIN} />
          <Line d="M29 92l2-17" stroke={SKIN} strokeWidth={9} />
          <Line d="M37 93h9M37 98.5h9M37 104h8" stroke={SHADE} strokeWidth={1.4} />
        </>
      )}
      <Sleeve d="M46 154l-10-36" />
    </>
  );
}

function Sleeve({ d }: { d: string }) {
  // The same line is drawn twice, 24 wide and then 21 in white, which leaves a seam of 1.5 along
  // each side, as wide as the coat's outline.
  return (
    <>
      <Line d={d} stroke={SEAM} strokeWidth={24} />
      <Line d={d} stroke="white" strokeWidth={21} />
    </>
  );
}
