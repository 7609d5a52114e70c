/*
 * Offers the two claims a customer can make about a delivered order: asking for credit, and
 * reporting that the delivery never came. Both rows disappear when the order's display options
 * rule out issues. The second is also bound to a feature flag, to one hour after delivery and to
 * there being no credit request yet. That hour is checked on drawing and again on pressing, and a
 * report can still turn into a credit request.
 */
import type { Order } from 'kad-contracts/orders';
import { useStoreState } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { alertLine } from 'kad-ui-library/artwork';
import { ONE_HOUR_MS } from '../../../constants';
import { DisplayOptions } from '../../../customer/orders/constants';
import { refreshOrder } from '../../../customer/orders/loading/refreshOrderGroup';
import { isDeliveredOrderStatus } from '../../../customer/orders/status';
import { LineIcon } from '../../../icons/LineIcon';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { MissingSomethingModal } from '../../credits/missing-delivery/MissingSomethingModal';
import { orderHasSomeCreditRequests } from '../../credits/rules/refunds';
import { useCreditRequestEntry } from '../../credits/useCreditRequestEntry';
import { OrderInfoSection } from '../ui/OrderInfoSection';

const SLIP_WITH_ARROW = 'M5 3h14v18l-3.5-2-3.5 2-3.5-2L5 21zM11 7.5L8.5 10l2.5 2.5M8.5 10h4.5a2.5 2.5 0 0 1 0 5';

/**
 * Only an explicit DontShow hides the rows. Missing display options count as allowed.
 */
const takesIssues = ({ displayOptions }: Order) => displayOptions?.submitAnIssue !== DisplayOptions.DontShow;

export function RequestCreditRow({ order }: { order: Order }) {
  const { onRequestCredit } = useCreditRequestEntry();
  if (!takesIssues(order) || !isDeliveredOrderStatus(order.status?.code) || !order.orderDelivery?.timeDelivered) {
    return null;
  }
  return (
    <OrderInfoSection
      bodyText="Request Credit"
      leftIcon={<LineIcon line={SLIP_WITH_ARROW} size={24} />}
      onPress={() => onRequestCredit({ order })}
    />
  );
}

/**
 * A delivery at 14:00 can be reported until 15:00. Without a delivery time the sum is one hour
 * after the start of 1970, which is long past, so the row stays hidden.
 */
const reportingDeadline = ({ orderDelivery }: Order) => (orderDelivery?.timeDelivered ?? 0) + ONE_HOUR_MS;

/**
 * The clock is read while drawing, so the row doesn't vanish by itself when the hour ends.
 */
const canReportMissing = (order: Order) =>
  takesIssues(order) &&
  order.status?.code === 'delivered' &&
  reportingDeadline(order) > Date.now() &&
  !orderHasSomeCreditRequests(order);

export function DeliveryNotReceivedSection({ order }: { order: Order }) {
  const isFeatureOn = useStoreState(selectUserFeatureFlag(FeatureFlagKey.DeliveryNotReceived));
  const entry = useCreditRequestEntry();
  if (!isFeatureOn || !canReportMissing(order)) return null;

  const requestCredit = () => entry.onRequestCredit({ order });
  const closeSheet = () => entry.setShowMissingSomethingModal(false);

  // The hour may have run out while the page was open.
  function open() {
    // With a delivery at 14:00 and the page opened at 14:50, a press at 14:59 opens the sheet. One
    // at 15:05 opens the late dialog, which offers the credit request instead.
    const deadline = reportingDeadline(order);
    if (Date.now() <= deadline) entry.setShowMissingSomethingModal(true);
    else entry.showLateDnrRequestModal(deadline, 'Request Credit', requestCredit, () => refreshOrder(order));
  }

  return (
    <>
      <OrderInfoSection
        bodyText="Delivery Not Received?"
        leftIcon={<LineIcon line={alertLine} color={theme.colors.charcoalbase} />}
        onPress={open}
      />
      <MissingSomethingModal
        visible={entry.showMissingSomethingModal}
        onCloseButtonPress={closeSheet}
        onIsDnr={() => {
          // The sheet closes before either answer goes on, so it isn't left open over what
          // follows.
          closeSheet();
          entry.onLogDeliveryNotReceived(order);
        }}
        onIsRequestCredit={() => {
          closeSheet();
          requestCredit();
        }}
      />
    </>
  );
}
