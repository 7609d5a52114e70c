import { getFormattedAmount } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import type { CreditTransactionRow } from './creditTypes';

const { colors } = theme;

export function CreditTransactionList({ transactions }: { transactions: CreditTransactionRow[] }) {
  return (
    <View>
      <View style={styles.row}>
        <CustomText value="DATE" style={[styles.date, styles.head]} />
        <CustomText value="DESCRIPTION" style={[styles.description, styles.head]} />
        <CustomText value="AMOUNT" style={[styles.amount, styles.head]} />
      </View>
      {transactions.map(({ date, description, amount }, position) => (
        <View key={position} accessible style={styles.row}>
          <CustomText value={date} style={styles.date} />
          <CustomText value={description} style={styles.description} />
          <CustomText value={amountText(amount)} style={[styles.amount, amount > 0 && styles.credit]} />
        </View>
      ))}
    </View>
  );
}

function amountText(rands: number) {
  if (rands === 0) return '';
  return (rands < 0 ? '-' : ' ') + getFormattedAmount(Math.abs(rands));
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.skyDark,
  },
  date: { flex: 1, fontSize: 12, color: colors.greyLight },
  description: { flex: 1.8, fontSize: 12, textAlign: 'center', color: colors.greyLight },
  amount: {
    flex: 1,
    fontFamily: Fonts.OpenSansSemiBold600,
    fontSize: 12,
    textAlign: 'right',
    color: colors.charcoalbase,
  },
  head: { fontFamily: Fonts.OpenSansBold700, color: colors.charcoalbase },
  credit: { color: colors.brindleDark },
});
