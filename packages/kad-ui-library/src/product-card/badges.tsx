/*
 * Draws the badges and banners that lie on a product card. The banners are coloured boxes with
 * text whose lettering and corners are fractions of the height, and the age sign scales from its
 * size in the same way. The remaining badges are vector drawings on a 24 by 24 grid that the view
 * box stretches to the wanted size. Nothing here chooses a badge or knows the card's variant.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';
import { heartLine } from '../artwork/lines/shopping';
import { Fonts } from '../fonts';
import { Drawing, Line, Shape } from '../icons/drawing';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

const { colors } = theme;

interface BannerProps {
  width: number;
  height: number;
}

interface BadgeProps {
  size: number;
}

/** A personal offer of the loyalty programme. */
export function ForYouBanner(box: BannerProps) {
  return <Banner {...box} lines={['FOR YOU']} fontSize={0.37 * box.height} color={colors.kudoSavings} />;
}

/**
 * Two lines at 1.15 times 0.33 of the height fill about 76% of it. At a height of 30 the letters
 * are 9.9 and both lines take about 22.8, so a larger factor soon runs out of room.
 */
export function OnlineOnlyBanner(box: BannerProps) {
  return <Banner {...box} lines={['ONLINE', 'ONLY']} fontSize={0.33 * box.height} color={colors.charcoalbase} />;
}

/** A flag that comes out of the card's left edge. */
function Banner({ width, height, lines, fontSize, color }: BannerProps & BannerText) {
  // Only the right corners are rounded, which leaves the left side flat against the edge. A height
  // of 30 gives a radius of 10.
  const corner = height / 3;
  return (
    <View
      style={[
        styles.banner,
        { width, height, backgroundColor: color, borderTopRightRadius: corner, borderBottomRightRadius: corner },
      ]}
    >
      {lines.map((line) => (
        <CustomText key={line} value={line} style={[styles.lettering, { fontSize, lineHeight: 1.15 * fontSize }]} />
      ))}
    </View>
  );
}

interface BannerText {
  /**
   * Each text is also its key, so the lines of one banner must differ.
   */
  lines: string[];
  fontSize: number;
  color: string;
}

/** The health-rewards partner. */
export function HealthRewardsBadge({ size }: BadgeProps) {
  // Later shapes cover earlier ones: disc, white heart, then a line in the disc's colour, which
  // looks cut out of the heart. The heart is scaled before it is moved, so its point 12, 12 lands
  // at 12, 12.2, close to the centre.
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={12} fill="#D6246E" />
      <Shape d={heartLine} fill="#fff" transform="translate(4.2 4.4) scale(.65)" />
      <Line d="M6.8 12h2.6l1.4-2.6 2.4 5 1.4-2.4h2.6" stroke="#D6246E" strokeWidth={1.3} />
    </Drawing>
  );
}

/**
 * Centres of the toes on the 24 grid, mirrored about x = 12: 5.6 and 18.4, 9.4 and 14.6. The x
 * value is used as key, so no two may share it.
 */
const toes = [
  [5.6, 10.6],
  [9.4, 7],
  [14.6, 7],
  [18.4, 10.6],
] as const;

/** The pet store. */
export function PetStoreBadge({ size }: BadgeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24">
      <Rect width={24} height={24} rx={7} fill="#F2A33A" />
      <Shape
        d="M12 11.2c-2.6 0-5 3-5 5.1 0 1.4 1 2.2 2.3 2.2 1.1 0 1.7-.5 2.7-.5s1.6.5 2.7.5c1.3 0 2.3-.8 2.3-2.2 0-2.1-2.4-5.1-5-5.1z"
        fill="#fff"
      />
      {toes.map(([x, y]) => (
        <Circle key={x} cx={x} cy={y} r={1.75} fill="#fff" />
      ))}
    </Drawing>
  );
}

export function NoUnder18Sign({ size }: BadgeProps) {
  return (
    <View style={[styles.sign, { width: size, height: size, borderRadius: size / 2, borderWidth: size / 10 }]}>
      <CustomText value="18" style={[styles.age, { fontSize: 0.5 * size, lineHeight: 0.6 * size }]} />
    </View>
  );
}

/** One product in several kinds. */
export function VariantsIcon({ size }: BadgeProps) {
  // Painted from back to front, each square 3 further left and 3 lower than the one before.
  // Together they span 2 to 22 both ways, leaving an even margin.
  return (
    <Drawing width={size} height={size} viewBox="0 0 24 24">
      <Rect x={8} y={2} width={14} height={14} rx={3.5} fill={colors.brindleLight} />
      <Rect x={5} y={5} width={14} height={14} rx={3.5} fill={colors.brindleTeal} opacity={0.55} />
      <Rect x={2} y={8} width={14} height={14} rx={3.5} fill={colors.brindleTeal} />
    </Drawing>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', justifyContent: 'center' },
  lettering: { fontFamily: Fonts.OpenSansExtraBold800, color: colors.white, textAlign: 'center' },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: colors.specialRed,
    backgroundColor: colors.white,
  },
  age: { fontFamily: Fonts.OpenSansExtraBold800, color: colors.charcoalDark, textAlign: 'center' },
});
