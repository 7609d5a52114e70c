/*
 * Lays out the sections of one delivery in a white card on a tinted band, in a fixed order from
 * the header down to the delivery note. The sections share no state here: each gets the order, and
 * only the driver tip also gets the flag that opens its sheet. The products are the exception to
 * rows hiding themselves, since their display option is checked here.
 */
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { DisplayOptions } from '../../../customer/orders/constants';
import { StyledDivider } from '../../../ui/dividers';
import { OrderTrackingSection } from '../../tracking/sheets/OrderTrackingSection';
import { DriverTip } from '../rating/DriverTip';
import { DeliveryNotReceivedSection, RequestCreditRow } from './ClaimRows';
import { DeliveryNoteSection } from './DeliveryNoteSection';
import { OrderItemsSection } from './OrderItemsSection';
import { type DeliveryProps, OrderSummarySectionHeader } from './OrderSummarySectionHeader';
import { RefundSections } from './RefundSections';
import { TimeslotSection } from './TimeslotSection';

/** One delivery of an order. Each row decides whether it shows, and holds its own sheets. */
export function OrderDetailDeliverySection({
  showDriverTipModal,
  ...delivery
}: DeliveryProps & { showDriverTipModal: boolean }) {
  // The remaining props go to the header as a whole, while the other rows need just the order.
  const { order } = delivery;
  return (
    <View style={styles.band}>
      <View style={styles.card}>
        <OrderSummarySectionHeader {...delivery} />
        <StyledDivider marginTop={theme.margin} />
        <RefundSections order={order} />
        <OrderTrackingSection order={order} />
        <TimeslotSection order={order} />
        {order.displayOptions?.viewAndEditProducts !== DisplayOptions.DontShow && <OrderItemsSection order={order} />}
        {/* The key opens the rating sheet also on a page that was open already. */}
        <DriverTip key={String(showDriverTipModal)} order={order} showDriverTipModal={showDriverTipModal} />
        <RequestCreditRow order={order} />
        <DeliveryNotReceivedSection order={order} />
        <DeliveryNoteSection order={order} />
      </View>
    </View>
  );
}

/**
 * The card has no horizontal padding, so each row sets its own and can reach the card's edges. Two
 * bands in a column leave 24 points between their cards, 12 from each.
 */
const styles = StyleSheet.create({
  band: { paddingVertical: 12, paddingHorizontal: 8, backgroundColor: theme.colors.skyLighter },
  card: { paddingVertical: 16, borderRadius: 20, backgroundColor: theme.colors.white },
});
