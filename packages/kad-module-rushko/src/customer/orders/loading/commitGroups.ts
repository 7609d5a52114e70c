import type { OrderGroup } from 'kad-contracts/orders';
import { whenSigningOut } from 'kad-engine';
import { deliveryActions, deliveryState } from '../../../store';
import { getConfirmedCarts, refreshCarts } from '../../cart/confirmedCarts';
import { PaymentsFallbackTimerKey } from '../../payments/fallbackTimerKey';
import { isPaymentAwaited } from '../../payments/paymentWait';
import { ordersOf } from '../status';

// Loads of all groups and of single groups overlap, and their answers come in any order. Each load takes a turn when
// it begins, and no answer replaces what a later turn has stored.

let turn = 0;
let turnOfList = 0;
const storedSingly = new Map<string, { turn: number; storedAt: number }>();

export const takeTurn = () => ++turn;

const storedGroups = () => deliveryState().orders.orderGroups ?? [];

export function commitActiveGroups(groups: OrderGroup[], loadTurn: number) {
  if (loadTurn < turnOfList) return;
  turnOfList = loadTurn;
  const newer = storedGroups().filter(({ id }) => (storedSingly.get(id)?.turn ?? 0) > loadTurn);
  const storedMeanwhile = storedGroups().filter(({ id }) => (storedSingly.get(id)?.storedAt ?? 0) > loadTurn);
  deliveryActions().orders.updateOrderGroups([
    ...storedMeanwhile.filter(({ id }) => !groups.some((group) => group.id === id)),
    ...groups.map((group) => newer.find(({ id }) => id === group.id) ?? group),
  ]);
  renewOrderedCarts(groups);
}

/** Gives the group as the store holds it afterwards. */
export function commitGroup(group: OrderGroup, loadTurn: number): OrderGroup {
  const groups = storedGroups();
  const stored = groups.find(({ id }) => id === group.id);
  if (stored && loadTurn < Math.max(turnOfList, storedSingly.get(group.id)?.turn ?? 0)) return stored;
  storedSingly.set(group.id, { turn: loadTurn, storedAt: takeTurn() });
  deliveryActions().orders.updateOrderGroups(
    stored ? groups.map((other) => (other === stored ? group : other)) : [group, ...groups],
  );
  renewOrderedCarts([group]);
  return group;
}

/** What is known of it no longer holds, and it could not be loaded anew. */
export const forgetGroup = (id: string) =>
  deliveryActions().orders.updateOrderGroups(storedGroups().filter((group) => group.id !== id));

/** The basket may have been ordered on another phone. The order that is being placed on this one clears its own. */
function renewOrderedCarts(groups: OrderGroup[]) {
  const orders = ordersOf(groups);
  const isOrdered = getConfirmedCarts().some((cart) => cart.id && orders.some(({ cartId }) => cartId === cart.id));
  if (isOrdered && !isPaymentAwaited(PaymentsFallbackTimerKey.PlaceOrder)) refreshCarts();
}

whenSigningOut(() => storedSingly.clear());
