import { render, screen } from '@testing-library/react-native';
import { signOut } from 'kad-engine';
import { inStore } from 'kad-engine/testing';
import { View } from 'react-native';
import { AddToBasketJourney } from '../../analytics/constants';
import { serviceOptionId } from '../../serviceOptions';
import { FeatureFlagKey } from '../../session/flags';
import { shouldShowOldPrice } from '../../shop/catalogue/bonusBuy';
import { loadProductPage } from '../../shop/catalogue/filters/loadProductPage';
import { checkProductAvailability, type Product } from '../../shop/catalogue/product';
import { deliveryActions, deliveryState } from '../../store';
import { AddressSynchronization } from '../addresses/AddressSynchronization';
import { addProductsToCart, addToQuantities, clearCart, removeLines } from './changeManyLines';
import { changeQuantity, type QuantityChange } from './changeQuantity';
import { refreshCarts, setupCarts } from './confirmedCarts';
import { getKudoSavingsBannerValues } from './freeDelivery';
import { selectLineItem, useLineItemById } from './selectors';
import { MOBILE, openShop, type TestShop } from './testing';

const MILK = 'Mooi Meadow Full Cream Fresh Milk 2 L';
const BREAD = 'Highveld Mill White Bread 700 g';
const FAILED = 'Failed to update your basket.';

let shop: TestShop;
let milk: Product;
let bread: Product;

beforeEach(async () => {
  shop = await openShop();
  [milk, bread] = await Promise.all([shop.product(MILK), shop.product(BREAD)]);
});
afterEach(() => shop.close());

async function startWith(lines: Record<string, number>) {
  await shop.steer('POST', '/local/basket', {
    mobile: MOBILE,
    lines: Object.entries(lines).map(([name, quantity]) => ({ name, quantity })),
  });
  await setupCarts();
  await shop.pass(0);
}

const setQuantity = (product: Product, quantity: number, change?: QuantityChange) =>
  changeQuantity(product, quantity - (selectLineItem(deliveryState(), product.id)?.quantity ?? 0), change);
const fault = (how: object) =>
  shop.steer('POST', '/local/faults', { path: '/carts/(naive-)?update$', times: 1, ...how });
const updates = () => shop.callsTo('/carts/update?');

const renderToast = () => render(<View>{shop.store.getState().ui.toastyNotification.configs[0]?.message}</View>);

async function expectBasket(sixtyMin: object, oneDay: object = {}) {
  await shop.pass(1500);
  expect({ screen: shop.onScreen(), server: await shop.onServer() }).toEqual({
    screen: [sixtyMin, oneDay],
    server: [sixtyMin, oneDay],
  });
  expect(deliveryState().cart.isCartUpdating).toBe(false);
}

test('five quick taps show at once and are one update, also before the carts have ids', async () => {
  for (const quantity of [1, 2, 3, 4, 5]) {
    setQuantity(milk, quantity);
    expect(shop.onScreen()[0]).toEqual({ [MILK]: quantity });
    await shop.pass(200);
  }
  await expectBasket({ [MILK]: 5 });
  expect([updates().length, shop.callsTo('/update-promotions').length]).toEqual([1, 2]);
  expect(deliveryState().cart.sixtyMinCart).toMatchObject({
    id: (await shop.serverCarts())[0]?.id,
    lineItemTotals: { cartTotalAfterDiscounts: 5 * 3499 },
  });
});

test('a change that went with the connection is sent again', async () => {
  await startWith({ [BREAD]: 1 });
  await fault({ drop: true });
  setQuantity(milk, 2);
  await expectBasket({ [MILK]: 2, [BREAD]: 1 });
});

test('a change of one line renders no other', async () => {
  await startWith({ [MILK]: 1, [BREAD]: 1 });
  const rendered = jest.fn();
  function Line({ product }: { product: Product }) {
    rendered(product.name, useLineItemById(selectLineItem(deliveryState(), product.id)?.id ?? '')?.quantity);
    return null;
  }
  await render(<Line product={bread} />, { wrapper: inStore(shop.store) });
  setQuantity(milk, 0);
  await expectBasket({ [BREAD]: 1 });
  expect(rendered.mock.calls).toEqual([[BREAD, 1]]);
});

