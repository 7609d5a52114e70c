import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { Bike, Cart, Clock } from '../icons/benefits';
import { KudoSavingsPlus } from '../icons/membership';
import { useIsNarrow } from '../ui/useIsNarrow';
import { type Figure, formatHours, formatSavingsValue, type SavingsBreakdownEntry } from './breakdown';
import { SAVINGS_BREAKDOWN_COPY } from './copy';

const { colors } = theme;

/** The four ways in which the plan saves. */
export function SavingsRows({
  entry = {},
  variant,
}: {
  entry?: SavingsBreakdownEntry;
  variant: keyof typeof variants;
}) {
  const { amount, time, testIds, rowStyle, iconStyle } = variants[variant];
  const bold = {
    fontSize: useIsNarrow() ? 14 : 16,
    fontFamily: Fonts.OpenSansBold700,
    fontColor: colors.charcoalDark,
  };
  const rows = [
    { Icon: Bike, title: `${entry.freeDeliveryCount || 0} FREE Deliveries`, value: amount(entry.deliverySavings) },
    { Icon: Cart, title: SAVINGS_BREAKDOWN_COPY.instoreShopLabel, value: amount(entry.discountSavings) },
    { Icon: KudoSavingsPlus, title: 'Kudo Savings Deals', value: amount(entry.kudoSavings) },
    {
      Icon: Clock,
      title: 'Time Saved',
      description: 'Estimated 1 hour per trip',
      value: time(entry.freeDeliveryCount),
    },
  ];
  return rows.map(({ Icon, title, description, value }, index) => (
    <View key={testIds[index]} accessible style={[styles.row, rowStyle]} testID={generateTestId(testIds[index])}>
      <View style={iconStyle}>
        <Icon width={24} height={24} />
      </View>
      <View style={styles.texts}>
        <CustomText {...bold} value={title} />
        {description && <CustomText value={description} fontSize={11} fontColor={colors.greyLight} />}
      </View>
      <CustomText {...bold} value={value} />
    </View>
  ));
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.skyBase,
  },
  texts: { flex: 1 },
  breakdownRow: { paddingVertical: 16 },
  badge: { padding: 10, borderRadius: 22, backgroundColor: colors.brindleKudoSavingsPlusLlight },
  accordionRow: { height: 56 },
  accordionIcon: { marginLeft: 8 },
});

const variants = {
  breakdown: {
    amount: formatSavingsValue,
    time: formatHours,
    testIds: ['free-deliveries', 'instore-shop', 'kudo-savings-deals', 'time-saved'].map(
      (id) => `savings-breakdown-${id}`,
    ),
    rowStyle: styles.breakdownRow,
    iconStyle: styles.badge,
  },
  // The older home writes the figures as they were sent.
  accordion: {
    amount: (figure?: Figure) => `R ${figure || 0}`,
    time: (figure?: Figure) => `${figure || 0} hours`,
    testIds: ['free-deliveries', '10percent-instore-shop', 'kudo-savings-deals', 'time-saved-txt'],
    rowStyle: styles.accordionRow,
    iconStyle: styles.accordionIcon,
  },
};
