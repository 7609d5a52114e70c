/*
 * Draws the title of the slips screen and the two savings cards, one for members of the plan and
 * one for everybody else. Each card picks its own amount from the user profile in the store and
 * leaves the layout to `SavingsCard`, which fits the amount to the width of the window.
 */
import { generateTestId, useStoreState } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { CelebratedCoin, KudoPlus, SizedDrawing } from 'kad-ui-library/artwork';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Circle } from 'react-native-svg';
import { wholeRands } from '../format/money';
import { BalanceConfetti } from '../icons/cards';
import { fitFontSize } from '../ui/fitFontSize';
import { useIsNarrow } from '../ui/useIsNarrow';

const { colors } = theme;
const heavy = {
  fontFamily: Fonts.OpenSansExtraBold800,
  fontColor: colors.charcoalDark,
  textTransform: 'uppercase',
} as const;

export function SlipsTitle() {
  // Held in a constant because the text that is measured must be the text that is shown.
  const title = 'My Slips & Savings';
  return (
    <CustomText
      {...heavy}
      value={title}
      accessibilityRole="header"
      headingLevel={1}
      fontSize={fitFontSize(title, 28, useWindowDimensions().width - 48)}
      lineHeight={34}
      style={styles.title}
      testID={generateTestId('myslipssav-txt')}
    />
  );
}

/**
 * Shows the lifetime amount, which `useLifetimeSavings` can still bring after the screen has
 * opened; the card then updates through the store.
 */
export function SlipsAndSavingsKSBalance() {
  const rands = useStoreState(({ auth }) => auth.userProfile.lifeTimeSavings?.lifetimeSavingsAmount);
  return (
    <SavingsCard rands={rands} picture={<BalanceConfetti />} amountColor={colors.kudoSavings} style={styles.memberCard}>
      <CustomText {...heavy} value="since joining You’ve Saved" fontSize={13} />
    </SavingsCard>
  );
}

/**
 * Shows the amount of the month. This card is about 19 points taller than the other, which
 * `useHeaderHeight` matches with 270 against 250, so the heights should change together.
 */
export function SlipsAndSavingsKSPlusBalance() {
  const rands = useStoreState(({ auth }) => auth.userProfile.kudoSavingsPlus?.savings?.monthlySavingsAmount);
  return (
    <SavingsCard rands={rands} picture={<PlusConfetti />} amountColor={colors.charcoalDark} style={styles.planCard}>
      <CustomText {...heavy} value="this month" fontSize={13} />
      <CustomText {...heavy} value="You’ve Saved" fontSize={13} />
    </SavingsCard>
  );
}

interface SavingsCardProps {
  /**
   * Undefined while the profile lacks the amount; it goes to `wholeRands` as it is.
   */
  rands?: number | string;
  picture: ReactNode;
  amountColor: string;
  style: StyleProp<ViewStyle>;
  /** The caption. */
  children: ReactNode;
}

/**
 * The width for the amount is what the rest of the row leaves. With the plan's picture, 81.27 + 98
 * for the caption + 16 for gaps + 32 for padding makes about 227, within the 250 set aside;
 * without a picture, 98 + 8 + 32 makes 138, within 160. A wider caption or picture needs larger
 * numbers here.
 */
function SavingsCard({ rands, picture, amountColor, style, children }: SavingsCardProps) {
  const amount = wholeRands(rands);
  const { width } = useWindowDimensions();
  const hasPicture = !useIsNarrow();
  return (
    <View style={[styles.card, style]}>
      <SlipsTitle />
      <View style={styles.row}>
        {hasPicture && picture}
        <View style={styles.caption}>{children}</View>
        <CustomText
          {...heavy}
          value={amount}
          fontSize={fitFontSize(amount, 48, width - (hasPicture ? 250 : 160))}
          fontColor={amountColor}
          style={styles.amount}
        />
      </View>
    </View>
  );
}

/** The plan's badge in place of the programme's coin. */
function PlusConfetti() {
  // Order matters, as later shapes cover earlier ones: the circle, centred in the box of 82 by 63,
  // hides the middle of the coin, and the badge lies on the circle.
  return (
    <SizedDrawing box={[82, 63]} width={81.27}>
      <CelebratedCoin />
      <Circle cx={41} cy={31.5} r={29} fill="#B8FFB8" />
      <KudoPlus
        bandColor={colors.brindleKudosavingsPlus}
        color={colors.charcoalDark}
        transform="translate(20 14) scale(.47)"
      />
    </SizedDrawing>
  );
}

/**
 * The cards have fixed heights, and `row` fills what the title and the bottom padding leave. That
 * padding of 28 equals the part of the card that the date bar covers.
 */
const styles = StyleSheet.create({
  title: { marginTop: 24, marginHorizontal: 16 },
  card: { paddingBottom: 28, borderRadius: 30 },
  memberCard: { height: 165, backgroundColor: colors.kudoSavingsLight },
  planCard: { height: 184.316, backgroundColor: colors.brindleKudoSavingsPlusLlight },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  caption: { width: 98 },
  amount: { flex: 1, textAlign: 'right' },
});
