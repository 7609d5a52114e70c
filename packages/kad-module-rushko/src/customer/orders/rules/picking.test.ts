/*
 * Checks how order items are laid out while a shopper picks them, when a backup is offered, and
 * how a name is joined with its weight. Rows are flattened to text before comparing: a heading
 * stands as itself, and a backup reads "oat milk for milk". That lets one list check sections,
 * order and pairing together.
 */
import type { OrderItem } from 'kad-contracts/orders';
import { awaitsBackup, getProductNameWithWeight, pickingRows } from './picking';

/**
 * With quantity 2 and no counts, an item is in progress until a case adds fields.
 */
const item = (id: string, fields: Partial<OrderItem> = {}) => ({
  id,
  quantity: 2,
  productMinInfo: { name: id },
  ...fields,
});
const backup = item('oat milk', { resolved: 2, replacementInfo: { replacedOrderItemId: 'milk' } });

// In the second case milk has 1 + 1 = 2 settled and moves below eggs, although it comes first in
// the input. In the last case the heading stands without rows.
test.each([
  ['half picked', [item('milk', { resolved: 1 })], ['In Progress', 'milk']],
  [
    'the rest missing',
    [item('milk', { resolved: 1, missing: 1 }), item('eggs')],
    ['In Progress', 'eggs', 'Shopping Done', 'milk'],
  ],
  ['replaced whole', [item('milk', { replaced: 2 }), backup], ['Shopping Done', 'oat milk for milk']],
  [
    'replaced in part',
    [item('milk', { resolved: 1, replaced: 1 }), backup],
    ['Shopping Done', 'milk', 'oat milk for milk'],
  ],
  ['its backup not here yet', [item('milk', { replaced: 2 })], ['Shopping Done', 'milk']],
  ['without its product', [item('milk', { productMinInfo: undefined })], ['In Progress']],
])('an item that is %s', (_case, items, shown) => {
  const rows = pickingRows(items).map((row) =>
    'heading' in row ? row.heading : [row.item.id, ...(row.replacedItem ? [row.replacedItem.id] : [])].join(' for '),
  );
  expect(rows).toEqual(shown);
});

// With 2 of 2 missing the item is already settled, so a pending request no longer leads to an
// offer.
test.each([
  [{}, true],
  [{ missing: 2 }, false],
  [{ replacementInfo: {} }, false],
  [{ pharmacyInfo: { scriptItemReference: 'S1' } }, false],
])('the picker asked, and the item has %j: a backup is offered: %s', (fields, isOffered) => {
  expect(awaitsBackup(item('milk', { pendingReplacementInfo: {}, ...fields }))).toBe(isOffered);
});

test.each([
  ['Wors', [1000, 500], 'Wors 1000g'],
  ['Wors', [0], 'Wors'],
  [undefined, [500], ''],
])('%s in weights of %j reads "%s"', (name, weights, text) => {
  expect(
    getProductNameWithWeight(
      name,
      weights.map((maximumValue) => ({ maximumValue })),
    ),
  ).toBe(text);
});
