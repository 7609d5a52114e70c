/*
 * Takes the customer's answer to the picker's question about a sold-out item. The route finds the
 * item that the order waits for, checks that the answer is about that one, and has resumePicking
 * put in the backup or leave the item out. The order then goes on by its own schedule.
 */
import type { Success } from 'kad-contracts/common';
import * as v from 'valibot';
import { productWithId } from '../../catalogue/products';
import { refuse } from '../../core/reply';
import { post } from '../../core/route';
import { integer, text } from '../../core/schemas';
import type { Shop } from '../../core/shop';
import { calledOrder, type StoredOrderItem } from '../orderGroups';
import { ORDERS } from '../paths';
import { type Backup, isOnShelf, waitingItemOf } from './picking';
import { resumePicking, scheduleNextStep } from './progress';

/** The app sends a price and a quantity too; those are the shop's to say. */
const replacement = v.object({
  productId: text,
  selectedWeightRange: v.nullish(v.object({ maximumValue: v.optional(integer()) })),
});

export const backupRoute = post(`${ORDERS}/:id/replace-item-customer-check-response`, {
  body: v.variant('accepted', [
    v.object({ accepted: v.literal(true), original: v.object({ id: text }), replacement }),
    v.object({ accepted: v.literal(false), original: v.object({ id: text }) }),
  ]),
}).answers<Success>(({ body, ...call }) => {
  const context = calledOrder(call);
  const item = waitingItemOf(context.order);
  // Once answered, the item no longer waits, so a repeated answer ends here with a 409.
  if (item?.id !== body.original.id) refuse(409, 'The picker is no longer waiting for this backup');
  // backupFor runs before resumePicking, so a refusal in it leaves the question open for another
  // answer.
  resumePicking(context, item, body.accepted ? backupFor(call.shop, item, body.replacement) : undefined);
  scheduleNextStep(context);
  return { success: true };
});

function backupFor(shop: Shop, item: StoredOrderItem, chosen: v.InferOutput<typeof replacement>): Backup {
  const product = productWithId(chosen.productId) ?? refuse(404, 'Product not found');
  if (!isOnShelf(shop, product, item)) refuse(409, 'The backup is sold out too');
  const grams = chosen.selectedWeightRange?.maximumValue;
  // The range comes from the product's own list; a maximum that is not in it gives no range.
  return { product, weightRange: product.weights?.find(({ maximumValue }) => maximumValue === grams) };
}
