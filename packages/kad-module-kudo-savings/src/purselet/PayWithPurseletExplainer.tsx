import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KS_COLORS } from '../colors';
import { UNKNOWN_AMOUNT } from '../format/money';
import { KS_HOME_COPY } from '../home/copy';
import { PaymentMethodIcon, PurseletTransactionsIcon } from '../icons/featureIcons';
import { PurseletIcon } from '../icons/vouchers';

const { colors } = theme;
const bold = { fontFamily: Fonts.OpenSansBold700, fontColor: colors.charcoalDark };

export function PayWithPurseletExplainer({ balance = UNKNOWN_AMOUNT }: { balance?: string }) {
  const testID = generateTestId('pay-with-purselet-explainer');
  return (
    <View style={styles.explainer} testID={testID}>
      <PurseletIcon width={144} height={56} />
      <CustomText
        {...bold}
        value={KS_HOME_COPY.payWithPurseletTitle}
        accessibilityRole="header"
        fontSize={18}
        lineHeight={22}
        style={styles.text}
        testID={`${testID}-title`}
      />
      <CustomText
        value={KS_HOME_COPY.payWithPurseletBody}
        fontSize={14}
        lineHeight={18}
        fontColor={colors.greyLight}
        style={styles.text}
        testID={`${testID}-body`}
      />
      <View style={styles.preview}>
        <View style={styles.card}>
          <View aria-hidden style={[styles.row, styles.faded]}>
            <Entry
              icon={<PaymentMethodIcon fillColor={colors.charcoalDark} />}
              label={KS_HOME_COPY.paymentDetailsLabel}
            >
              <CustomText {...bold} value={KS_HOME_COPY.maskedCardNumber} fontSize={13} />
            </Entry>
          </View>
          <View style={styles.row}>
            <Entry
              icon={<PurseletTransactionsIcon width={26} height={23} />}
              label={KS_HOME_COPY.purseletRewardsBalanceLabel}
            >
              <CustomText {...bold} value={balance} fontSize={14} testID={`${testID}-balance`} />
            </Entry>
            <View style={styles.chip} testID={`${testID}-chip`}>
              <CustomText
                {...bold}
                value={KS_HOME_COPY.payWithPurseletChip}
                fontSize={11}
                fontColor={colors.raDerizuFauxSalmon}
              />
            </View>
          </View>
        </View>
      </View>
    </View>
  );
}

function Entry({ icon, label, children }: { icon: ReactNode; label: string; children: ReactNode }) {
  return (
    <>
      <View style={styles.iconSlot}>{icon}</View>
      <View style={styles.entry}>
        <CustomText value={label} fontSize={10} fontColor={colors.greyLighter} />
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  explainer: { alignItems: 'center', gap: 16, marginTop: -8, paddingHorizontal: 12 },
  text: { maxWidth: 329, textAlign: 'center' },
  preview: { width: '100%', maxWidth: 297, padding: 8, borderRadius: 24, backgroundColor: colors.skyLighter },
  card: { paddingRight: 6, borderRadius: 13, backgroundColor: colors.white },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center' },
  faded: { opacity: 0.3 },
  iconSlot: { width: 39, height: 39, alignItems: 'center', justifyContent: 'center' },
  entry: { flex: 1 },
  chip: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 15,
    backgroundColor: KS_COLORS.savingsLabel,
  },
});
