/*
 * Sums up the deliveries of one order group on a card and, when pressed, reports whether the claim
 * window is still open. It gathers delivered items and a total for each service option, takes the
 * latest delivery time and hands the combined values to `OrderGroupCard`.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import { formatDateAs, generateTestId } from 'kad-engine';
import { ServiceOptions } from '../../orders/history/ServiceOptions';
import { getDeliveredItemsInfoByCartType } from '../rules/claimableItems';
import { CLAIMED_OPTIONS, getLatestDeliveredOrderTime } from '../rules/claimWindows';
import { OrderGroupCard } from './OrderGroupCard';

interface DeliveredOrderGroupSummaryCardProps {
  orderGroup: OrderGroup;
  showOrderGroupNumber?: boolean;
  /** Counted from the group's latest delivery. */
  eligibilityWindowInMilliseconds: number;
  onChooseOrder: (orderGroup: OrderGroup, isInsideWindow: boolean, windowEnd: number) => void;
}

export function DeliveredOrderGroupSummaryCard(props: DeliveredOrderGroupSummaryCardProps) {
  const { orderGroup, showOrderGroupNumber, eligibilityWindowInMilliseconds, onChooseOrder } = props;
  const deliveries = CLAIMED_OPTIONS.map((option) => ({
    option,
    ...getDeliveredItemsInfoByCartType(orderGroup, option),
  }));
  // Only the first two entries are read, so a third option would add to the items and total but
  // not to this time.
  const deliveredAt = getLatestDeliveredOrderTime(deliveries[0]?.deliveredAt, deliveries[1]?.deliveredAt);

  function choose() {
    // Without a delivery time there is no window to measure, so a press does nothing.
    if (!deliveredAt) return;
    // Delivered at 1000 with a window of 500, the end is 1500: a press at 1499 is inside, one at
    // 1500 is not. The clock is read on the press, so a card left on screen gives no outdated
    // answer.
    const windowEnd = deliveredAt + eligibilityWindowInMilliseconds;
    onChooseOrder(orderGroup, windowEnd > Date.now(), windowEnd);
  }

  return (
    <OrderGroupCard
      title={formatDateAs(deliveredAt, 'd MMM yyyy hh:mm a', '')}
      subtitle={showOrderGroupNumber ? `Order No ${orderGroup.reference}` : undefined}
      badges={deliveries
        .filter(({ deliveredOrderItems }) => deliveredOrderItems.length)
        .map(({ option }) => <ServiceOptions key={option} orderServiceOptionId={option} />)}
      items={deliveries.flatMap(({ deliveredOrderItems }) => deliveredOrderItems)}
      totalInRands={deliveries.reduce((sum, { total }) => sum + total, 0)}
      testID={generateTestId('delivered-order-group-summary-card')}
      onPress={choose}
    />
  );
}
