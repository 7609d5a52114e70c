/*
 * Draws the pictures of the list pages from a few shared vector parts. `Scene` supplies the
 * coloured ground, the pale disc and the framing; `Bag`, `Paper` and `Badge` are drawn inside it
 * in a square of 100 units. The exported pictures combine these parts and choose the colours.
 * `FriendsPicture` has no `Scene`: it sets up its own canvas and takes up room in the layout,
 * where the others lie absolutely over their parent.
 */
import { theme } from 'kad-ui-library';
import { Drawing, heartLine, Line, Shape } from 'kad-ui-library/artwork';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

const { colors } = theme;

interface SceneProps {
  ground: string;
  /** A banner keeps its left side free for text, a tile its lower third. */
  isBanner?: boolean;
  /** Drawn in a square of 100. */
  children: ReactNode;
}

/** Covers its parent. */
function Scene({ ground, isBanner, children }: SceneProps) {
  // The viewBox makes the free space. A tile's box runs from y -16 to 174 while the drawing ends
  // near 100, so about 74 of its 190 units stay empty below, and `YMin` holds the drawing at the
  // top. A banner's box fits the drawing closely and `xMax` pushes it to the right. With `meet`
  // the whole box is scaled to fit and not cropped.
  return (
    <View aria-hidden style={[styles.scene, { backgroundColor: ground }]}>
      <Drawing
        width="100%"
        height="100%"
        viewBox={isBanner ? '0 -8 104 116' : '-14 -16 128 190'}
        preserveAspectRatio={isBanner ? 'xMaxYMid meet' : 'xMidYMin meet'}
      >
        <Circle cx={50} cy={50} r={52} fill={colors.white} opacity={0.14} />
        {children}
      </Drawing>
    </View>
  );
}

type PictureProps = Pick<SceneProps, 'isBanner'>;

/**
 * Order is depth here: the contents come before the bag's front, which starts at y 42 and hides
 * their lower ends, so they seem to stand in it.
 */
const Bag = () => (
  <>
    <Ellipse cx={50} cy={94} rx={36} ry={4} fill={colors.black} opacity={0.18} />
    <G transform="rotate(-16 34 44)">
      <Rect x={27} y={6} width={14} height={52} rx={7} fill={colors.alertMedium} />
      <Line d="m31 17 6-3m-6 12 6-3m-6 12 6-3" stroke={colors.alertDark} strokeWidth={1.8} />
    </G>
    <Path d="M48 14h8v8c5 3 6 6 6 10v20H42V32c0-4 1-7 6-10z" fill={colors.white} />
    <Rect x={47} y={9} width={10} height={6} rx={1.5} fill={colors.specialRed} />
    <Path d="M64 46c-6-12 0-26 14-30 6 12 3 25-8 32z" fill={colors.brindleHyperGreen} />
    <Circle cx={68} cy={42} r={9} fill={colors.alertBase} />
    <Path d="M20 42h60l-4 51H24z" fill="#E3B57F" />
    <Path d="M20 42h60l-.6 8H20.6z" fill="#CF9C60" />
    <Line d="M39 60a11 12 0 0 0 22 0" stroke={colors.alertDark} strokeWidth={3} />
  </>
);

/**
 * Rows with an index below `ticks` get a filled circle and a tick. With `ticks` 3 the rows at 32,
 * 48 and 64 are ticked and the one at 80 is not; with 0 none is. The lines alternate between 26
 * and 18 units long.
 */
const Paper = ({ ticks }: { ticks: number }) => (
  <G transform="rotate(-6 50 50)">
    <Rect x={19} y={10} width={62} height={82} rx={7} fill={colors.white} />
    <Rect x={37} y={4} width={26} height={12} rx={4} fill={colors.alertBase} />
    {[32, 48, 64, 80].map((y, row) => (
      <G key={y}>
        <Circle cx={32} cy={y - 2} r={5.5} fill={row < ticks ? colors.positiveBase : colors.skyBase} />
        {row < ticks && <Line d={`m29.4 ${y - 2} 2 2 3.4-4`} stroke={colors.white} strokeWidth={1.6} />}
        <Line d={`M44 ${y - 2}h${row % 2 ? 18 : 26}`} stroke={colors.skyDark} strokeWidth={4} />
      </G>
    ))}
  </G>
);

/**
 * Children are drawn in a box of 24 by 24. Moving it by (66, 64) puts its middle, (12, 12), on the
 * circle's centre at (78, 76).
 */
