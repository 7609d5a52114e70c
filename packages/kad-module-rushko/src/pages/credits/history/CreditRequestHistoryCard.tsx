import type { OrderGroup } from 'kad-contracts/orders';
import { formatDateAs, safeNavigate } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { TransactionType } from '../../../customer/payments/constants';
import { CreditsIcon, PendingCreditsIcon } from '../../../icons/creditPageIcons';
import { CLAIMED_OPTIONS, getLatestDeliveredOrderTime } from '../rules/claimWindows';
import { getCreditRequestDataByCartType } from '../rules/refunds';
import { OrderGroupCard } from '../ui/OrderGroupCard';

export const goToWallet = () =>
  safeNavigate('kad-module-rushko-WalletBalance', { expandedWallet: TransactionType.TRANSACTIONS });

export function CreditRequestHistoryCard({
  orderGroup,
  isInProgress,
}: {
  orderGroup: OrderGroup;
  isInProgress: boolean;
}) {
  const refunds = CLAIMED_OPTIONS.map((option) => getCreditRequestDataByCartType(orderGroup, option));
  const time = getLatestDeliveredOrderTime(refunds[0]?.refundTime, refunds[1]?.refundTime);
  const goToOrderDetails = () =>
    safeNavigate('kad-module-rushko-OrderDetail', { orderId: orderGroup.orders?.[0]?.id, orderGroupId: orderGroup.id });
  return (
    <OrderGroupCard
      title={isInProgress ? 'Delivery Not Received' : 'Credit Issued'}
      subtitle={formatDateAs(time, 'd MMM yyyy h:mm a', '')}
      badges={
        <View style={styles.badge}>{isInProgress ? <PendingCreditsIcon size={18} /> : <CreditsIcon size={18} />}</View>
      }
      items={refunds.flatMap(({ refundOrderItems }) => refundOrderItems)}
      totalInRands={refunds.reduce((sum, { refundAmountTotal }) => sum + refundAmountTotal, 0)}
      onPress={isInProgress ? goToOrderDetails : goToWallet}
    />
  );
}

const styles = StyleSheet.create({
  badge: {
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: theme.colors.fauxCharcoal,
  },
});
