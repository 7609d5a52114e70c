/*
 * Checks when `useBasketRefresh` reports `hasTried`, which is what the checkout waits for. Each
 * test opens a test shop, slows one request down, renders the hook as focused and moves the time
 * on in steps. The steps fall on either side of a delay, so they show what ended the wait. Every
 * test closes its shop and restores the spied functions at its end, so that no delay reaches the
 * next one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { handleApiSuccess } from 'kad-engine';
import { inStore } from 'kad-engine/testing';
import { cartApi } from '../../customer/cart/api';
import { loadCarts, refreshCarts } from '../../customer/cart/confirmedCarts';
import { MOBILE, openShop } from '../../customer/cart/testing';
import { useBasketRefresh } from './useBasketRefresh';

test.each([
  ['that have not come yet are not told as lost', false],
  ['that the app holds already keep nobody from the checkout', true],
])('carts that are slow to come and %s', async (_what, areKnown) => {
  const shop = await openShop();
  if (areKnown) await refreshCarts();
  const answer = handleApiSuccess({ carts: [] });
  // The answer comes after 13 seconds; `setTimeout` hands its third argument to `resolve`.
  jest.spyOn(cartApi, 'fetchCarts').mockReturnValue(new Promise((resolve) => setTimeout(resolve, 13_000, answer)));
  const { result } = await renderHook(() => useBasketRefresh(true), { wrapper: inStore(shop.store) });
  const hasTriedAfter = async (ms: number) => {
    await act(() => shop.pass(ms));
    return result.current.hasTried;
  };
  // The checks fall at 11 and 14 seconds, around the answer at 13. Held carts end the wait before
  // the first check, while unknown carts end it only with the answer.
  expect([await hasTriedAfter(11_000), await hasTriedAfter(3000)]).toEqual([areKnown, true]);
  await act(() => shop.close());
  jest.restoreAllMocks();
});

const HAKE = 'Blue Heron Hake Fillets 600 g';

function delayDiscounts(ms: number) {
  // Taken before the spy replaces it, since the mock would otherwise call itself.
  const { getCartWithPromotions } = cartApi;
  jest.spyOn(cartApi, 'getCartWithPromotions').mockImplementation(async (...request) => {
    await new Promise((resolve) => setTimeout(resolve, ms));
    return getCartWithPromotions(...request);
  });
}

test.each([
  ['hold nothing new do not', true],
  ['tell of a sold-out product', false],
])('carts that %s keep the checkout waiting for their discounts', async (_what, inStock) => {
  const shop = await openShop();
  await shop.steer('POST', '/local/basket', { mobile: MOBILE, lines: [{ name: HAKE, quantity: 2 }] });
  await refreshCarts();
  await shop.steer('POST', '/local/product', { name: HAKE, inStock });
  delayDiscounts(3000);
  const { result } = await renderHook(() => useBasketRefresh(true), { wrapper: inStore(shop.store) });
  await act(() => shop.pass(1000));
  // After one second the discounts are still two seconds away, so only carts without news are
  // through.
  expect(result.current.hasTried).toBe(inStock);
  await act(() => shop.pass(3000));
  expect(result.current.hasTried).toBe(true);
  await act(() => shop.close());
  jest.restoreAllMocks();
});

test('carts without their discounts keep the checkout waiting for no longer than the loader stays', async () => {
  const shop = await openShop();
  await shop.steer('POST', '/local/basket', { mobile: MOBILE, lines: [{ name: HAKE, quantity: 2 }] });
  await loadCarts();
  delayDiscounts(8000);
  const { result } = await renderHook(() => useBasketRefresh(true), { wrapper: inStore(shop.store) });
  // The checks at 4 and 6 seconds both come before the discounts at 8, so it is the time limit
  // that ends this wait.
  await act(() => shop.pass(4000));
  expect(result.current.hasTried).toBe(false);
  await act(() => shop.pass(2000));
  expect(result.current.hasTried).toBe(true);
  await act(() => shop.close());
  jest.restoreAllMocks();
});
