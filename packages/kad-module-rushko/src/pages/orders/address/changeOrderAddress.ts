/*
 * Takes a placed order to another delivery address by ordering its carts again there. Copies of
 * the carts are priced first, and a changed value is put to the customer before the move goes on.
 * The move is then prepared, a CVV is asked for when the card needs one, and the carts are
 * transferred and ordered inside a payment wait. The same Move object travels through these steps,
 * so what was priced is also what is prepared and transferred.
 */
import type { DeliveryAddress } from 'kad-contracts/customer';
import type { DeliveryCart, OrderGroup } from 'kad-contracts/orders';
import { loadPaidTier, safeNavigate, setTimeoutByKey, withLoader } from 'kad-engine';
import { PAYMENT_FALLBACK_TIMEOUT } from '../../../constants';
import { kudoSavingsPlusStatus } from '../../../customer/cart/freeDelivery';
import { compareOrderGroupToBasket } from '../../../customer/cart/rules/comparison';
import { newAddressCartsInfo } from '../../../customer/cart/rules/payloads';
import { moveOrder } from '../../../customer/orders/checkoutApi';
import { getClientDetails } from '../../../customer/payments/clientDetails';
import { PaymentMethodType, PaymentType } from '../../../customer/payments/constants';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { checkIfCvvIsRequired } from '../../../customer/payments/methods';
import { withPaymentWait } from '../../../customer/payments/paymentWait';
import { buildV2Payment } from '../../../customer/payments/rules/methods';
import { resetToHome } from '../../../navigation/resets';
import { selectUserContactDetails } from '../../../session/selectors';
import { deliveryState } from '../../../store';
import { awaitOrderPayment, handleOrderPaymentFallback } from '../../paying/flow/orderResult';
import { isSecondPaymentFlow } from '../../paying/paymentMethod';
import {
  askAboutValueChange,
  showAddressChangeNoLongerPossibleModal,
  tellMoveFailed,
  tellMoveUnconfirmed,
} from './dialogs';
import { cartIdsOf, type Move, prepareMove, priceMove, transferCarts } from './movedCarts';

const { AddressChange } = PaymentsFallbackTimerKey;

/**
 * Shared by the whole module, so a move of one order also holds back a move of another.
 */
let isMoving = false;

/** The loader stops a second press only from the next frame on. */
async function once(step: () => Promise<void>) {
  // A second call is dropped, not queued, and its promise resolves at once.
  if (isMoving) return;
  isMoving = true;
  // Released in finally, so a step that rejects doesn't block later moves. The rejection still
  // reaches the caller.
  await step().finally(() => {
    isMoving = false;
  });
}

/** Moves a placed order. Its outcome reaches the customer through the loader, dialogs and navigation. */
export const attemptOrderAddressChange = (address: DeliveryAddress, group: OrderGroup) =>
  once(async () => {
    // Both loads run side by side and only the first result is read, but a rejection of either one
    // ends the attempt.
    const [move] = await withLoader(() => Promise.all([priceMove(address, group), loadPaidTier.ifMissing()]));
    if (!move) return tellMoveFailed(group);
    // An undefined move means that a call failed. This string means that coverage was answered and
    // no store serves the address.
    if (move === 'not served') return showAddressChangeNoLongerPossibleModal(group);
    const comparison = compareOrderGroupToBasket({ carts: move.carts, orders: group.orders ?? [] });
    if (!comparison.cartsHaveChanged) await carryOut(move, address);
    else if (comparison.basketTotal === 0) showAddressChangeNoLongerPossibleModal(group);
    else askAboutValueChange(comparison, () => once(() => carryOut(move, address)));
  });

async function carryOut(move: Move, deliveryAddress: DeliveryAddress) {
  const { group } = move;
  // False can mean an order that may no longer move, a failed write or no carts left. The dialog
  // code asks the shop again to choose between its two messages.
  if (!(await withLoader(() => prepareMove(move)))) return tellMoveFailed(group);

  const complete = (cvv: string) => completeAddressChangeWithCvv(deliveryAddress, move, cvv);
  if (await withLoader(() => needsCvv(move))) askForCvv(group, complete);
  else await complete('');
}

