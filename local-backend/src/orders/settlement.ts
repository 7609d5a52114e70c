import { sumOf } from '../core/sumOf';
import { defaultCardOf, findCard } from '../payments/cards';
import { type Charge, type ChargeResult, takeMoney } from '../payments/charges';
import { cardPayer, type Payer } from '../payments/methods';
import { moveCredit } from '../payments/wallet';
import type { GroupContext, OrderContext, StoredOrder } from './orderGroups';

const refundDescriptions: Record<keyof StoredOrder['refunds'], string> = {
  deliveryTotalRefund: 'Products not available',
  driverTipRefund: 'Driver tip refund',
  orderAmendmentRefund: 'Order changed',
  deliveryCancelledRefund: 'Delivery cancelled',
  deliveryFailureRefund: 'Delivery failed',
};

export type RefundReason = keyof typeof refundDescriptions;

export const refundEntry = (reason: RefundReason, amount: number, reference: string) =>
  ({ kind: 'previous-orders-credit', amount, description: refundDescriptions[reason], reference }) as const;

/** Whatever an order gives back goes to the wallet. */
export function refund({ shop, customer, group, order }: OrderContext, reason: RefundReason, amount: number) {
  if (amount === 0) return;
  order.refunds[reason] = (order.refunds[reason] ?? 0) + amount;
  moveCredit(shop, customer, refundEntry(reason, amount, group.reference));
}

/** Who pays for what comes later: the order's own method, or the default card where the wallet paid all. */
export function payerOf({ shop, customer, group: { payer } }: GroupContext): Payer | undefined {
  if (payer?.type === 'stitch-capitec-pay') return payer;
  const card = payer ? findCard(shop, customer, payer.identifier) : defaultCardOf(shop, customer);
  return card && cardPayer(card);
}

/** Takes more money for a paid group, without the bank's page. */
export function chargeGroup(context: GroupContext, charge: Charge, payer = payerOf(context)): ChargeResult {
  const result = takeMoney(context.shop, context.customer, payer, charge);
  if (result.ok) context.group.paidByCard += charge.amount;
  return result;
}

/** What a change makes one delivery cost more; below 0, less. */
interface Difference {
  order: StoredOrder;
  difference: number;
}

export const totalDifference = (differences: Difference[]) => sumOf(differences, ({ difference }) => difference);

/** Gives back what a change has saved. Where one delivery became dearer, only the rest comes back. */
export function refundSavings(context: GroupContext, differences: Difference[]) {
  let left = -totalDifference(differences);
  for (const { order, difference } of differences) {
    const share = Math.max(0, Math.min(left, -difference));
    refund({ ...context, order }, 'orderAmendmentRefund', share);
    left -= share;
  }
}
