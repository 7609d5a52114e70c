/*
 * Shows a one-line banner for KS+ that is a single control, in an upgrade or a reactivate form.
 * The variant decides the accent, the right-hand part and the last piece of the accessible label.
 * The title and subtitle shrink together with the window's width, by a factor worked out from the
 * constants below.
 */
import { generateTestId } from 'kad-engine';
import { Button, CustomText, Fonts, Touchable, theme } from 'kad-ui-library';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { KS_PLUS_MONTHLY_PRICE, KsPlusBannerVariant } from '../../constants';
import { KS_HOME_COPY } from '../../home/copy';
import { ChevronRight } from '../../icons/arrows';
import { KsPlusBannerAccent, KsPlusIcon } from '../../icons/featureIcons';

const { colors } = theme;
const { ksPlusTitle, ksPlusSubtitle, ksPlusPricePeriod, ksPlusReactivateCta } = KS_HOME_COPY;

const TEST_ID = 'ks-plus-upgrade-banner';
/**
 * The lower limit of the factor, reached at a width of about 337. A window of 320 would give (320
 * - 182) / 222 = 0.62 and is held at 0.7, so the title is set at 9.8 instead of 14; text that
 * still does not fit is cut to its one line.
 */
const MIN_FONT_SCALE = 0.7;
/** What the page's margins, the icon and the price leave of the window for the title, and what it needs at full size. */
const BESIDE_COPY = 182;
/**
 * Full size starts at a window of 182 + 222 = 404, and wider ones stay at a factor of 1. At 360
 * the factor is 178 / 222 = 0.80, which sets the title at about 11.2.
 */
const TITLE_WIDTH = 222;

interface KsPlusUpgradeBannerProps {
  onPress: () => void;
  variant: KsPlusBannerVariant;
}

export function KsPlusUpgradeBanner({ onPress, variant }: KsPlusUpgradeBannerProps) {
  // A variant other than Upgrade gets the reactivate form, so a new one added to the constants
  // would show the pill and no price.
  const isUpgrade = variant === KsPlusBannerVariant.Upgrade;
  // Also spoken as part of the banner's label, since the label stands for the whole content, price
  // or pill included.
  const offer = isUpgrade ? `${KS_PLUS_MONTHLY_PRICE} ${ksPlusPricePeriod}` : ksPlusReactivateCta;
  // Browsers cannot fit a font to its line.
  const scale = Math.min(1, Math.max(MIN_FONT_SCALE, (useWindowDimensions().width - BESIDE_COPY) / TITLE_WIDTH));
  return (
    <Touchable
      accessibilityLabel={`${ksPlusTitle}. ${ksPlusSubtitle}. ${offer}`}
      onPress={() => onPress()}
      style={styles.banner}
      testID={generateTestId(TEST_ID)}
    >
      {isUpgrade && (
        <View style={styles.accent}>
          <KsPlusBannerAccent />
        </View>
      )}
      <KsPlusIcon />
      <View style={styles.copy}>
        <CustomText
          value={ksPlusTitle}
          numberOfLines={1}
          fontSize={14 * scale}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.white}
        />
        <CustomText
          value={ksPlusSubtitle}
          numberOfLines={1}
          fontSize={13 * scale}
          fontColor={colors.brindleKudosavingsPlus}
        />
      </View>
      {isUpgrade ? <Price /> : <ReactivatePill />}
    </Touchable>
  );
}

/**
 * The amount and the period share one look and differ in size, so they stay centred above each
 * other as one block beside the chevron.
 */
function Price() {
  const look = { fontFamily: Fonts.OpenSansExtraBold800, fontColor: colors.charcoalbase, textAlign: 'center' } as const;
  return (
    <View style={styles.price}>
      <View>
        <CustomText
          {...look}
          value={KS_PLUS_MONTHLY_PRICE}
          fontSize={24}
          lineHeight={26}
          testID={generateTestId(`${TEST_ID}-price`)}
        />
        <CustomText {...look} value={ksPlusPricePeriod} fontSize={8} textTransform="uppercase" />
      </View>
      <ChevronRight />
    </View>
  );
}

/** Only looks like a button: the whole banner is the control. */
function ReactivatePill() {
  // Hidden from screen readers, closed to pointers and left out of the focus order, so that a
  // press goes to the banner and the action is not offered twice. The pill has no press handler,
  // so without these settings it could take a press and do nothing.
  return (
    <View aria-hidden style={styles.inert} testID={generateTestId(`${TEST_ID}-cta`)}>
      <Button
        title={ksPlusReactivateCta}
        accessibilityRole="none"
        focusable={false}
        width="auto"
        height={32}
        paddingHorizontal={6}
        borderRadius={15}
        fontSize={12}
        fontFamily={Fonts.OpenSansExtraBold800}
        buttonColor={colors.brindleKudosavingsPlus}
        titleColor={colors.charcoalbase}
        testID={generateTestId(`${TEST_ID}-reactivate`)}
      />
    </View>
  );
}

/**
 * The accent is placed partly outside the banner, and the hidden overflow trims it to the rounded
 * shape. It ignores pointers, so presses on it still reach the banner.
 */
const styles = StyleSheet.create({
  banner: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: colors.charcoalbase,
  },
  accent: { position: 'absolute', top: -18, right: -52, pointerEvents: 'none' },
  copy: { flex: 1 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 12 },
  inert: { pointerEvents: 'none' },
});
