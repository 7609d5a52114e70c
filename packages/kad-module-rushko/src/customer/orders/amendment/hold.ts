import type { Order } from 'kad-contracts/orders';
import { ask, getStore, mayHaveBeenCarriedOut, rememberCustomer, withLoader } from 'kad-engine';
import { reportFailure } from '../../../api/reportFailure';
import { deliveryActions, deliveryState } from '../../../store';
import { cancelOrderAmendment, initiateOrderAmendment } from '../api';
import { getSingleOrderGroupAndCommitToStore } from '../loading/singleGroup';
import { getNoLongerAvailableModalConfig } from '../rules/display';
import { selectOrderGroupById } from '../selectors';
import { isAmendingOrderInProgress } from '../status';
import { setupCarts } from './loadCarts';
import { forgetAmendment } from './payment';
import { dropChanges } from './sync';

// While its products are being changed, the orders service holds an order's deliveries back.

/** "unloaded": the deliveries are paused, or may be, and there are no carts to show. */
type Opening = 'open' | 'unloaded' | 'refused';

const groupOf = ({ orderGroupId }: Order) => selectOrderGroupById(orderGroupId)(deliveryState());

/** Pauses the order's group and loads its carts. A refusal is told. */
export async function initiateAmendment(order: Order): Promise<Opening> {
  const isSameCustomer = rememberCustomer();
  const opening = await withLoader(() => holdAndLoad(order));
  if (!isSameCustomer()) return 'refused';
  if (opening === 'refused') tellNoLongerAvailable(order);
  return opening;
}

async function holdAndLoad(order: Order): Promise<Opening> {
  const { orderGroupId = '' } = order;
  forgetAmendment();
  const response = await initiateOrderAmendment(orderGroupId);
  reportFailure(response, 'Failed to open the change of an order');
  if (response.ok) {
    const address = groupOf(order)?.address ?? order.address;
    const [areCartsLoaded, isHeld] = await Promise.all([
      setupCarts(response.result.dummyCartIds ?? [], address?.coordinates),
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
  return mayHaveBeenCarriedOut(response) && (await isPaused(orderGroupId)) !== false ? 'unloaded' : 'refused';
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
  const isSameCustomer = rememberCustomer();
  dropChanges();
  const isReleased = await withLoader(() => release(orderGroupId));
  if (!isSameCustomer()) return;
  leave?.();
  if (isReleased) {
    forgetAmendment();
    getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);
    return;
  }
  ask({
    message: "We couldn't discard your changes. Your delivery is still paused.",
    primary: ['Try Again', () => cancelAmendment(orderGroupId)],
    secondary: ['Close'],
  });
}

async function release(orderGroupId: string): Promise<boolean> {
  const response = await cancelOrderAmendment(orderGroupId);
  reportFailure(response, 'Failed to discard the change of an order');
  return response.ok || (mayHaveBeenCarriedOut(response) && (await isPaused(orderGroupId)) === false);
}