const Badge = ({ color, children }: { color: string; children: ReactNode }) => (
  <>
    <Circle cx={78} cy={76} r={18} fill={color} stroke={colors.white} strokeWidth={3} />
    <G transform="translate(66 64)">{children}</G>
  </>
);

/**
 * The position in this array decides a list's colour, so reordering it or changing its length
 * recolours lists that have no photo.
 */
const LIST_GROUNDS = [colors.brindleTeal, colors.raDerizuFauxSalmon, colors.brindleHyperGreen, colors.fauxCharcoal];

/** For a list without a photo. Each list keeps a colour of its own. */
export function GenericListPicture({ listId = '', isSquare }: { listId?: string; isSquare?: boolean }) {
  // The last character of the id picks the ground, so a list looks the same wherever it is drawn,
  // though lists can share a colour. An id ending in "a" has code 97, and 97 % 4 is 1, the second
  // ground. An empty id gives NaN, which finds no entry, and the fallback takes over.
  const ground = LIST_GROUNDS[listId.charCodeAt(listId.length - 1) % LIST_GROUNDS.length] ?? colors.brindleTeal;
  return (
    <Scene ground={ground} isBanner={isSquare}>
      <Paper ticks={3} />
    </Scene>
  );
}

export const CreateListPicture = () => (
  <Scene ground={colors.brindleDark}>
    <G transform="translate(-2 22) scale(.82)">
      <Paper ticks={0} />
    </G>
  </Scene>
);

/**
 * `ground` comes after the spread, here and in the next two pictures, so that a caller's props
 * cannot replace it.
 */
export const RegularsPicture = (props: PictureProps) => (
  <Scene {...props} ground={colors.brindleDark}>
    <Bag />
    <Badge color={colors.alertBase}>
      <Shape d="m12 2 3 6.5 7 1-5.2 4.9 1.4 7-6.2-3.5-6.2 3.5 1.4-7L2 9.5l7-1z" fill={colors.white} />
    </Badge>
  </Scene>
);

export const ReorderPicture = (props: PictureProps) => (
  <Scene {...props} ground={colors.brindleDarker}>
    <Bag />
    <Badge color={colors.positiveBase}>
      <Line d="M19.5 9A8 8 0 1 0 20 13M20 3.5V9h-5.5" stroke={colors.white} strokeWidth={2.6} />
    </Badge>
  </Scene>
);

/**
 * The heart sits in the same group as the bag, after it, so it lies on the bag's front and is
 * moved and scaled along with it.
 */
export const SaveForLaterPicture = (props: PictureProps) => (
  <Scene {...props} ground="#B8433E">
    <G transform="translate(0 24) scale(.76)">
      <Bag />
      <Shape d={heartLine} fill={colors.specialRed} transform="translate(39.2 70) scale(.9)" />
    </G>
  </Scene>
);

export const ManageBackupsPicture = () => (
  <Scene ground={colors.fauxCharcoal}>
    <Bag />
  </Scene>
);

/**
 * `x` is the middle of a figure. 52 and 228 both lie 88 units from 140, the centre of the canvas,
 * where the list is drawn.
 */
const friends = [
  { x: 52, skin: '#9A6240', hair: colors.charcoalbase, shirt: colors.alertBase },
  { x: 228, skin: '#F0C2A0', hair: colors.alertDark, shirt: colors.brindleDark },
];

/** Two friends with one list between them. */
export const FriendsPicture = () => (
  <Drawing width="100%" height={160} viewBox="0 0 280 160">
    <Rect y={30} width={280} height={130} rx={24} fill={colors.brindleLight} />
    {friends.map(({ x, skin, hair, shirt }) => (
      <G key={x} transform={`translate(${x} 0)`}>
        <Path d="M-32 160c0-34 10-48 32-48s32 14 32 48z" fill={shirt} />
        <Circle cy={82} r={24} fill={hair} />
        <Ellipse cy={90} rx={19} ry={20} fill={skin} />
        <Line d="M-7 87v2M7 87v2M-6 98q6 5 12 0" stroke={colors.charcoalbase} strokeWidth={2.4} />
      </G>
    ))}
    <Rect x={97} y={14} width={86} height={112} rx={12} fill={colors.brindleTeal} transform="rotate(-6 140 70)" />
    <G transform="translate(77.5 6) scale(1.25)">
      <Paper ticks={3} />
    </G>
  </Drawing>
);

const styles = StyleSheet.create({ scene: { position: 'absolute', inset: 0 } });
