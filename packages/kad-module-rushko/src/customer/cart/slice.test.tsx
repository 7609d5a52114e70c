import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { serviceOptionId } from '../../serviceOptions';
import { deliveryActions, deliveryState } from '../../store';
import { createDeliveryStore } from '../../testing';
import { emptyCart } from './emptyCart';

const line = (productId: string, quantity = 1, more: Partial<LineItem> = {}): LineItem => ({
  id: `${productId}-line`,
  productId,
  quantity,
  price: 1000,
  priceFactor: 100,
  isStockAvailable: true,
  ...more,
});

const cart = (lineItems: LineItem[], more: Partial<DeliveryCart> = {}): DeliveryCart => ({
  ...emptyCart(serviceOptionId.SixtyMinute),
  id: 'cart',
  lineItems,
  ...more,
});

function storeWith(sixtyMinCart: DeliveryCart) {
  createDeliveryStore();
  deliveryActions().cart.replaceSixtyMinCart(sixtyMinCart);
  return {
    actions: deliveryActions().cart,
    state: () => deliveryState().cart,
    lines: () => deliveryState().cart.sixtyMinCart.lineItems?.map(({ productId, quantity }) => [productId, quantity]),
  };
}

const small = { minimumValue: 200, maximumValue: 250 };
const large = { minimumValue: 500, maximumValue: 750 };

describe("when the server's lines win", () => {
  test.each([
    [
      'known lines keep their place',
      [line('B'), line('C')],
      [line('A'), line('B', 4)],
      [
        ['B', 4],
        ['A', 1],
      ],
    ],
    ['removed lines go', [line('A')], [line('A', 0)], []],
    [
      'weights of one product are lines of their own',
      [line('A', 1, { selectedWeightRange: large })],
      [line('A', 2, { selectedWeightRange: small }), line('A', 3, { selectedWeightRange: large })],
      [
        ['A', 3],
        ['A', 2],
      ],
    ],
  ])('%s', (_what, before, sent, after) => {
    const { actions, lines } = storeWith(cart(before));
    actions.updateSixtyMinCart({ cart: cart(sent), replaceCart: true });
    expect(lines()).toEqual(after);
  });

  test('the totals are those of the lines that stay', () => {
    const { actions, state } = storeWith(cart([], { cartVersion: 3 }));
    const discounted = line('A', 2, { triggeredDiscounts: [{ id: 'deal', discountAmount: 500 }] });
    const sent = cart([discounted, line('B', 0), line('C', 1, { isStockAvailable: false })], {
      cartVersion: undefined,
    });
    actions.updateSixtyMinCart({ cart: sent, replaceCart: true });
    expect(state().sixtyMinCart).toMatchObject({
      cartVersion: 4,
      lineItemTotals: { productTotal: 2000, discountTotal: 500, cartTotalAfterDiscounts: 1500 },
    });
    expect(state().cartTotal).toBe(15);
  });
});

test("an answer to an older change takes nothing from the customer's lines", () => {
  const { actions, state, lines } = storeWith(cart([line('A', 3), line('new')]));
  const triggeredDiscounts = [{ id: 'deal', discountAmount: 200 }];
  actions.updateSixtyMinCart({ cart: cart([line('A', 2, { triggeredDiscounts })]), replaceCart: false });
  expect(lines()).toEqual([
    ['A', 3],
    ['new', 1],
  ]);
  expect(state().sixtyMinCart.lineItems?.[0]?.triggeredDiscounts).toEqual(triggeredDiscounts);
});

test('emptying a cart leaves the other records as they were', () => {
  const original = cart([line('A')]);
  const { actions, lines } = storeWith(original);
  actions.updatePreviousSixtyMinCart(original);
  actions.clearSixtyMinCart();
  expect(lines()).toEqual([]);
  expect(original.lineItems).toHaveLength(1);
});

test('a cart is full at its limit, and one without a limit never', () => {
  const { actions, state } = storeWith(cart([line('A', 29)], { maximumCartSize: 30 }));
  expect(state().sixtyMinCartBasketLimitReached).toBe(false);
  actions.replaceSixtyMinCart(cart([line('A', 30)], { maximumCartSize: 30 }));
  expect(state().sixtyMinCartBasketLimitReached).toBe(true);
  actions.replaceSixtyMinCart(cart([line('A', 30)], { maximumCartSize: 0 }));
  expect(state().sixtyMinCartBasketLimitReached).toBe(false);
});
