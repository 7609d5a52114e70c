/*
 * Renders one collapsible card of the wallet: a bar with icon, title and rand amount and, once
 * opened, the description, a refund button and the transactions. The item arrives fully worked out
 * by listCreditTypes, so the card keeps no state of its own beyond whether it is open.
 * creditGroupOf decides whether the refund button appears, and its result goes on to the refund
 * page as a route parameter, next to the amount already formatted as text.
 */
import { getFormattedAmount, safeNavigate, useStoreState } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { TransactionType } from '../../../customer/payments/constants';
import { ChevronDownIcon, ChevronUpIcon } from '../../../icons/arrows';
import {
  KudoSavingsPlusIcon,
  PiggyBank,
  PreviousOrdersIcon,
  PurseletCreditIcon,
  ServiceGuaranteedIcon,
  VoucherIcon,
} from '../../../icons/creditIcons';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { CreditTransactionList } from './CreditTransactionList';
import { creditGroupOf, type WalletCreditType } from './creditTypes';

const { colors } = theme;

/**
 * Keyed by the value that an item carries as its identifier, so the bar finds its icon with a
 * plain lookup. A new kind of credit needs an entry here, or its icon slot stays empty.
 */
const icons = {
  [TransactionType.TRANSACTIONS]: <PreviousOrdersIcon />,
  [TransactionType.SERVICE_GUARANTEE_TRANSACTIONS]: <ServiceGuaranteedIcon />,
  [TransactionType.VOUCHER_TRANSACTIONS]: <VoucherIcon />,
  [TransactionType.PURSELET_CREDIT]: <PurseletCreditIcon />,
  [TransactionType.LOST_DEAL_TRANSACTIONS]: <PiggyBank />,
  [TransactionType.KUDO_SAVINGS_PLUS]: <KudoSavingsPlusIcon />,
};

/** One kind of credit, which opens to its transactions. */
export function WalletType({ item, isWalletTypeExpanded }: { item: WalletCreditType; isWalletTypeExpanded: boolean }) {
  // The prop counts for the first render only. Changing it later neither opens nor closes a card
  // that is already mounted.
  const [isOpen, setIsOpen] = useState(isWalletTypeExpanded);
  const hasV2Refunds = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableV2PaymentsRefunds));
  // An amount of exactly 0 gives false, which hides the button while the transactions stay listed.
  // Otherwise the kind decides: vouchers worth 35 give undefined and no button, while previous
  // orders credit of 50 gives a group, and which one depends on the flag.
  const creditGroup = item.amount !== 0 && creditGroupOf(item.identifier, hasV2Refunds);
  return (
    <View style={styles.card}>
      <TouchableOpacity role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.bar}>
        <View style={styles.icon}>{icons[item.identifier]}</View>
        <CustomText value={item.title} style={[styles.bold, styles.title]} />
        <CustomText value={`R ${item.amount.toFixed(2)}`} style={styles.bold} />
        {isOpen ? <ChevronUpIcon /> : <ChevronDownIcon />}
      </TouchableOpacity>
      {isOpen && (
        <View style={styles.panel}>
          {!!item.description && <CustomText value={item.description} style={styles.description} />}
          {creditGroup && (
            <Button
              title="Refund to my bank account"
              width="100%"
              fontSize={14}
              fontFamily={Fonts.OpenSansBold700}
              titleColor={colors.charcoalbase}
              buttonColor={colors.white}
              borderColor={colors.skyDark}
              borderWidth={1}
              borderRadius={theme.borderRadius}
              onPress={() =>
                safeNavigate('kad-module-rushko-WalletRefundPaymentMethods', {
                  refundAmount: getFormattedAmount(item.amount),
                  selectedCreditType: creditGroup,
                })
              }
            />
          )}
          {item.rows.length > 0 && <CreditTransactionList transactions={item.rows} />}
        </View>
      )}
    </View>
  );
}

/**
 * The title takes all the width that is left in the bar, which pushes the amount and the chevron
 * to the right end.
 */
const styles = StyleSheet.create({
  card: { borderRadius: theme.borderRadius, backgroundColor: colors.skyLighter },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 12 },
  icon: { width: 28, alignItems: 'center' },
  bold: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.charcoalbase },
  title: { flex: 1 },
  panel: { gap: 12, paddingHorizontal: 12, paddingBottom: 8 },
  description: { fontSize: 14, lineHeight: 20, color: colors.greyLight },
});
