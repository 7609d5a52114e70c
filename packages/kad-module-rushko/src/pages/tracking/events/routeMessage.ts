import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import {
  captureException,
  endsAtSignOut,
  getCurrentRouteName,
  getStore,
  navigationRef,
  whenScreenIsFree,
} from 'kad-engine';
import { AddressSynchronization } from '../../../customer/addresses/AddressSynchronization';
import { OrderService } from '../../../customer/orders/OrderService';
import { WebSocketEventCode } from '../../../customer/orders/trackingStates';
import { checkPaymentEvent, loadPaymentOwners } from '../../../customer/payments/owners';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled, selectUserIdentifier } from '../../../session/selectors';
import { deliveryState } from '../../../store';
import { handleCreditUpdatedEvent } from './creditEvents';
import { handleDriverLocationEvent, handleEtaEvent, handlePickingEvent } from './orderEvents';
import { handleReturnEvent } from './returnEvents';
import { handleSlotCapacityEvent } from './slotEvents';

type Handler = (message: OrderEventMessage) => unknown;

const HANDLERS = new Map<string, Handler>([
  [WebSocketEventCode.OrderETA, handleEtaEvent],
  [WebSocketEventCode.PickingUpdate, handlePickingEvent],
  [WebSocketEventCode.DriverTracking, handleDriverLocationEvent],
  [WebSocketEventCode.SlotCapacityUpdated, handleSlotCapacityEvent],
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
  else await (HANDLERS.get(code) ?? handlePaymentEvent)(message);
}

/** The start-up ends by replacing all pages, and an offline app has none: a result shown then would be lost. */
const handlePaymentEvent = endsAtSignOut(async (step, message: OrderEventMessage) => {
  await step(loadPaymentOwners());
  const tell = hasStarted() && (await step(checkPaymentEvent(message)));
  return tell && hasStarted() ? tell() : whenScreenIsFree(() => handlePaymentEvent(message));
});

const hasStarted = () => navigationRef.isReady() && getCurrentRouteName() !== 'kad-module-rushko-SplashScreen';

async function handleCustomerAddressChangedEvent({ customerId }: OrderEventMessage) {
  const userId = selectUserIdentifier(deliveryState());
  if (!userId || !isUserFeatureFlagEnabled(FeatureFlagKey.EnableAddressSynchronization)) return;
  if (customerId === userId) await AddressSynchronization.synchronizeCustomerAddress();
  else captureException(new Error(`Received customer address change event for another customer: ${customerId}`));
}
