import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { emptyCart } from '../../../customer/cart/emptyCart';
import { serviceOptionId } from '../../../serviceOptions';
import { evaluateAmendedCarts } from './checks';

const { SixtyMinute, OneDay } = serviceOptionId;
const TERMS = { [SixtyMinute]: { minimumOrderValue: 100 }, [OneDay]: { minimumOrderValue: 150 } };

/** So many items at R50, where five are allowed. */
const cartOf = (option: serviceOptionId, quantity: number): DeliveryCart => ({
  ...emptyCart(option),
  maximumCartSize: 5,
  lineItems: [{ price: 5000, priceFactor: 100, quantity, isStockAvailable: true } as LineItem],
});

test.each([
  [2, 3, undefined],
  [1, 1, { shortfall: { sixtyMinMinimum: 100 } }],
  [6, 2, { shortfall: { oneDayMinimum: 150 } }],
  [6, 3, { overfullCart: expect.objectContaining({ serviceOptionId: SixtyMinute }) }],
])('%i items in 60 minutes and %i the next day', (sixtyMin, oneDay, obstacle) => {
  expect(evaluateAmendedCarts([cartOf(SixtyMinute, sixtyMin), cartOf(OneDay, oneDay)], TERMS)).toEqual(obstacle);
});

test('an emptied delivery cannot be ordered, also where no minimum is known', () => {
  expect(evaluateAmendedCarts([cartOf(OneDay, 0)])).toEqual({ shortfall: { oneDayMinimum: 0 } });
});

test("without the stores' terms, the minimum is that of the cart's slot", () => {
  const cart = { ...cartOf(SixtyMinute, 2), slot: { minimumOrderValue: 150 } } as DeliveryCart;
  expect(evaluateAmendedCarts([cart])).toEqual({ shortfall: { sixtyMinMinimum: 150 } });
});
