import type { Order } from 'kad-contracts/orders';
import { ask, getStore, rememberCustomer, type WriteFailure, withLoader, writeFailureText } from 'kad-engine';
import { reportFailedWrite } from '../../../api/reportFailure';
import { deliveryActions, deliveryState } from '../../../store';
import { cancelOrderAmendment, initiateOrderAmendment } from '../api';
import { tellChangeFailed } from '../changeFailed';
import { getSingleOrderGroupAndCommitToStore } from '../loading/singleGroup';
import { getNoLongerAvailableModalConfig } from '../rules/display';
import { selectOrderGroupById } from '../selectors';
import { isAmendingOrderInProgress } from '../status';
import { setupCarts } from './loadCarts';
import { forgetAmendment } from './payment';
import { dropChanges } from './sync';

// While its products are being changed, the orders service holds an order's deliveries back.

/** "unloaded": the deliveries are paused, or may be, and there are no carts to show. "closed": they go on. */
type Opening = 'open' | 'unloaded' | 'closed';

const groupOf = ({ orderGroupId }: Order) => selectOrderGroupById(orderGroupId)(deliveryState());

/** Pauses the order's group and loads its carts. Tells why the change is "closed". */
export async function initiateAmendment(order: Order): Promise<Opening> {
  const isSameCustomer = rememberCustomer();
  const opening = await withLoader(() => holdAndLoad(order));
  if (!isSameCustomer()) return 'closed';
  if (typeof opening === 'string') return opening;
  if (opening.state === 'refused') tellNoLongerAvailable(order);
  else tellChangeFailed(opening);
  return 'closed';
}

async function holdAndLoad(order: Order): Promise<'open' | 'unloaded' | WriteFailure> {
  const { orderGroupId = '' } = order;
  forgetAmendment();
  const outcome = await initiateOrderAmendment(orderGroupId);
  if (outcome === 'signed out') return 'unloaded';
  if (outcome.state !== 'done') {
    reportFailedWrite(outcome, 'Failed to open the change of an order');
    return outcome.state === 'unknown' && !outcome.isMissing ? 'unloaded' : outcome;
  }

  const address = groupOf(order)?.address ?? order.address;
  const [areCartsLoaded, isHeld] = await Promise.all([
    setupCarts(outcome.result.dummyCartIds ?? [], address?.coordinates),
    // The stored order must show the hold before it can show its end.
    isPaused(orderGroupId),
  ]);
  if (areCartsLoaded && isHeld) {
    deliveryActions().orderCart.updateOrderGroupId(orderGroupId);
    return 'open';
  }
  forgetAmendment();
  return 'unloaded';
}

/** Undefined when the group could not be loaded. */
async function isPaused(orderGroupId: string): Promise<boolean | undefined> {
  const group = await getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);
  return group ? isAmendingOrderInProgress([group]) : undefined;
}

export function tellNoLongerAvailable(order: Order) {
  const modal = getStore()?.getActions().ui.modal;
  const orderCount = groupOf(order)?.orders?.length ?? 0;
  modal?.showModal(getNoLongerAvailableModalConfig(order.serviceOptionId, orderCount, () => modal.hideModal()));
}

/** Lets the deliveries go on as they were ordered. `leave` runs whatever comes of it; a failure is told after it. */
export async function cancelAmendment(orderGroupId: string, leave?: () => void) {
  dropChanges();
  const outcome = await withLoader(() => cancelOrderAmendment(orderGroupId));
  if (outcome === 'signed out') return;
  leave?.();
  if (outcome.state === 'done') {
    forgetAmendment();
    getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);
    return;
  }
  reportFailedWrite(outcome, 'Failed to discard the change of an order');
  ask({
    message: writeFailureText(outcome, "We couldn't discard your changes. Your delivery is still paused."),
    primary: ['Try Again', () => cancelAmendment(orderGroupId)],
    secondary: ['Close'],
  });
}
