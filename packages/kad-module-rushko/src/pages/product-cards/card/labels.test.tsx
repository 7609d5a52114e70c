/*
 * Pins the exact wording spoken for product cards and for weighed basket lines. The comparisons
 * are of whole strings, so the order of the fragments and the commas between them count too.
 */
import type { Product } from '../../../shop/catalogue/product';
import { aDeal, aProduct, grams } from '../../../shop/catalogue/testProducts';
import { getAccessibilityOrderSummaryItemColumnLabel } from '../../basket/line/lineLabel';
import { getCardLabel } from './cardLabels';

/**
 * The name and price that most rows share, for the default test product.
 */
const MILK = 'Fresh Milk 1L, Price: 19 rand and 99 cents';

// Without a slot the delivery time is dropped along with availability. An unknown deal type adds
// no words. In the last row, 100 a kilogram at the range's upper end of 600 g gives 60 rand.
test.each<[Partial<Product>, number, boolean, string]>([
  [{}, 2, true, `Quantity: 2, ${MILK}, 60-minute delivery`],
  [{}, 0, false, `Product unavailable, ${MILK}`],
  [{ isStockAvailable: false }, 0, true, `Product out of stock, ${MILK}`],
  [{ isOnPromotion: true, serviceOptionId: 'one-day-delivery' }, 0, true, `${MILK}, Save, Hyper delivery`],
  [{ bonusBuy: aDeal('unheard_of') }, 0, true, `${MILK}, 60-minute delivery`],
  [
    { price: 100, variableWeightOptions: [grams(400, 600)] },
    0,
    true,
    'Fresh Milk 1L, Price: 60 rand, 60-minute delivery',
  ],
])('the card of %j, %i in the basket, slot known: %s', (fields, quantity, hasSlot, label) => {
  expect(getCardLabel(aProduct(fields), quantity, hasSlot)).toBe(label);
});

// A message in neither of the known forms is spoken as it stands.
test.each([
  ['Delivery Tomorrow at 10:00 AM', 'Delivery available tomorrow at 10 AM'],
  ['Delivery 9:30 pm', 'Available for delivery from 9:30 PM'],
  ['NO TIMESLOT', 'NO TIMESLOT'],
])('a weighed line that is delayed by "%s"', (message, spoken) => {
  // The price covers the whole line: 100 × 0.6 kg × 3 = 180 rand.
  const line = { id: 'line', isStockAvailable: true, selectedWeightRange: grams(400, 600) };
  const mince = aProduct({ name: 'Mince', price: 100 });
  expect(getAccessibilityOrderSummaryItemColumnLabel(line, [{ lineItemId: 'line', message }], mince, 3)).toBe(
    `Mince 400g - 600g, Quantity: 3, Price: 180 rand, ${spoken}.`,
  );
});
