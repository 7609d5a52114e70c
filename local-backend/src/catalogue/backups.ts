/*
 * Stores what a customer wants in place of a product that may have to be replaced, and hands those
 * choices back. They live in the shop's state, first by the customer's `uid` and then by product
 * id. One route writes a choice and the other reads the choices for a list of products; both check
 * the id that the app sends before they touch the state.
 */
import type { BackupChoice, BackupChoicesResponse } from 'kad-contracts/catalogue';
import type { Success } from 'kad-contracts/common';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { post } from '../core/route';
import { integer, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import { entryOf } from '../core/stored';
import { type Customer, seededCustomer } from '../customer/customer';
import { requireOwnId } from '../gateway/credentials';
import { productNamed, productWithId } from './products';

/** By the id of the product that may have to be replaced. */
export type Backups = Partial<Record<string, BackupChoice>>;

/**
 * For reading only: when a customer has no entry, the empty object isn't put into the state, so a
 * choice written to it would be lost.
 */
export const backupsOf = ({ state }: Shop, { uid }: Customer): Backups => state.catalogue.backups[uid] ?? {};

export function seedBackups(shop: Shop) {
  const idOf = (name: string) => productNamed(name).id;
  const replacedBy = (name: string): BackupChoice => ({ dontReplace: false, productId: idOf(name) });
  const backups: Backups = {
    [idOf('Mooi Meadow Full Cream Fresh Milk 2 L')]: replacedBy('Mooi Meadow Low Fat Fresh Milk 2 L'),
    [idOf('Highveld Mill White Bread 700 g')]: replacedBy('Highveld Mill Brown Bread 700 g'),
    [idOf('Kettle & Clove Ground Coffee 250 g')]: { dontReplace: true },
  };
  // Only customer 7 starts out with choices.
  return { [seededCustomer(shop, 7).uid]: backups };
}

const backupChoice = v.object({
  dontReplace: v.boolean(),
  productId: v.nullish(v.string()),
  selectedWeightRange: v.nullish(v.object({ minimumValue: integer(), maximumValue: integer() })),
});

export const backupRoutes = [
  post('/catalogue/api/v1/products/:id/alternatives', {
    query: v.object({ userId: v.optional(v.string()) }),
    body: backupChoice,
  }).answers<Success>(({ shop, customer, params, query, body }) => {
    requireOwnId(customer, query.userId);
    const product = productWithId(params.id) ?? refuse(404, 'Product not found');
    const backups = entryOf(shop.state.catalogue.backups, customer.uid, () => ({}));
    // Replaces the earlier choice as a whole, so `dontReplace` also drops a product and weight
    // range chosen before.
    backups[product.id] = body.dontReplace
      ? { dontReplace: true }
      : {
          dontReplace: false,
          productId: productWithId(body.productId ?? '')?.id ?? refuse(404, 'Backup product not found'),
          selectedWeightRange: body.selectedWeightRange ?? undefined,
        };
    return { success: true };
  }),

  post('/catalogue/api/v1/products/user-alternatives', {
    body: v.object({ customerUserId: v.optional(v.string()), productIds: v.array(text) }),
  }).answers<BackupChoicesResponse>(({ shop, customer, body }) => {
    requireOwnId(customer, body.customerUserId);
    // Goes through the stored choices, not the ids asked for: an id sent twice gives one entry,
    // and one without a choice is left out.
    const chosen = Object.entries(backupsOf(shop, customer)).flatMap(([id, choice]) =>
      choice && body.productIds.includes(id) ? [[id, choice] as const] : [],
    );
    return { alternativeProductIdMap: Object.fromEntries(chosen) };
  }),
];