test('an offer on the shelf counts from the first tap on', async () => {
  const productIds = (await shop.steer<{ id: string }[]>('GET', '/local/products')).map(({ id }) => id);
  const { result } = await loadProductPage({ productIds, limit: productIds.length });
  // Cheap ones, so that no saving on the whole basket comes on top. A weight's price has its offer in it.
  const offered = (result?.products ?? []).filter(
    (product) =>
      shouldShowOldPrice(product.bonusBuy) &&
      checkProductAvailability(product) &&
      !product.variableWeightOptions?.length &&
      product.price < 40,
  );
  expect(new Set(offered.map(({ bonusBuy }) => bonusBuy?.discountType?.code)).size).toBe(3);

  await startWith({});
  for (const product of offered.slice(0, 12)) {
    setQuantity(product, 1);
    setQuantity(product, 2);
  }
  const { cartTotal } = deliveryState().cart;
  await shop.pass(1500);
  expect([deliveryState().cart.isCartUpdating, deliveryState().cart.cartTotal]).toEqual([false, cartTotal]);
});

describe('the twenty-first litre', () => {
  beforeEach(() => startWith({ [MILK]: 20 }));

  test('moves to the one-day cart, with a toast that names the delivery', async () => {
    shop.store.getActions().auth.updateUserProfile({ featureFlags: { [FeatureFlagKey.EnableSlotDisplayV2]: true } });
    setQuantity(milk, 21);
    await renderToast();
    expect(screen.getByText(/^Max quantity reached\. Added to \w+ 9-10am delivery\./)).toBeTruthy();
    await expectBasket({}, { [MILK]: 21 });
  });

  test.each([
    ['before', 100],
    ['after', 1000],
  ])('is gone from both carts when it is removed %s the move is sent', async (_when, pause) => {
    setQuantity(milk, 21);
    await shop.pass(pause);
    setQuantity(milk, 0);
    await expectBasket({});
  });

  test('can be undone in the Basket, while an earlier tap is sent', async () => {
    setQuantity(bread, 1);
    setQuantity(milk, 21, { isBasket: true });
    await shop.pass(1000);
    const question = deliveryState().app.cartMovementResolutionPopup;
    expect(question?.title).toBe('DELIVERY UPDATED');
    question?.onSecondaryAction();
    await expectBasket({ [MILK]: 20, [BREAD]: 1 });
    expect(updates()).toHaveLength(1);
  });
});

test('a full cart refuses one more item, unless it is a backup', async () => {
  await startWith({ [MILK]: 20, 'Casa Lenzi Macaroni 500 g': 20, 'Casa Lenzi Penne Rigate 500 g': 20 });
  setQuantity(bread, 1);
  expect(shop.toasts).toEqual(['You have reached your 60 item limit.']);
  expect(shop.onScreen()[0]).not.toHaveProperty([BREAD]);
  setQuantity(bread, 1, { addToBasketJourney: AddToBasketJourney.BackupSearch });
  await shop.pass(1000);
  expect((await shop.onServer())[0]).toHaveProperty([BREAD], 1);
});

test.each([
  ['sold out', { status: 498 }, 'The item is currently out of stock and cannot be added to your basket.', 1],
  ['refused', { status: 500 }, FAILED, 1],
  ['for a cart that has been ordered', { status: 499 }, 'This cart is related to an order and cannot be updated.', 2],
  [
    'for an ordered cart twice',
    { status: 499, times: 9 },
    'This cart is related to an order and cannot be updated.',
    1,
  ],
])('a change that is %s is told, and the screen shows what the server holds', async (_what, how, toast, quantity) => {
  await startWith({ [MILK]: 1 });
  await fault(how);
  setQuantity(milk, 2);
  await expectBasket({ [MILK]: quantity });
  expect(shop.toasts).toEqual([toast]);
  expect(updates().length).toBeLessThanOrEqual(2);
});

