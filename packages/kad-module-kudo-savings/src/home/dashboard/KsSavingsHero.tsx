/*
 * Shows the amount saved in large type above a period toggle, with a shortcut to the card in the
 * top right corner. A tap on the toggle is kept in state and checked against the periods open to
 * this customer. The outcome decides which figure is read from the store, which period is marked
 * and which index the breakdown screen receives. Subscribers get the full list of periods and the
 * link to the breakdown, others just the total since joining.
 */
import { generateTestId, safeNavigate, useStoreState } from 'kad-engine';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { getKsThemeColors } from '../../colors';
import { SavingsPeriod } from '../../constants';
import { openCard } from '../../destinations';
import { formatRandAmount, UNKNOWN_AMOUNT } from '../../format/money';
import { ChevronRight } from '../../icons/arrows';
import { KudoSavingsCard } from '../../icons/cards';
import { KudoSavingsPlusCard } from '../../icons/logos';
import { SAVINGS_PERIODS } from '../../savings/breakdown';
import { KsPeriodToggle } from '../../savings/KsPeriodToggle';
import { fitFontSize } from '../../ui/fitFontSize';
import { KS_HOME_COPY } from '../copy';

const { colors } = theme;
/**
 * Sets the card's frame, the size of the plain card and the room kept free beside the amount, so
 * that the three stay in step.
 */
const CARD_WIDTH = 120;

export function KsSavingsHero({ isKsPlusSubscriber }: { isKsPlusSubscriber: boolean }) {
  // What was last tapped, which is not always what is shown: the rest of the component works with
  // `period`.
  const [chosen, setChosen] = useState<SavingsPeriod>(SavingsPeriod.SinceJoining);
  // The order carries meaning, as the position in this list is sent to the breakdown screen as
  // `activePeriod`.
  const periods = isKsPlusSubscriber ? SAVINGS_PERIODS : [SavingsPeriod.SinceJoining];
  // The plan can end while the month is chosen. The choice is then missing from the shorter list,
  // and the total since joining is shown in its place. The state is left alone, so the month comes
  // back if the plan does.
  const period = periods.includes(chosen) ? chosen : SavingsPeriod.SinceJoining;
  // The two figures live in different branches of the profile: the month under the paid plan, the
  // total under the lifetime savings. If a branch is missing, the chain ends in undefined, which
  // `amountOf` turns into the placeholder.
  const amount = useStoreState(({ auth: { userProfile } }) =>
    amountOf(
      period === SavingsPeriod.ThisMonth
        ? userProfile.kudoSavingsPlus?.savings?.monthlySavingsAmount
        : userProfile.lifeTimeSavings?.lifetimeSavingsAmount,
    ),
  );
  // Follows the window, so the amount is fitted again after a rotation. In a window of 390 it may
  // take 390 - 120 - 32 = 238, where 32 is the hero's padding on both sides.
  const { width } = useWindowDimensions();
  const { savingsLabel } = getKsThemeColors(isKsPlusSubscriber);
  const testID = generateTestId('ks-savings-hero');

  return (
    <View style={styles.hero} testID={testID}>
      <View style={styles.labelRow}>
        <CustomText
          value={KS_HOME_COPY.savingsLabel}
          fontSize={14}
          letterSpacing={0.5}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={savingsLabel}
          textTransform="uppercase"
          testID={`${testID}-label`}
        />
        {isKsPlusSubscriber && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={KS_HOME_COPY.savingsBreakdownLabel}
            onPress={() =>
              safeNavigate('module-kudo-savings-SavingsBreakdown', { activePeriod: periods.indexOf(period) })
            }
            testID={`${testID}-breakdown-btn`}
          >
            <TouchRoom />
            <ChevronRight width={7.5} height={12} fillColor={savingsLabel} />
          </TouchableOpacity>
        )}
      </View>
      <CustomText
        value={amount}
        fontSize={fitFontSize(amount, 48, width - CARD_WIDTH - 32)}
        lineHeight={55}
        letterSpacing={-0.96}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={colors.white}
        style={styles.amount}
        testID={`${testID}-amount`}
      />
      <KsPeriodToggle
        periods={periods}
        selectedId={period}
        onSelect={setChosen}
        isKsPlusSubscriber={isKsPlusSubscriber}
        testID={`${testID}-period-toggle`}
      />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={KS_HOME_COPY.viewCard}
        onPress={openCard}
        style={styles.viewCard}
        testID={`${testID}-view-card`}
      >
        <View style={styles.cardFrame}>
          {isKsPlusSubscriber ? <KudoSavingsPlusCard /> : <KudoSavingsCard width={CARD_WIDTH} height={CARD_WIDTH} />}
        </View>
        <CustomText
          value={KS_HOME_COPY.viewCard}
          fontSize={12}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.white}
        />
      </TouchableOpacity>
    </View>
  );
}

/**
 * Tests for undefined alone: a saving of 0 is a known amount and is formatted as one.
 */
const amountOf = (rands?: number | string) => (rands === undefined ? UNKNOWN_AMOUNT : formatRandAmount(rands));

/**
 * `viewCard` is absolute and takes no room in the column, which is why the amount has to leave
 * space for it. `cardFrame` is lower than the plain card's 120, so centring and the hidden
 * overflow cut 12.5 from its box at the top and at the bottom.
 */
const styles = StyleSheet.create({
  hero: { paddingVertical: 24, paddingHorizontal: 16 },
  // Above the amount, which would cover the lower part of the button's touch area.
  labelRow: { zIndex: 1, alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 8 },
  amount: { marginBottom: 10 },
  viewCard: { position: 'absolute', top: 4, right: 8, alignItems: 'center', gap: 10 },
  cardFrame: { width: CARD_WIDTH, height: 95, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
