/*
 * Draws an order group as a card in two variants, one for completed orders and one for search
 * results. Each variant picks its own time, pictures, count and amount from the group and hands
 * them to the shared `OrderGroupCard`, which does the layout and opens the order when its panel is
 * pressed. The variants differ in which totals and which form of the status they use, so a change
 * to one does not carry over to the other.
 */
import type { OrderGroupSummary } from 'kad-contracts/placedOrders';
import { formatDateAs } from 'kad-engine';
import { Touchable, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isFailedOrderStatus } from '../../../customer/orders/status';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { ProductImageListItem } from '../../../shop/catalogue/ProductImageList';
import { getMonetaryValue, toRands } from '../../../text/money';
import { CardText } from './cardTexts';
import { navigateToOrderDetail } from './navigateToOrderDetail';
import { ServiceOptions } from './ServiceOptions';
import {
  countOrderProducts,
  countUnits,
  getPreviewProductImages,
  getSearchResultImages,
  itemsText,
  latestFinalTime,
  searchResultTime,
} from './summaries';

/**
 * The time is the latest one at which an order of the group reached its final status. Pictures
 * come in groups per delivery, and those of a failed delivery are dimmed on their own; a group
 * without a status adds none. The amount is `productCosts`, and the whole panel is dimmed when the
 * group is cancelled.
 */
export function CompletedOrderGroupCard({ orderGroup }: { orderGroup: OrderGroupSummary }) {
  const { totals, orderGroupCustomerStatus } = orderGroup;
  const orders = orderGroup.orders ?? [];
  return (
    <OrderGroupCard
      orderGroup={orderGroup}
      time={formatDateAs(latestFinalTime(orders) ?? null, 'd MMM yyyy h:mm a', '')}
      pills={orders.map(({ id, serviceOptionId, status }) => (
        <ServiceOptions key={id} orderServiceOptionId={serviceOptionId} status={status?.orderStatus} />
      ))}
      pictures={getPreviewProductImages(orderGroup).flatMap(({ images, status }) =>
        status ? images.map((imageId) => ({ imageId, isDimmed: isFailedOrderStatus(status) })) : [],
      )}
      count={`${countUnits(orders)} Items`}
      amount={getMonetaryValue(totals?.productCosts, totals?.priceFactor)}
      isDimmed={orderGroupCustomerStatus === 'cancelled'}
    />
  );
}

/**
 * Shows `cartTotal` with two decimals and counts entries in `productIds`, where the completed card
 * shows `productCosts` and sums quantities. Pills get the status code here, since the search look
 * of `ServiceOptions` compares it with "delivered".
 */
export function OrderSearchResultCard({ orderGroup }: { orderGroup: OrderGroupSummary }) {
  const { totals } = orderGroup;
  const orders = orderGroup.orders ?? [];
  return (
    <OrderGroupCard
      orderGroup={orderGroup}
      time={searchResultTime(orderGroup)}
      pills={orders.map(({ id, serviceOptionId, status }) => (
        <ServiceOptions key={id} orderServiceOptionId={serviceOptionId} status={status?.code} isSearchResult />
      ))}
      pictures={getSearchResultImages(orders).map((imageId) => ({ imageId }))}
      count={itemsText(countOrderProducts(orders))}
      amount={`R ${toRands(totals?.cartTotal, totals?.priceFactor).toFixed(2)}`}
      isDimmed={orders[0]?.status?.code === 'cancelled'}
    />
  );
}

/**
 * Holds texts that are ready to show, so the layout needs no knowledge of factors, dates or
 * counts.
 */
interface OrderGroupCardProps {
  orderGroup: OrderGroupSummary;
  time: string;
  pills: ReactNode;
  /**
   * `isDimmed` here concerns one picture, the one below the whole panel. Opacity multiplies, so a
   * dimmed picture in a dimmed panel shows at 0.5 × 0.5 = 0.25.
   */
  pictures: { imageId: string; isDimmed?: boolean }[];
  count: string;
  amount: string;
  isDimmed: boolean;
}

/**
 * The label joins status, time, count and amount for screen readers and skips empty ones, so no
 * stray commas are left. Pictures are keyed by position, because the same `imageId` can occur
 * twice in a group. The line break after the count puts the amount beneath it within one
 * right-aligned text.
 */
function OrderGroupCard({ orderGroup, time, pills, pictures, count, amount, isDimmed }: OrderGroupCardProps) {
  const status = orderGroup.orderGroupCustomerStatus;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.status}>
          <CardText isBold text={status} />
          <CardText text={time} />
        </View>
        {pills}
      </View>
      <Touchable
        accessibilityLabel={[status, time, count, amount].filter(Boolean).join(', ')}
        activeOpacity={0.5}
        onPress={() => navigateToOrderDetail(orderGroup)}
      >
        <View style={[styles.row, styles.panel, isDimmed && styles.dimmed]}>
          <View style={styles.pictures}>
            {pictures.map((picture, position) => (
              <View key={position} style={[styles.picture, picture.isDimmed && styles.dimmed]}>
                <ProductImageListItem product={picture} size={35} />
              </View>
            ))}
          </View>
          <CardText text={`${count}\n`} style={styles.figures}>
            <CardText isBold text={amount} />
          </CardText>
          <ChevronRightIcon color={theme.colors.charcoalbase} />
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, paddingBottom: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  status: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  panel: { padding: 12, borderRadius: theme.borderRadius, backgroundColor: theme.colors.skyLighter },
  pictures: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  picture: { width: 35 },
  figures: { textAlign: 'right' },
  dimmed: { opacity: 0.5 },
});
