import type { OrderGroup } from 'kad-contracts/orders';
import { hasOpenForm, whenScreenIsFree } from 'kad-engine';
import { selectOrderGroupById } from '../../../customer/orders/selectors';
import { awaitsAnotherPayment } from '../../../customer/orders/status';
import { PaymentStatus } from '../../../customer/payments/constants';
import { deliveryState } from '../../../store';

export const storedGroup = (orderGroupId: string) => selectOrderGroupById(orderGroupId)(deliveryState());

/** What the order still needs of the customer: the bank's page, or another payment. */
export function nextStepOf(group: OrderGroup) {
  if (group.latestPaymentMethod?.challenge?.url) return PaymentStatus.Challenged;
  return awaitsAnotherPayment(group) ? PaymentStatus.Failed : undefined;
}

/** By order: ends the wait until its step can open. */
const stopWaiting = new Map<string, () => void>();

/** For whoever does something else: `lead` runs when no form is open, before any page that waits for that too. */
export function leadToStepLater(orderGroupId: string, step: PaymentStatus, lead: () => void) {
  const open = () => {
    const group = storedGroup(orderGroupId);
    if (group ? nextStepOf(group) === step : step === PaymentStatus.Failed) lead();
  };
  stopWaiting.get(orderGroupId)?.();
  stopWaiting.set(orderGroupId, whenScreenIsFree(open, { holdsPages: true, isDue: () => !hasOpenForm() }));
}

/** Those that there were at the last payment that went well. */
let earlierGroups: string[] = [];

/** Whether the customer has paid for something else since: what becomes of this order may be taken for that payment. */
export const isEarlierGroup = (orderGroupId: string) => earlierGroups.includes(orderGroupId);

/** For an order that is paid for now, or that the bank has yet to decide on. */
export function markAsLatest(orderGroupId: string) {
  earlierGroups = earlierGroups.filter((id) => id !== orderGroupId);
}

/** Once the customer has paid for something else, these would be taken for that payment. The rows on Home tell of them. */
export function dropLaterSteps() {
  for (const stop of stopWaiting.values()) stop();
  stopWaiting.clear();
  earlierGroups = (deliveryState().orders.orderGroups ?? []).map(({ id }) => id);
}
