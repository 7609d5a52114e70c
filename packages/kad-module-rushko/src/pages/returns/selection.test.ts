/*
 * Checks how a ticked product becomes a return or a credit request, and how totals and counts
 * treat missing values. The fixtures are plain objects, and the expected kinds are written out
 * literally, so a changed eligibility text fails here.
 */
import type { ReturnableItem } from 'kad-contracts/returns';
import { getSelectedItemsCount, getTotal, getTotalInRands, selectedItemOf } from './selection';

const missing = { id: 'missing', name: 'Item missing' };
const fish: ReturnableItem = { orderItemId: 'fish', quantity: 3, creditRequestReasons: [missing] };
const changedMind = { id: 'mind', reason: 'Changed my mind', pictureRequired: false };
const asReturn = {
  eligibilityType: 'Returnable',
  reasons: [{ id: 'mind', name: 'Changed my mind', pictureRequired: false }],
};
const asCredit = { eligibilityType: 'Request Credit', reasons: [missing] };

// An empty list still counts as having reasons; only a missing one turns the whole group into
// returns, fish included.
test.each([
  ['has reasons for a credit', [missing], asCredit],
  ['has an empty list of them', [], asCredit],
  ['has none', undefined, asReturn],
])('the kind of a product follows from its group, whose other item %s', (_case, creditRequestReasons, kind) => {
  const group = { eligibilityCopy: '', orderItems: [fish, { orderItemId: 'other', creditRequestReasons }] };
  expect(selectedItemOf(fish, group, [changedMind])).toEqual({ ...fish, selectedQuantity: 1, ...kind });
});

test('a missing quantity counts nothing towards the minimum and one unit towards the total', () => {
  // The minimum counts 625 × 2 = 1250 cents. The total adds one unit of 1010, giving 2260 cents or
  // 22.6 rands. The count is 3 + 1 + 1 = 5.
  const items = [{ pricePerItem: 625, selectedQuantity: 2, quantity: 3 }, { pricePerItem: 1010 }, {}];
  expect([getTotal(items), getTotalInRands(items), getSelectedItemsCount(items)]).toEqual([1250, 22.6, 5]);
});
