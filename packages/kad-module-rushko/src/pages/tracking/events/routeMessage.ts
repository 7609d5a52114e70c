import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import { captureException, getCurrentRouteName, getStore, navigationRef, whenScreenIsFree } from 'kad-engine';
import { AddressSynchronization } from '../../../customer/addresses/AddressSynchronization';
import { handleAmendmentResult } from '../../../customer/orders/amendment/payment';
import { OrderService } from '../../../customer/orders/OrderService';
import { WebSocketEventCode } from '../../../customer/orders/trackingStates';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled, selectUserIdentifier } from '../../../session/selectors';
import { deliveryState } from '../../../store';
import { handleDigitalOrderPaymentEvents, handleDigitalOrderStatusEvent } from '../../digital/result/orderProgress';
import { handleDriverLocationEvent, handleEtaEvent, handlePickingEvent } from './orderEvents';
import { handleOrderPaymentEvents, handleTipPaymentEvents } from './paymentEvents';
import { handleReturnEvent } from './returnEvents';
import { handleSlotCapacityEvent } from './slotEvents';
import { handleCreditUpdatedEvent, handleRefundPaymentEvents } from './walletEvents';

type Handler = (message: OrderEventMessage) => unknown;

/** The start-up ends by replacing all pages, and an offline app has none: a result shown then would be lost. */
const onceStarted =
  (handle: Handler): Handler =>
  (message) =>
    navigationRef.isReady() && getCurrentRouteName() !== 'kad-module-rushko-SplashScreen'
      ? handle(message)
      : whenScreenIsFree(() => handle(message));

const handlePaymentEvent: Handler = (message) =>
  message.digitalOrderId ? handleDigitalOrderPaymentEvents(message) : handleOrderPaymentEvents(message);

const HANDLERS = new Map<string, Handler>([
  [WebSocketEventCode.OrderETA, handleEtaEvent],
  [WebSocketEventCode.PickingUpdate, handlePickingEvent],
  [WebSocketEventCode.DriverTracking, handleDriverLocationEvent],
  [WebSocketEventCode.SlotCapacityUpdated, handleSlotCapacityEvent],
  [WebSocketEventCode.OrderAmendmentResult, onceStarted(handleAmendmentResult)],
  [WebSocketEventCode.OrderPayment, onceStarted(handlePaymentEvent)],
  [WebSocketEventCode.OrderTip, onceStarted(handleTipPaymentEvents)],
  [WebSocketEventCode.PaymentRefund, onceStarted(handleRefundPaymentEvents)],
  [WebSocketEventCode.DigitalOrderStatus, onceStarted(handleDigitalOrderStatusEvent)],
  [WebSocketEventCode.CreditUpdated, handleCreditUpdatedEvent],
  [WebSocketEventCode.ReturnDriverLocationUpdated, handleReturnEvent],
  [
    WebSocketEventCode.UserFeatureFlag,
    ({ userSegment }) =>
      getStore()
        ?.getActions()
        .auth.setFeatureFlags(userSegment ?? {}),
  ],
  [WebSocketEventCode.CustomerAddressChanged, handleCustomerAddressChangedEvent],
]);

/** Every message of the order-events socket ends here. One with an unknown code changes nothing. */
export async function routeMessage(message: OrderEventMessage): Promise<void> {
  const code = message.code ?? '';
  if (code.startsWith(WebSocketEventCode.StatusUpdates)) OrderService.reloadChanged(message.orderGroupId, 'Websocket');
  else if (code.startsWith(WebSocketEventCode.ReturnStatusUpdates)) await handleReturnEvent(message);
  else await HANDLERS.get(code)?.(message);
}

async function handleCustomerAddressChangedEvent({ customerId }: OrderEventMessage) {
  const userId = selectUserIdentifier(deliveryState());
  if (!userId || !isUserFeatureFlagEnabled(FeatureFlagKey.EnableAddressSynchronization)) return;
  if (customerId === userId) await AddressSynchronization.synchronizeCustomerAddress();
  else captureException(new Error(`Received customer address change event for another customer: ${customerId}`));
}
