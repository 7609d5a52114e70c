import type { CartsResponse } from 'kad-contracts/orders';
import { defineWrite, whenSigningOut, writeFailureText } from 'kad-engine';
import { reportFailedWrite } from '../../../api/reportFailure';
import { deliveryActions, deliveryState } from '../../../store';
import { cartApi, postCartUpdate } from '../../cart/api';
import { lookForChanges } from '../../cart/lookForChanges';
import { showErrorToast } from '../../cart/messages/toasts';
import { linesToSend, type OpenChange } from '../../cart/openChanges';
import { buildCartPayload } from '../../cart/rules/payloads';
import { mapCartResponseToCart } from '../../cart/rules/responses';
import { createWriteQueue } from '../../cart/writeQueue';
import { getSingleOrderGroupAndCommitToStore } from '../loading/singleGroup';
import { selectAddressByOrderGroupId } from '../selectors';

const PROMOTIONS_DELAY_MS = 1000;
const RETRY_MS = 5000;

const updates = createWriteQueue(sendOpenChanges);
let promotionsTimer: ReturnType<typeof setTimeout> | undefined;
/** Counts the updates that have ended: an answer to an earlier read of the carts is out of date. */
let answers = 0;

export const tellUpdateFailed = () => showErrorToast('Something went wrong while updating your cart.');

/** Sends the open changes once the customer has stopped tapping. */
export const scheduleUpdate = () => updates.sendSoon();

/** Sends the open changes now. False when they were not made, or may not have been, which has then been told. */
export async function sendChanges(): Promise<boolean> {
  const outcome = await updates.sendNow();
  if (outcome === 'unknown') showErrorToast(writeFailureText({ state: 'unknown', isMissing: false }));
  return outcome === 'done';
}

export function dropChanges() {
  updates.stop();
  clearTimeout(promotionsTimer);
  deliveryActions().orderCart.updateOpenChanges([]);
}

whenSigningOut(() => clearTimeout(promotionsTimer));

export const updateOrderCarts = defineWrite({
  subject: (_changes: OpenChange[]) => 'the order that is being changed',
  send(changes) {
    const { confirmedCarts, storeContexts, orderGroupId } = deliveryState().orderCart;
    return postCartUpdate({
      carts: buildCartPayload(confirmedCarts, linesToSend(changes, confirmedCarts)),
      deliveryAddressId: selectAddressByOrderGroupId(orderGroupId ?? '')(deliveryState())?.identifier ?? '',
      storeContexts,
    });
  },
  look: (changes) =>
    lookForChanges(changes, async () => {
      answers++;
      return (await refreshPromotions()) ? deliveryState().orderCart.confirmedCarts : undefined;
    }),
});

async function sendOpenChanges(): Promise<'done' | 'refused' | 'unknown' | undefined> {
  const { openChanges: sent, orderGroupId } = deliveryState().orderCart;
  if (!sent.length) return 'done';
  const outcome = await updateOrderCarts(sent);
  if (outcome === 'signed out') return undefined;
  clearTimeout(promotionsTimer);
  promotionsTimer = setTimeout(refreshPromotions, PROMOTIONS_DELAY_MS);
  if (outcome.state === 'done') {
    takeAnswer(outcome.result);
    close(sent);
    return 'done';
  }

  reportFailedWrite(outcome, 'Failed to update the carts of a changed order');
  // The shop may have let the order go on.
  if (orderGroupId) getSingleOrderGroupAndCommitToStore(orderGroupId);
  if (outcome.state === 'unknown' && !outcome.isMissing) {
    updates.sendSoon(RETRY_MS);
    return 'unknown';
  }
  if (close(sent)) tellUpdateFailed();
  return 'refused';
}

function takeAnswer({ carts = [] }: CartsResponse) {
  answers++;
  for (const entry of carts) deliveryActions().orderCart.updateCart(mapCartResponseToCart(entry));
}

/** What the customer has changed meanwhile stays open. False when all of it had been dropped before. */
function close(sent: OpenChange[]): boolean {
  const { openChanges } = deliveryState().orderCart;
  const others = openChanges.filter((change) => !sent.includes(change));
  deliveryActions().orderCart.updateOpenChanges(others);
  return others.length < openChanges.length;
}

/** Renews each cart, with its deals and what it costs more or less. False unless all are up to date afterwards. */
export async function refreshPromotions(): Promise<boolean> {
  clearTimeout(promotionsTimer);
  const asked = answers;
  const { confirmedCarts, storeContexts } = deliveryState().orderCart;
  const responses = await Promise.all(confirmedCarts.map(({ id }) => cartApi.getCartWithPromotions(id, storeContexts)));
  if (asked !== answers) return false;

  const { updateCart, updateCartRollingDifference } = deliveryActions().orderCart;
  for (const { result } of responses) {
    if (!result?.item) continue;
    updateCart(mapCartResponseToCart(result));
    updateCartRollingDifference({ cartId: result.item.id, rollingDifference: result.rollingDifference ?? 0 });
  }
  return responses.every(({ result }) => result?.item);
}
