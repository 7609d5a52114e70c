import type { CartsResponse, DeliveryCart } from 'kad-contracts/orders';
import { captureException, defineWrite, showToast } from 'kad-engine';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled, selectDeliveryAddressId } from '../../session/selectors';
import { getIsAuthenticated } from '../../session/signedIn';
import { ProductLimitReachedToasty } from '../../shop/catalogue/limits';
import { clearCart as trackCartCleared } from '../../shop/catalogue/marketing';
import { deliveryActions, deliveryState } from '../../store';
import { reportPendingAddress } from '../addresses/addressInUse';
import { postCartUpdate } from './api';
import {
  getConfirmedCarts,
  getStoreContexts,
  loadCarts,
  refreshCarts,
  refreshPromotions,
  takeCarts,
} from './confirmedCarts';
import { isSameLine } from './lineItems';
import { lookForChanges } from './lookForChanges';
import { showFreeDeliveryThresholdToasty } from './messages/freeDeliveryToast';
import { showErrorToast, showUpdateFailedToast } from './messages/toasts';
import { explainTwoDeliveries } from './messages/twoDeliveries';
import { linesToSend, type OpenChange } from './openChanges';
import { cartHasItems } from './rules/carts';
import { buildCartPayload } from './rules/payloads';
import { handleResult } from './rules/responses';
import { calculateTotalForCart } from './totals';
import { createWriteQueue } from './writeQueue';

const RETRY_MS = 5000;
const OUT_OF_STOCK = 498;
const CART_BELONGS_TO_ORDER = 499;

const updates = createWriteQueue(sendOpenChanges);

interface BasketUpdate {
  changes: OpenChange[];
  /** In which the changes were counted. A look may bring others before they are sent. */
  carts: DeliveryCart[];
}

export const updateBasket = defineWrite({
  subject: (_update: BasketUpdate) => 'the basket',
  send({ changes, carts }) {
    return postCartUpdate(
      {
        carts: buildCartPayload(carts, linesToSend(changes, carts)),
        deliveryAddressId: selectDeliveryAddressId(deliveryState()),
        storeContexts: getStoreContexts(),
      },
      changes.some(({ mayOverfill }) => mayOverfill),
    );
  },
  look: ({ changes }) => lookForChanges(changes, async () => ((await loadCarts()) ? getConfirmedCarts() : undefined)),
});

/** Sends the open changes once the customer has stopped tapping. */
export const scheduleUpdate = () => updates.sendSoon();

/** Sends the open changes now. Afterwards none is open, unless its outcome is unknown or the customer went on. */
export const sendChanges = updates.sendNow;

/** Runs a write to whole carts after the open changes. Gives nothing when the customer signs out before its turn. */
export const afterChanges = <Result>(write: () => Promise<Result>) =>
  updates.inTurn(async () => {
    await sendOpenChanges();
    return getIsAuthenticated() ? write() : undefined;
  });

async function sendOpenChanges(): Promise<void> {
  await reportPendingAddress();
  if (!deliveryState().cart.openChanges.length || !getIsAuthenticated()) return;
  if (!deliveryState().cart.haveCartsLoaded) await loadCarts();
  let sent = deliveryState().cart.openChanges;
  if (!deliveryState().cart.haveCartsLoaded) return refuse(sent);

  let before = getConfirmedCarts();
  let outcome = await updateBasket({ changes: sent, carts: before });
  if (outcome === 'signed out') return;

  // The cart has been ordered on another phone since, with the changes in it, and the next one has been read already.
  if (outcome.state === 'done' && getConfirmedCarts().some(({ id }, index) => isReplaced(before[index], id))) {
    return closeLines(sent);
  }
  // The cart has been ordered on another phone: the changes go to the open cart that took its place.
  const wasOrdered = errorOf(outcome)?.status === CART_BELONGS_TO_ORDER && (await loadCarts());
  const wentWithNetwork = isMissing(outcome) && !errorOf(outcome)?.status;
  if (wasOrdered || wentWithNetwork) {
    sent = deliveryState().cart.openChanges;
    if (!sent.length) return showFailureToast(CART_BELONGS_TO_ORDER);
    before = getConfirmedCarts();
    outcome = await updateBasket({ changes: sent, carts: before });
  }
  if (outcome === 'signed out') return;

  if (asksForAddressChange(outcome)) {
    drop(sent);
    followChangedAddress();
    return;
  }
  // The changes stay open, and are looked for before they are sent again.
  if (outcome.state === 'unknown' && !outcome.isMissing) return updates.sendSoon(RETRY_MS);
  if (outcome.state !== 'done') return refuse(sent, errorOf(outcome)?.status);
  if (outcome.result.carts) takeAnswer(outcome.result);
  close(sent);
  if (wasOrdered) showFailureToast(CART_BELONGS_TO_ORDER);
  explainTwoDeliveries();
  priceAnew(before, sent);
}

