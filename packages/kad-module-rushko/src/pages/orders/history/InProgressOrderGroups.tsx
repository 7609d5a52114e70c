/*
 * Draws the "In Progress" section of the order history: a heading with the number of groups, then
 * a card for each. The upper part of a card sums up the group and opens its details, and below it
 * each delivery has a row with its service, status and time. Counting, sorting and the wording of
 * times are left to `summaries`, so these components hold layout alone and no state.
 */
import type { OrderDeliverySummary, OrderGroupSummary } from 'kad-contracts/placedOrders';
import { formatDateAs } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { getMonetaryValue } from '../../../text/money';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { CardText, SectionHeading } from './cardTexts';
import { navigateToOrderDetail } from './navigateToOrderDetail';
import { ServiceOptions } from './ServiceOptions';
import { countUnits, deliveryRowTime, inDeliveryOrder, itemsText } from './summaries';

export function InProgressOrderGroups({ orderGroups }: { orderGroups: OrderGroupSummary[] }) {
  // Without groups the heading goes too, so the page never reads "In Progress (0)".
  if (!orderGroups.length) return null;
  return (
    <>
      <SectionHeading text={`In Progress (${orderGroups.length})`} />
      {orderGroups.map((group) => (
        <InProgressCard key={group.id} orderGroup={group} />
      ))}
    </>
  );
}

/**
 * Just the upper part responds to a press; the delivery rows lie outside the touchable. The
 * "Deliveries" line appears from two orders up, as a single row needs no count.
 */
function InProgressCard({ orderGroup }: { orderGroup: OrderGroupSummary }) {
  const { createdOn, reference, totals } = orderGroup;
  // A group without `orders` still gets its card, with 0 Items and no rows.
  const orders = orderGroup.orders ?? [];
  return (
    <View style={styles.card}>
      <TouchableOpacity accessibilityRole="button" onPress={() => navigateToOrderDetail(orderGroup)} style={styles.top}>
        <View style={styles.fill}>
          <View style={styles.line}>
            <CardText text={formatDateAs(createdOn ?? null, 'dd MMM yyyy', '')} />
            <CardText text={itemsText(countUnits(orders))} />
          </View>
          <View style={styles.line}>
            <CardText isBold text={`Order no. ${reference ?? ''}`} style={styles.fill} />
            <CardText isBold text={getMonetaryValue(totals?.totalOwing, totals?.priceFactor)} />
          </View>
        </View>
        <ChevronRightIcon color={theme.colors.charcoalbase} />
      </TouchableOpacity>
      <View style={styles.deliveries}>
        <HorizontalLineDivider />
        {orders.length > 1 && <CardText text={`${orders.length} Deliveries`} />}
        {inDeliveryOrder(orders).map((order) => (
          <DeliveryRow key={order.id} order={order} />
        ))}
      </View>
    </View>
  );
}

/**
 * The pill gets the status code, which `ServiceOptions` matches against its colours, while the
 * text shows the status in words. `deliveryRowTime` gives an empty time for a digital order, which
 * leaves the right side blank.
 */
function DeliveryRow({ order }: { order: OrderDeliverySummary }) {
  return (
    <View style={styles.line}>
      <ServiceOptions orderServiceOptionId={order.serviceOptionId} status={order.status?.code} />
      <CardText isBold text={order.status?.orderStatus} style={styles.fill} />
      <CardText text={deliveryRowTime(order)} />
    </View>
  );
}

/**
 * `fill` lets the middle text take the spare width, which pushes the amount, the time or the
 * chevron to the right edge.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 16, borderWidth: 1, borderColor: theme.colors.skyBase, borderRadius: theme.borderRadius },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  deliveries: { gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  fill: { flex: 1 },
});