async function needsCvv({ group, addressId }: Move): Promise<boolean> {
  // Other payment methods, and cards without a token, skip the check and go on without a CVV. A
  // check that gives no answer also counts as not required.
  const isPaidByCard = group.latestPaymentMethod?.method?.type === PaymentMethodType.EcentricCard;
  if (!isPaidByCard || !group.paymentCardToken) return false;
  return !!(await checkIfCvvIsRequired(addressId, group.paymentCardToken, cartIdsOf(group)))?.isCVVRequired;
}

function askForCvv({ paymentCardToken: cardToken }: OrderGroup, complete: (cvv: string) => Promise<void>) {
  // This only opens the page. The move goes on when that page calls pay.
  safeNavigate('kad-module-rushko-BankCards', {
    previousPageName: 'Address Change',
    paymentType: PaymentType.AddressChange,
    cardSelectionModeIsActive: true,
    retryPayment: true,
    cardToken,
    // The card given by the page is ignored, because the request takes its token from the order
    // group.
    pay: (_card, cvv) => complete(cvv),
  });
}

/** Moves the carts and orders them again, which settles the difference. */
async function completeAddressChangeWithCvv(address: DeliveryAddress, move: Move, cvv: string) {
  const { group } = move;
  // Built twice: with the copies to look for an earlier move, then with the transferred carts to
  // place the order.
  const movedWith = (carts: DeliveryCart[]) => ({
    orderGroupId: group.id,
    addressId: address.identifier ?? '',
    request: movedOrderOf(address, group, carts, cvv),
  });
  const settle = async () => {
    // An earlier press may have moved the order, whose carts can then no longer be moved.
    const earlier = await moveOrder.lookBack(movedWith(move.carts));
    const carts = earlier ? [] : await transferCarts(move);
    // An empty list is a failure only when this press did the transfer. After an earlier move it
    // is empty on purpose.
    if (!earlier && carts.length === 0) return tellMoveFailed(group);
    const outcome = earlier ?? (await moveOrder(movedWith(carts)));
    // Signed out, the customer gets neither a dialog nor a navigation from here.
    if (outcome === 'signed out') return;
    const isMoved = outcome.state === 'done';
    // Three ways out: done says nothing, an unknown outcome that isn't missing gets the toast, and
    // the rest, including an unknown one that is missing, gets the failure dialog.
    if (outcome.state === 'unknown' && !outcome.isMissing) tellMoveUnconfirmed();
    else if (!isMoved) await tellMoveFailed(group);

    // Without the second payment flow the customer goes home whatever the outcome. With it, a
    // moved order is awaited by its group id, and otherwise the fallback is put on a timer.
    if (!isSecondPaymentFlow()) resetToHome();
    else if (isMoved) awaitOrderPayment(AddressChange, group.id);
    // Without the loader, which would cover the question. Either answer stops it.
    else setTimeoutByKey(AddressChange, () => handleOrderPaymentFallback(group.id), PAYMENT_FALLBACK_TIMEOUT);
  };
  await withPaymentWait(AddressChange, settle, { ids: [group.id] });
}

function movedOrderOf(address: DeliveryAddress, group: OrderGroup, carts: DeliveryCart[], cvv: string) {
  const token = group.paymentCardToken ?? '';
  const order = {
    ksPlusMemberStatus: kudoSavingsPlusStatus(),
    cartsInfo: newAddressCartsInfo(carts),
    contactDetails: group.contactDetails ?? selectUserContactDetails(deliveryState()) ?? undefined,
    clientDetails: getClientDetails(),
  };
  // The two flows expect different shapes: one card with its code, or a list of payment methods
  // together with the address id.
  if (!isSecondPaymentFlow()) return { ...order, paymentCard: { cardToken: token, cardSecurityCode: cvv } };
  const type = group.latestPaymentMethod?.method?.type;
  // Without a known payment type no method is handed over, only the CVV.
  const paymentMethods = buildV2Payment(type && { type, options: { token } }, cvv);
  return { ...order, deliveryAddressId: address.identifier, paymentMethods };
}