const isReplaced = (former?: DeliveryCart, id?: string) => !!former?.id && former.id !== id;

type Outcome = Awaited<ReturnType<typeof updateBasket>>;

const errorOf = (outcome: Outcome) => (outcome !== 'signed out' && 'error' in outcome ? outcome.error : undefined);

const isMissing = (outcome: Outcome) => outcome !== 'signed out' && outcome.state === 'unknown' && outcome.isMissing;

function takeAnswer(response: CartsResponse) {
  const { newSixtyMinCart, newOneDayCart, canBeMerged, allowCheckout, deliveryDelayed, warning } =
    handleResult(response);
  takeCarts([newSixtyMinCart, newOneDayCart], {
    cartsCanBeMerged: canBeMerged,
    checkoutStatus: { allowCheckout, deliveryDelayed, warning },
    previousCart: { previousSixtyMinCart: newSixtyMinCart, previousOneDayCart: newOneDayCart },
  });
  if (!cartHasItems(newSixtyMinCart) && !cartHasItems(newOneDayCart)) trackCartCleared();
}

/** What the customer has changed meanwhile stays open. */
function close(sent: OpenChange[]) {
  const openChanges = deliveryState().cart.openChanges.filter((change) => !sent.includes(change));
  deliveryActions().cart.batchUpdateCart({ openChanges });
}

/** Also those that were counted anew for the next cart. */
function closeLines(sent: OpenChange[]) {
  const wasSent = ({ line }: OpenChange) => sent.some((change) => isSameLine(change.line, line));
  const openChanges = deliveryState().cart.openChanges.filter((change) => !wasSent(change));
  deliveryActions().cart.batchUpdateCart({ openChanges });
}

const refused = new WeakSet<OpenChange>();

export const wasRefused = (change: OpenChange) => refused.has(change);

/** The basket shows at once what the server holds. */
function drop(changes: OpenChange[]) {
  for (const change of changes) refused.add(change);
  close(changes);
}

function refuse(changes: OpenChange[], status?: number) {
  drop(changes);
  if (status === OUT_OF_STOCK && changes.every(({ isDispensed }) => isDispensed)) showToast(ProductLimitReachedToasty);
  else showFailureToast(status);
  refreshCarts();
}

function showFailureToast(status?: number) {
  if (status === OUT_OF_STOCK) showErrorToast('The item is currently out of stock and cannot be added to your basket.');
  else if (status === CART_BELONGS_TO_ORDER) showErrorToast('This cart is related to an order and cannot be updated.');
  else showUpdateFailedToast();
}

/** The promotions decide whether a free delivery is won. While a newer change is open they are left to its update. */
async function priceAnew(before: DeliveryCart[], sent: OpenChange[]) {
  const isSettled = () => deliveryState().cart.openChanges.length === 0;
  if (!isSettled() || !(await refreshPromotions()) || !isSettled()) return;
  const line = sent.at(-1)?.line;
  const cart = getConfirmedCarts().find(({ serviceOptionId }) => serviceOptionId === line?.serviceOptionId);
  if (!line || !cart) return;
  const totalIn = (carts: DeliveryCart[]) => calculateTotalForCart(carts, cart.serviceOptionId);
  const previousCartTotal = totalIn(before);
  const isIncrease = totalIn([cart]) > previousCartTotal;
  showFreeDeliveryThresholdToasty({ previousCartTotal, isIncrease, isLineItemRemoved: line.quantity === 0 }, cart);
}

const asksForAddressChange = (outcome: Exclude<Outcome, 'signed out'>) =>
  (outcome.state === 'done' ? outcome.result : errorOf(outcome)?.response?.data)?.requiresAddressChangeFlow &&
  isUserFeatureFlagEnabled(FeatureFlagKey.EnableAddressSynchronization);

/** The server has not applied the changes. Others may go on while the customer reads of the new address. */
async function followChangedAddress() {
  try {
    const { AddressSynchronization } = await import('../addresses/AddressSynchronization');
    await AddressSynchronization.synchronizeCustomerAddress();
  } catch (error) {
    captureException(error);
  }
  if (!getIsAuthenticated()) return;
  showUpdateFailedToast();
  refreshCarts();
}
