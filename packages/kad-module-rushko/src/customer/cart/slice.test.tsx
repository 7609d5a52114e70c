/*
 * Checks that the basket limit, the total and the lines are computed from the confirmed cart with
 * the open changes laid over it, not from the confirmed cart alone.
 */
import type { LineItem } from 'kad-contracts/orders';
import { serviceOptionId } from '../../serviceOptions';
import { deliveryActions, deliveryState } from '../../store';
import { createDeliveryStore } from '../../testing';
import { emptyCart } from './emptyCart';
import { cartStoreState } from './slice';

const line = (quantity: number): LineItem => ({
  id: 'line',
  productId: 'A',
  quantity,
  price: 1000,
  priceFactor: 100,
  isStockAvailable: true,
  serviceOptionId: serviceOptionId.SixtyMinute,
});

// A maximum of 0 means no limit, so it is never reached; 30 items do reach a maximum of 30.
test.each([
  [30, true],
  [31, false],
  [0, false],
])('with an open change to 30 items, a cart for %i is full: %s', (maximumCartSize, isFull) => {
  createDeliveryStore({ cartStoreState });
  const { replaceSixtyMinCart, batchUpdateCart } = deliveryActions().cart;
  replaceSixtyMinCart({ ...emptyCart(serviceOptionId.SixtyMinute), lineItems: [line(29)], maximumCartSize });
  batchUpdateCart({ openChanges: [{ line: line(30) }] });
  // 30 × 1000 cents is 300 rands; the confirmed 29 would give 290.
  expect(deliveryState().cart).toMatchObject({
    sixtyMinCartBasketLimitReached: isFull,
    isCartUpdating: true,
    cartTotal: 300,
    cartLineItems: [{ quantity: 30 }],
  });
});
