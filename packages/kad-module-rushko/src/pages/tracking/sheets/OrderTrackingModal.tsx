/*
 * Shows the tracking sheet of one order: its steps from first to last, its delivery slot and,
 * unless it failed or was cancelled, its times. `useTrackingSteps` supplies the steps, and nothing
 * is drawn until it has. Two statuses are used side by side: `order.status` decides the heading,
 * the buttons and the extra "We'll update you" line, while the tracking's `currentState` decides
 * the times and the cancelled look. The same `close` serves the sheet's buttons, the steps and the
 * loading hook.
 */
import type { Order } from 'kad-contracts/orders';
import { getTime, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { getOrderDeliveryEta } from '../../../customer/orders/rules/times';
import { selectOrderById } from '../../../customer/orders/selectors';
import { isOrderOnReturningStatus } from '../../../customer/orders/status';
import { serviceOptionId } from '../../../serviceOptions';
import { useDelivery } from '../../../store';
import { GenericModal } from '../../../ui/modals/GenericModal';
import { DeliveryPillComponent } from '../../orders/DeliveryPillComponent';
import { OrderTrackingStatus } from './OrderTrackingStatus';
import { TrackingSheetBody } from './TrackingSheetBody';
import { useTrackingSteps } from './useTrackingSteps';

const { colors } = theme;

interface OrderTrackingModalProps {
  visible: boolean;
  order: Order;
  onCloseButtonPress: () => void;
}

/** The steps of one order. It loads them when it mounts, so mount it only while it is open. */
export function OrderTrackingModal({ visible, order, onCloseButtonPress: close }: OrderTrackingModalProps) {
  const tracking = useTrackingSteps(order, close);
  // Taken from the store's copy of the order, not from the `order` prop, so it follows later
  // changes there. As a hook it has to stay above the early return.
  const canRetryPayment = useDelivery((delivery) => selectOrderById(order.id)(delivery)?.permissions?.canRetryPayment);
  if (!tracking) return null;

  const code = order.status?.code;
  const state = tracking.currentState?.code;
  const steps = tracking.orderStatuses ?? [];
  const eta = getOrderDeliveryEta(order, true);
  // After a failed payment the sheet hides "Order Details" and gives "Close" the strong colours,
  // as it is then the only button at the bottom.
  const isUnpaid = code === 'Payment Failed';
  // Colour of the line that leads into the step at `index`. That line is drawn in two halves by
  // neighbouring rows, so both must ask for the same index: if step 3 is `delivery-missing`, row 2
  // gets the error colour for its lower half through `index + 1`, and row 3 for its upper half.
  // Past the last step the lookup gives undefined, and the row uses its own colour.
  const lineInto = (index: number) => (steps[index]?.code === 'delivery-missing' ? colors.errorBase : undefined);

  const openDetails = () => {
    safeNavigate('kad-module-rushko-OrderDetail', { orderId: order.id, orderGroupId: order.orderGroupId ?? '' });
    close();
  };

  // `currentStep` is -1 when no step is marked as current. The steps are keyed by their code, so a
  // code may occur only once in an order's steps.
  return (
    <GenericModal
      visible={visible}
      heading={isOrderOnReturningStatus(code) ? 'TRACK MY RETURN' : 'TRACK MY DELIVERY'}
      maxHeight={0.9}
      onCloseButtonPress={close}
      primaryButtonText="Order Details"
      primaryButtonOnSelected={openDetails}
      hidePrimaryButton={isUnpaid}
      secondaryButtonText="Close"
      secondaryButtonOnSelected={close}
      secondaryButtonBackgroundColor={isUnpaid ? colors.brindleTeal : undefined}
      secondaryButtonTextColor={isUnpaid ? colors.white : undefined}
    >
      <TrackingSheetBody
        currentStep={steps.findIndex(({ isCurrent }) => isCurrent)}
        slot={
          <DeliveryPillComponent
            serviceOption={order.serviceOptionId}
            legacySlot={order.deliverySlot}
            label={order.slot?.displayName}
          />
        }
        times={state !== 'failed' && state !== 'cancelled' && <Times order={order} eta={eta} />}
      >
        {steps.map((step, index) => (
          <OrderTrackingStatus
            key={step.code}
            order={order}
            orderStatusCode={step.code}
            statusHeaderText={step.orderStatus}
            statusSubHeaderText={step.customerFacingStatusMessage}
            statusSubHeaderTextBeta={code === 'delivery-not-received' && eta ? `We'll update you by ${eta}` : undefined}
            hasBeenCompleted={step.isComplete}
            isActiveStatus={step.isCurrent}
            isFirst={index === 0}
            isLast={index === steps.length - 1}
            inactive={!!tracking.failureReason}
            failedStatusReason={tracking.failureReason}
            isCancelled={state === 'cancelled'}
            serviceOption={tracking.serviceOptionId}
            topConnectorColor={lineInto(index)}
            bottomConnectorColor={lineInto(index + 1)}
            canRetryPayment={canRetryPayment}
            closeModal={close}
          />
        ))}
      </TrackingSheetBody>
    </GenericModal>
  );
}

/**
 * Shows both lines, one or none, depending on which texts are filled. `!!` turns an empty string
 * into `false`, as React Native wants no bare strings outside a text component.
 */
function Times({ order, eta }: { order: Order; eta: string }) {
  const promise = getTime(order.customerPromiseTime);
  return (
    <>
      {!!eta && (
        <CustomText
          value={`ETA ${eta}`}
          fontSize={16}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.charcoalbase}
          textAlign="right"
        />
      )}
      {!!promise && (
        <CustomText
          value={`Delivery promise ${promise}`}
          fontSize={14}
          fontFamily={Fonts.OpenSansSemiBold600}
          fontColor={
            order.serviceOptionId === serviceOptionId.SixtyMinute ? colors.brindleTeal : colors.brindleHyperGreen
          }
          textAlign="right"
        />
      )}
    </>
  );
}
