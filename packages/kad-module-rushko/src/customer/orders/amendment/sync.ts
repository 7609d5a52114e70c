import { isRequestCanceled, whenSigningOut } from 'kad-engine';
import { reportFailure } from '../../../api/reportFailure';
import { deliveryActions, deliveryState } from '../../../store';
import { cartApi } from '../../cart/api';
import { showErrorToast } from '../../cart/messages/toasts';
import { linesToSend, type OpenChange } from '../../cart/openChanges';
import { buildCartPayload } from '../../cart/rules/payloads';
import { mapCartResponseToCart } from '../../cart/rules/responses';
import { createVerdict } from '../../cart/verdict';
import { createWriteQueue } from '../../cart/writeQueue';
import { getSingleOrderGroupAndCommitToStore } from '../loading/singleGroup';
import { selectAddressByOrderGroupId } from '../selectors';

const PROMOTIONS_DELAY_MS = 1000;
const RETRY_MS = 5000;

const updates = createWriteQueue(sendOpenChanges);
const findVerdict = createVerdict(async () =>
  (await refreshPromotions()) ? deliveryState().orderCart.confirmedCarts : undefined,
);
let promotionsTimer: ReturnType<typeof setTimeout> | undefined;
/** Counts the updates' answers: one to an earlier read of the carts is out of date. */
let answers = 0;

export const tellUpdateFailed = () => showErrorToast('Something went wrong while updating your cart.');

/** Sends the open changes once the customer has stopped tapping. */
export const scheduleUpdate = () => updates.sendSoon();

/** Sends the open changes now. False when they were refused, which has then been told. */
export const sendChanges = async () => (await updates.sendNow()) ?? false;

export function dropChanges() {
  updates.stop();
  clearTimeout(promotionsTimer);
  deliveryActions().orderCart.updateOpenChanges([]);
}

whenSigningOut(() => clearTimeout(promotionsTimer));

async function sendOpenChanges(): Promise<boolean> {
  const { openChanges: sent, confirmedCarts, storeContexts, orderGroupId } = deliveryState().orderCart;
  if (!sent.length) return true;
  const response = await cartApi.updateCart({
    carts: buildCartPayload(confirmedCarts, linesToSend(sent, confirmedCarts)),
    deliveryAddressId: selectAddressByOrderGroupId(orderGroupId ?? '')(deliveryState())?.identifier ?? '',
    storeContexts,
  });
  reportFailure(response, 'Failed to update the carts of a changed order');
  if (isRequestCanceled(response.error)) return false;

  answers++;
  for (const entry of response.result?.carts ?? [])
    deliveryActions().orderCart.updateCart(mapCartResponseToCart(entry));
  const verdict = await findVerdict(response, sent);
  if (verdict === 'unknown') updates.sendSoon(RETRY_MS);
  else if (close(sent) && verdict === 'refused') tellUpdateFailed();
  // The shop may have let the order go on.
  if (verdict === 'refused' && orderGroupId) getSingleOrderGroupAndCommitToStore(orderGroupId);
  clearTimeout(promotionsTimer);
  promotionsTimer = setTimeout(refreshPromotions, PROMOTIONS_DELAY_MS);
  return verdict === 'made';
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
    const rollingDifference = result.rollingDifference ?? 0;
    updateCartRollingDifference({ cartServiceOption: result.item.serviceOptionId, rollingDifference });
  }
  return responses.every(({ result }) => result?.item);
}
