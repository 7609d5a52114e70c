/*
 * Draws the savings banner used by both tabs: three lines of text, aligned right, over a picture
 * passed in by the caller. `BannerCard` sees to the size and the texts, while `KSBanner` and
 * `KSPlusBanner` are the pictures, both built on `Scene`. The picture is absolute and comes first,
 * so the texts lie over it.
 */
import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { Drawing, KudoPlus, kudoMark, Shape, Strips } from 'kad-ui-library/artwork';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { G, Rect } from 'react-native-svg';
import { fitFontSize } from '../../ui/fitFontSize';

const { colors } = theme;

interface BannerCardProps {
  background: ReactNode;
  headerText: string;
  /**
   * Comes in already formatted, and is also what the font size is fitted to.
   */
  amount: string;
  footerText: string;
}

/** The screen's margins, the background's emblem and the margin of the texts. */
const AROUND_THE_AMOUNT = 176;

/**
 * In a window of 390 the banner is 358 wide, and the amount is fitted to 390 - 176 = 214.
 */
export function BannerCard({ background, headerText, amount, footerText }: BannerCardProps) {
  const { width } = useWindowDimensions();
  return (
    <View accessible style={[styles.banner, { width: width - 32 }]}>
      <View style={StyleSheet.absoluteFill}>{background}</View>
      <CustomText {...caption} value={headerText} testID={generateTestId('banner-header-txt')} />
      <CustomText
        value={amount}
        fontSize={fitFontSize(amount, 48, width - AROUND_THE_AMOUNT)}
        lineHeight={54}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={colors.white}
        testID={generateTestId('banner-amount-txt')}
      />
      <CustomText {...caption} value={footerText} testID={generateTestId('banner-footer-txt')} />
    </View>
  );
}

/**
 * `as const` keeps `uppercase` a literal type, which would otherwise widen to string when spread
 * into the texts.
 */
const caption = {
  fontSize: 13,
  lineHeight: 13,
  fontFamily: Fonts.OpenSansBold700,
  fontColor: colors.white,
  textTransform: 'uppercase',
} as const;

/**
 * The emblem stands near the left edge, the side `Scene` keeps in view, away from the texts on the
 * right.
 */
export function KSBanner() {
  return (
    <Scene color={colors.kudoSavings}>
      <Shape d={kudoMark} fill="white" transform="translate(66 33) scale(.72)" />
    </Scene>
  );
}

/**
 * Names its own strip colours, whereas `KSBanner` leaves them to `Strips`.
 */
export function KSPlusBanner() {
  return (
    <Scene color={colors.charcoalDark} strips={['#00FF00', '#07D007', '#007D00', '#034503']}>
      <KudoPlus bandColor="none" color="white" transform="translate(60 30) scale(.6)" />
    </Scene>
  );
}

/** Wider than any window: it keeps to the left and is cut at the right. */
function Scene({ color, strips, children }: { color: string; strips?: string[]; children: ReactNode }) {
  // The view box is as high as the banner, so the drawing is shown at a scale of 1. A banner 358
  // wide shows the units 0 to 358, and `xMinYMid slice` cuts off the rest.
  return (
    <Drawing width="100%" height="100%" viewBox="0 0 1400 105" preserveAspectRatio="xMinYMid slice">
      <Rect width={1400} height={105} fill={color} />
      <G transform="translate(-14 0) scale(.48)">
        <Strips colors={strips} />
      </G>
      {children}
    </Drawing>
  );
}

/**
 * The height of 105 belongs with the view box in `Scene`: another value would scale the picture.
 * The hidden overflow trims it to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    height: 105,
    alignSelf: 'center',
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: 16,
    overflow: 'hidden',
    borderRadius: 15,
  },
});
