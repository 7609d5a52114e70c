/*
 * Checks how long a hanging catalogue keeps the basket loading when the customer comes back to it:
 * past ten seconds the wait ends, unless a line still lacks its record.
 */
import { act, renderHook } from '@testing-library/react-native';
import { inStore } from 'kad-engine/testing';
import { openShop } from './testing';
import { useBasketProducts } from './useBasketProducts';

test.each([
  ['has its record, the checkout waits ten seconds', false, [true, false]],
  ['lacks its record, the checkout waits on', true, [true, true]],
])('while the catalogue hangs and a line %s', async (_what, isAdded, isLoading) => {
  const shop = await openShop();
  const { id } = await shop.product('Mooi Meadow Full Cream Fresh Milk 2 L');
  const added = await shop.product('Homely Camping Chair');
  const useProducts = ({ isFocused = true, ids = [id] }) =>
    useBasketProducts(
      ids.map((id) => ({ id, productId: id, quantity: 1, price: 1000, priceFactor: 100 })),
      isFocused,
    );
  const { result, rerender } = await renderHook(useProducts, { wrapper: inStore(shop.store), initialProps: {} });
  const isLoadingAfter = async (ms: number) => {
    await act(() => shop.pass(ms));
    return result.current.isLoading;
  };
  expect(await isLoadingAfter(100)).toBe(false);

  await rerender({ isFocused: false });
  // Set before the focus returns, so that the refresh caused by it is the call that hangs.
  shop.holdNext('/products/filter');
  await rerender({ ids: isAdded ? [id, added.id] : undefined });
  // The readings come at 9 and 11 seconds, either side of the ten-second limit.
  expect([await isLoadingAfter(9000), await isLoadingAfter(2000)]).toEqual(isLoading);
  await act(() => shop.close());
});
