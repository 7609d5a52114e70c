import { cartApi } from '../../../customer/cart/api';
import { changeQuantity } from '../../../customer/cart/changeQuantity';
import { setupCarts } from '../../../customer/cart/confirmedCarts';
import { openShop } from '../../../customer/cart/testing';
import { settleCartsBeforeCheckout } from './latestCarts';

test('the checkout waits only some seconds for carts that hang', async () => {
  const shop = await openShop();
  await setupCarts();
  jest.spyOn(cartApi, 'fetchCarts').mockReturnValue(new Promise(() => {}));
  changeQuantity(await shop.product('Mooi Meadow Full Cream Fresh Milk 2 L'), 1);
  const goesOn = jest.fn();
  settleCartsBeforeCheckout().then(goesOn);
  await shop.pass(11_000);
  expect(goesOn).toHaveBeenCalled();
  await shop.close();
});