test('medicine that the service refuses is at its limit, not out of stock', async () => {
  await startWith({ [MILK]: 1 });
  await fault({ status: 498 });
  setQuantity({ ...milk, displayCategories: ['Dispensary'] }, 2);
  await expectBasket({ [MILK]: 1 });
  expect(shop.toasts).toEqual(['Max quantity reached']);
});

test('a change that is carried out, but not answered, is neither called a failure nor made twice', async () => {
  await startWith({ [MILK]: 1 });
  await fault({ loseAnswer: true });
  setQuantity(milk, 2);
  await expectBasket({ [MILK]: 2 });
  expect([updates().length, shop.toasts]).toEqual([1, []]);
});

test('through an outage a change stays open, and is made once after it', async () => {
  await startWith({ [MILK]: 1 });
  await fault({ path: '/carts/', status: 500, times: 99 });
  setQuantity(milk, 2);
  const added = addProductsToCart([{ product: bread, quantity: 1 }]);
  await shop.pass(1000);
  expect([await added, shop.onScreen()[0], shop.toasts]).toEqual([
    undefined,
    { [MILK]: 2, [BREAD]: 1 },
    [expect.stringContaining('will be updated as soon as possible')],
  ]);

  await shop.steer('DELETE', '/local/faults');
  await shop.pass(5000);
  await expectBasket({ [MILK]: 2, [BREAD]: 1 });
  expect(shop.toasts).toHaveLength(1);
});

test('products added again before the first answer is known are added once, and after it once more', async () => {
  await startWith({ [MILK]: 1 });
  const addsBoth = async () => {
    const lines = await addToQuantities([milk, bread].map((product) => ({ product, quantity: 1 })));
    const added = addProductsToCart(lines ?? []);
    await shop.pass(1000);
    return added;
  };
  await fault({ loseAnswer: true });
  await fault({ path: '/carts/user', status: 500 });
  expect(await addsBoth()).toBeUndefined();
  expect(await addsBoth()).toBeDefined();
  await expectBasket({ [MILK]: 2, [BREAD]: 1 });
  await addsBoth();
  await expectBasket({ [MILK]: 3, [BREAD]: 2 });
});

test('a delivery that could not be removed comes back; a second try removes it and the tap before it', async () => {
  await startWith({ [MILK]: 1 });
  await fault({ status: 500 });
  clearCart(serviceOptionId.SixtyMinute);
  expect(shop.onScreen()[0]).toEqual({});
  await expectBasket({ [MILK]: 1 });
  expect(shop.toasts).toEqual([FAILED]);

  setQuantity(bread, 1);
  clearCart(serviceOptionId.SixtyMinute);
  await expectBasket({});
});

test('a group of lines is removed in one update', async () => {
  await startWith({ [MILK]: 1, [BREAD]: 1 });
  removeLines(deliveryState().cart.cartLineItems);
  await expectBasket({});
  expect([updates().length, shop.toasts]).toEqual([1, ['Product removed from basket.']]);
});

test('a change for an address that was left elsewhere is told once the addresses agree again', async () => {
  const flags = { [FeatureFlagKey.EnableAddressSynchronization]: true };
  await shop.steer('POST', '/local/flags', { mobile: MOBILE, flags });
  shop.store.getActions().auth.updateUserProfile({ featureFlags: flags });
  await startWith({ [MILK]: 1 });
  const { deliveryAddress } = deliveryState().deliveryAddress;
  deliveryActions().deliveryAddress.updateDeliveryAddress(
    deliveryAddress && { ...deliveryAddress, identifier: 'former' },
  );
  const synchronize = jest.spyOn(AddressSynchronization, 'synchronizeCustomerAddress');
  synchronize.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 2000)));

  const added = addProductsToCart([{ product: bread, quantity: 1 }]);
  await shop.pass(1000);
  expect([await added, shop.toasts]).toEqual([undefined, []]);
  await expectBasket({ [MILK]: 1 });
  expect(shop.toasts).toEqual([FAILED]);
});

