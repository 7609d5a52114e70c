/*
 * Composes the pharmacy's flat pictures from a few shared pieces: a sheet of paper, a jar, a group
 * of people and a round badge. Most exports place these in `Picture`, which sets the size and a 48
 * by 48 grid that all the coordinates refer to. Later shapes cover earlier ones, so the order
 * within a picture matters.
 */
import { theme } from 'kad-ui-library';
import { Drawing, Line, Pharmacist, Shape, scooterShape } from 'kad-ui-library/artwork';
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

// Small flat pictures for tiles and steps.

const { curavoTeal: TEAL, curavoDarkTeal: DEEP, raDerizuFauxSalmon: SALMON, alertMedium: GOLD } = theme.colors;
const PALE = '#D3F0E9';

interface PictureProps {
  size?: number;
}

/**
 * Scales the grid to `size`: at the default 60, one unit is 1.25 wide. An export that passes an
 * undefined `size` gets this default.
 */
const Picture = ({ size = 60, children }: PictureProps & { children: ReactNode }) => (
  <Drawing width={size} height={size} viewBox="0 0 48 48">
    {children}
  </Drawing>
);

/**
 * Fills 8 to 38 across and 4 to 44 down, so a badge at the lower right overlaps its corner and
 * still fits the grid.
 */
const Paper = () => (
  <>
    <Path d="M12 4h17l9 9v27q0 4-4 4H12q-4 0-4-4V8q0-4 4-4" fill={PALE} />
    <Path d="m29 4 9 9h-6q-3 0-3-3z" fill={TEAL} />
    <Line d="M15 24V12h4a3 3 0 0 1 0 6h-4m3 0 8 8m0-6-6 6" stroke={DEEP} />
    <Line d="M15 32h12M15 37h8" stroke={TEAL} />
  </>
);

/** A round mark at the lower right; `sign` is drawn around its centre. */
const Badge = ({ sign, fill = SALMON }: { sign: string; fill?: string }) => (
  <G transform="translate(36 36)">
    <Circle r={10} fill={fill} stroke="white" strokeWidth={2} />
    <Line d={sign} stroke="white" strokeWidth={2.2} />
  </G>
);

const Jar = () => (
  <>
    <Rect x={9} y={12} width={24} height={32} rx={5} fill={TEAL} />
    <Rect x={7} y={4} width={28} height={9} rx={3} fill={DEEP} />
    <Rect x={9} y={20} width={24} height={16} fill={PALE} />
    <Line d="M21 24v8m-4-4h8" stroke={DEEP} strokeWidth={2.6} />
  </>
);

/**
 * The gold figure is drawn first and so stands behind the teal one.
 */
const People = () => (
  <>
    <Circle cx={33} cy={17} r={6} fill={GOLD} />
    <Path d="M22 40c0-10 4-14 11-14s11 4 11 14z" fill={GOLD} />
    <Circle cx={18} cy={14} r={8} fill={DEEP} />
    <Path d="M3 42c0-12 5-17 15-17s15 5 15 17z" fill={TEAL} />
  </>
);

/**
 * The sign's coordinates count from the badge's centre: this plus runs from -4.5 to 4.5 both ways,
 * inside the radius of 10.
 */
export const NewScriptPicture = ({ size }: PictureProps) => (
  <Picture size={size}>
    <Paper />
    <Badge sign="M0-4.5v9M-4.5 0h9" />
  </Picture>
);

export const ScriptHistoryPicture = ({ size }: PictureProps) => (
  <Picture size={size}>
    <Paper />
    <Badge sign="M0-5v5l4 2" fill={DEEP} />
  </Picture>
);

export const SubmitScriptPicture = ({ size }: PictureProps) => (
  <Picture size={size}>
    <Paper />
    <Badge sign="M0 5v-10M-4-1l4-4 4 4" />
  </Picture>
);

/**
 * The capsule turns around its own centre: 25 + 22 / 2 is 36 and 29.5 + 11 / 2 is 35. Move the
 * `Rect` and the rotation must follow.
 */
export const MyScriptsPicture = ({ size }: PictureProps) => (
  <Picture size={size}>
    <Jar />
    <G transform="rotate(-45 36 35)">
      <Rect x={25} y={29.5} width={22} height={11} rx={5.5} fill={GOLD} stroke="white" strokeWidth={2} />
      <Path d="M36 30.5h-5.5a4.5 4.5 0 0 0 0 9H36z" fill={SALMON} />
    </G>
  </Picture>
);

/**
 * At a scale of .7 the jar ends at 44 × .7 = 30.8, below the basket's rim at 26. The basket has to
 * come after it to hide that end.
 */
export const OrderMedicinePicture = ({ size }: PictureProps) => (
  <Picture size={size}>
    <G transform="translate(9.5 0) scale(.7)">
      <Jar />
    </G>
    <Path d="M6 26h36l-3.5 15q-.7 3-4 3h-21q-3.3 0-4-3z" fill={SALMON} />
    <Line d="M4 26h40" stroke="#DE6A5B" strokeWidth={4} />
    <Line d="m16 32 1 7m7-7v7m8-7-1 7" stroke="white" />
  </Picture>
);

export const MyProfilesPicture = ({ size }: PictureProps) => (
  <Picture size={size}>
    <People />
  </Picture>
);

export const ChoosePatientPicture = ({ size }: PictureProps) => (
  <Picture size={size}>
    <People />
    <Badge sign="m-4.5 0 3 3.5 6-7" />
  </Picture>
);

/**
 * Doesn't go through `Picture`, so it repeats the default size of 60.
 */
export const PharmacistPicture = ({ size = 60 }: PictureProps) => (
  <Pharmacist pose="thumbsUp" ground={PALE} width={size} height={size} />
);

export const DeliveryPicture = ({ size }: PictureProps) => (
  <Picture size={size}>
    <Circle cx={24} cy={24} r={24} fill={PALE} />
    <Shape d={scooterShape} fill={DEEP} transform="translate(6 5.5) scale(1.5)" />
  </Picture>
);
