/*
 * Draws the account and contact icons from shared path data, each inside a Drawing or SizedDrawing
 * root. Components differ in what a caller can change: some take color, some fillColor, some pass
 * root props through, and a few take nothing. Transforms fit the shared shapes into boxes of other
 * sizes; they scale first and shift afterwards, so changing a scale also calls for a new shift.
 */
import {
  binLine,
  cameraAddShape,
  DARK,
  Drawing,
  type IconProps,
  Line,
  logOutShape,
  mailShape,
  pencilInGapShape,
  pencilShape,
  penShape,
  personInOpenRingShape,
  phoneShape,
  type RootProps,
  Shape,
  SizedDrawing,
  settingsLine,
  userInRingLine,
  userShape,
  walletShape,
} from 'kad-ui-library/artwork';
import { Circle, G, Rect } from 'react-native-svg';

export { AlertBaseIcon } from 'kad-ui-library';

/**
 * The remaining props are spread last, so a caller's testID replaces the default. A color also
 * reaches the root, besides setting the stroke.
 */
export function ProfileAltIcon({ width = 24, height = 24, ...root }: IconProps) {
  return (
    <Drawing width={width} height={height} viewBox="0 0 24 24" testID="profile-alt-icon" {...root}>
      <Line d={userInRingLine} stroke={root.color ?? DARK} />
    </Drawing>
  );
}

/** A person in an open ring, with a pencil in the gap. */
function PersonWithPencil({ color }: { color: string }) {
  // Returns a bare fragment, so it has to be placed inside an SVG root.
  return (
    <>
      <Shape d={personInOpenRingShape} fill={color} />
      <Shape d={pencilInGapShape} fill={color} />
    </>
  );
}

/** A fill given by the caller tints the person. */
export function EditIcon(root: RootProps) {
  // Root props come last and can override the size. The outline keeps its fixed colour whatever
  // the caller passes.
  return (
    <Drawing width={24} height={24} viewBox="0 0 24 24" {...root}>
      <G opacity={0.2}>
        <Shape d="M18 20a6 6 0 0 0-12 0z" />
        <Circle cx={12} cy={11} r={4} />
      </G>
      <PersonWithPencil color="#161C23" />
    </Drawing>
  );
}

/** The same without the tint, among the topics of the help centre. */
export function GetStarted({ width = 25, height = 25, color = DARK }: IconProps) {
  // Half a unit down centres the 24-unit drawing in the box that is 25 high.
  return (
    <SizedDrawing box={[24, 25]} width={width} height={height}>
      <G transform="translate(0 .5)">
        <PersonWithPencil color={color} />
      </G>
    </SizedDrawing>
  );
}

/** Never scaled: a larger size adds room, a smaller one crops. */
export function DeleteIcon({ width = 24, height = 25, color = DARK }: IconProps) {
  // The requested size becomes the box itself instead of being passed as width and height, which
  // is why the bin keeps its scale.
  return (
    <SizedDrawing box={[width, height]} testID="delete-icon">
      <Line d={binLine} stroke={color} transform="translate(0 .5)" />
    </SizedDrawing>
  );
}

/** Never scaled, as the bin. */
export function SettingsIcon({ width = 24, height = 25, color = DARK }: IconProps) {
  return (
    <SizedDrawing box={[width, height]} testID="settings-icon">
      <Line d={settingsLine} stroke={color} strokeWidth={1.83333} transform="translate(0 .5)" />
    </SizedDrawing>
  );
}

export function CameraIcon(root: RootProps) {
  // The point (12, 12) lands on (9, 8), the middle of the 18 by 16 box: 12 × 0.8 is 9.6, less 0.6
  // and 1.6.
  return (
    <Drawing width={18} height={16} viewBox="0 0 18 16" {...root}>
      <Shape d={cameraAddShape} fill="#38A8AE" transform="translate(-.6 -1.6) scale(.8)" />
    </Drawing>
  );
}

export function EditPenIcon({ width = 20, height = 20, fillColor = DARK }: IconProps) {
  // Here the box is fixed and the size is separate, so the pen does scale with width and height.
  return (
    <SizedDrawing box={[21, 21]} width={width} height={height}>
      <Shape d={pencilShape} fill={fillColor} transform="translate(-.94 -.95) scale(.954)" />
    </SizedDrawing>
  );
}

export function PencilIcon() {
  return (
    <SizedDrawing box={[20, 19]}>
      <Shape d={penShape} fill={DARK} transform="translate(-.36 -.86) scale(.864)" />
    </SizedDrawing>
  );
}

/** Joins the steps of a list: a hairline. */
export function LineIcon(root: RootProps) {
  // Under SVG's default fit the smaller ratio wins: 30 / 212 is about 0.14 against 19 / 1, so the
  // one-unit bar comes out about 0.14 wide and centred.
  return (
    <Drawing width={19} height={30} viewBox="0 0 1 212" {...root}>
      <Rect width={1} height={212} fill="#000" />
    </Drawing>
  );
}

export function LogoutIcon() {
  return (
    <SizedDrawing box={[14, 14]}>
      <Shape d={logOutShape} fill={DARK} transform="translate(-1.4 -1.4) scale(.7)" />
    </SizedDrawing>
  );
}

export function Wallet() {
  return (
    <SizedDrawing box={[24, 25]}>
      <Shape d={walletShape} fill={DARK} transform="translate(0 .5)" />
    </SizedDrawing>
  );
}

export function ProfileIcon(root: RootProps) {
  // The faint half disc comes first, so the outline and the base bar are painted over it.
  return (
    <Drawing width={18} height={22} viewBox="0 0 18 22" {...root}>
      <Shape d="M2 19a7 7 0 0 1 14 0z" fill={DARK} opacity={0.2} />
      <Shape d={userShape} fill={DARK} transform="translate(-3 -2)" />
      <Rect y={19} width={18} height={2} rx={1} fill={DARK} />
    </Drawing>
  );
}

export function Phone({ width, height, fillColor = DARK }: IconProps) {
  // No default size is set here; an omitted width or height reaches SizedDrawing as undefined.
  return (
    <SizedDrawing box={[24, 24]} width={width} height={height}>
      <Shape d={phoneShape} fill={fillColor} />
    </SizedDrawing>
  );
}

export function Message({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[25, 24]} width={width} height={height}>
      <Shape d={mailShape} fill={fillColor} transform="translate(.5 0)" />
    </SizedDrawing>
  );
}

export function Share({ width, height, fillColor = '#637381' }: IconProps) {
  // Both bars turn about their own left corner and are then moved to the left dot. At 25 degrees a
  // length of 11 spans about 10 across and 4.6 up or down, so the first ends near (21, 10.9),
  // inside the upper right dot.
  const bar = { width: 11, height: 1.8, rx: 0.666667, fill: fillColor };
  return (
    <SizedDrawing box={[33, 33]} width={width} height={height} testID="share-icon">
      <Circle cx={10.5} cy={16.5} r={3} fill={fillColor} />
      <Circle cx={22} cy={11} r={3} fill={fillColor} />
      <Circle cx={22} cy={22} r={3} fill={fillColor} />
      <Rect {...bar} transform="translate(11 15.5) rotate(-25)" />
      <Rect {...bar} transform="translate(11.8 15.9) rotate(25)" />
    </SizedDrawing>
  );
}
