import { type DeliveryState, deliveryState } from '../../../store';
import { PaymentsFallbackTimerKey } from '../../payments/fallbackTimerKey';
import { isPaymentAwaited } from '../../payments/paymentWait';
import { selectOrderGroupById } from '../selectors';
import { findAmendedOrder, isAmendingOrderInProgress } from '../status';

/**
 * How far the change of a placed order is. Until it is over, the shop holds the order back with the status "amend".
 *
 * | stage     | ended by |
 * |-----------|----------|
 * | `none`    | the customer, with "Edit Products" (`initiateAmendment`) |
 * | `editing` | the customer, who updates the order (`checkoutAmendment`) or discards the changes (`cancelAmendment`), or after 30 minutes the shop |
 * | `paying`  | the payment's event (`handleAmendmentResult`) or, where none comes, the order itself (`awaitAmendmentResult`) |
 * | `lapsed`  | the app, which tells that the shop has let the order go on (`leaveLapsedChange`) |
 */
export function stageOfChange(delivery: DeliveryState = deliveryState()): 'none' | 'editing' | 'paying' | 'lapsed' {
  const { orderGroupId } = delivery.orderCart;
  if (!orderGroupId) return 'none';
  if (isPaymentAwaited(PaymentsFallbackTimerKey.OrderAmendment)) return 'paying';
  const group = selectOrderGroupById(orderGroupId)(delivery);
  return isAmendingOrderInProgress(group && [group]) ? 'editing' : 'lapsed';
}

/** Where the customer goes on after a start or a lost network. Opened during its payment, the change would begin anew. */
export const findOrderToEdit = () =>
  stageOfChange() === 'paying' ? undefined : findAmendedOrder(deliveryState().orders.orderGroups);