test('a member hears once that the free delivery is won', async () => {
  const kudoSavingsPlus = { subscriptions: [{ subscriptionStatus: 'non_renewing' }] };
  shop.store.getActions().auth.updateUserProfile({ kudoSavingsPlus });
  await Promise.all([startWith({ [BREAD]: 17 }), getKudoSavingsBannerValues()]);
  for (const quantity of [18, 19, 20]) {
    setQuantity(bread, quantity);
    await shop.pass(600);
    const { configs } = shop.store.getState().ui.toastyNotification;
    expect(configs).toHaveLength(quantity < 19 ? 0 : 1);
  }
  await renderToast();
  expect(screen.getByText(/Free delivery achieved!/)).toBeTruthy();
});

test('no change that waits at a sign-out reaches the next customer', async () => {
  const running = shop.holdNext('/carts/update?');
  setQuantity(milk, 1);
  await shop.pass(600);
  await running;
  const queued = addProductsToCart([{ product: bread, quantity: 1 }]);
  setQuantity(milk, 2);

  signOut();
  await shop.signIn('+27820000008');
  await shop.pass(2000);
  expect(await queued).toBeUndefined();
  expect(updates()).toHaveLength(1);
  expect([shop.onScreen(), shop.toasts]).toEqual([[{}, {}], []]);
});

test('version 4 takes the same road, and brings brand groups', async () => {
  shop.store.getActions().auth.updateUserProfile({ featureFlags: { [FeatureFlagKey.EnableV4Cart]: true } });
  await startWith({ [BREAD]: 1 });
  setQuantity(milk, 1);
  await expectBasket({ [BREAD]: 1, [MILK]: 1 });
  expect(shop.callsTo('/carts/')).toEqual(shop.callsTo('/v4/carts/'));
  expect(deliveryState().cart.sixtyMinCart.customerBrandGroups).toMatchObject([{ itemCount: 2 }]);
});

test('a cart that the server no longer has is empty, also when the first load had failed', async () => {
  await startWith({ [MILK]: 3 });
  deliveryActions().cart.batchUpdateCart({ haveCartsLoaded: false });
  await shop.steer('POST', '/local/faults', { path: '/carts/user', body: { carts: [] } });
  refreshCarts();
  await shop.pass(0);
  expect([shop.onScreen(), deliveryState().cart.haveCartsLoaded]).toEqual([[{}, {}], true]);
});

test('a first load that fails is repeated', async () => {
  await shop.steer('POST', '/local/faults', { path: '/carts/user', status: 500, times: 1 });
  await startWith({ [MILK]: 3 });
  expect(shop.onScreen()).toEqual([{}, {}]);
  await shop.pass(3000);
  expect(shop.onScreen()).toEqual([{ [MILK]: 3 }, {}]);
});

test('two deliveries that were there before are no news, also after a failed first load', async () => {
  await shop.steer('POST', '/local/faults', { path: '/carts/user', status: 500, times: 1 });
  await startWith({ [MILK]: 1, 'Homely LED Television 43 Inch': 1 });
  setQuantity(milk, 1);
  await expectBasket({ [MILK]: 2 }, { 'Homely LED Television 43 Inch': 1 });
  expect(deliveryState().multiCart.hasCreatedMultipleCartsBefore).toBe(true);
});

test('after a failed first load, an add counts from what the server holds', async () => {
  await shop.steer('POST', '/local/faults', { path: '/carts/user', status: 500, times: 3 });
  await startWith({ [MILK]: 3 });
  setQuantity(milk, 1);
  await shop.pass(600);
  expect([shop.onScreen(), await shop.onServer(), shop.toasts]).toEqual([[{}, {}], [{ [MILK]: 3 }, {}], [FAILED]]);
  setQuantity(milk, 1);
  await expectBasket({ [MILK]: 4 });
});
