import { cartApi } from '../../../customer/cart/api';
import { changeQuantity } from '../../../customer/cart/changeQuantity';
import { setupCarts } from '../../../customer/cart/confirmedCarts';
import { openShop } from '../../../customer/cart/testing';
import { settleCartsBeforeCheckout } from './latestCarts';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['some seconds, when a change was taken', 200, [true, true]],
  ['longer, when it was refused', 498, [false, true]],
])('the checkout waits for carts that hang: %s', async (_what, status, hasGoneOn) => {
  const shop = await openShop();
  await setupCarts();
  if (status !== 200) await shop.steer('POST', '/local/faults', { path: '/carts/(naive-)?update$', status });
  jest.spyOn(cartApi, 'fetchCarts').mockReturnValue(new Promise(() => {}));
  changeQuantity(await shop.product('Mooi Meadow Full Cream Fresh Milk 2 L'), 1);
  const goesOn = jest.fn();
  settleCartsBeforeCheckout().then(goesOn);
  const hasGoneOnAfter = async (ms: number) => {
    await shop.pass(ms);
    return goesOn.mock.calls.length > 0;
  };
  expect([await hasGoneOnAfter(6000), await hasGoneOnAfter(6000)]).toEqual(hasGoneOn);
  await shop.close();
});
