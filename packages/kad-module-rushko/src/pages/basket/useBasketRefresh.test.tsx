import { act, renderHook } from '@testing-library/react-native';
import { handleApiSuccess } from 'kad-engine';
import { inStore } from 'kad-engine/testing';
import { cartApi } from '../../customer/cart/api';
import { openShop } from '../../customer/cart/testing';
import { useBasketRefresh } from './useBasketRefresh';

test('carts that are slow to come are not told as lost', async () => {
  const shop = await openShop();
  const answer = handleApiSuccess({ carts: [] });
  jest.spyOn(cartApi, 'fetchCarts').mockReturnValue(new Promise((resolve) => setTimeout(resolve, 8000, answer)));
  const { result } = await renderHook(() => useBasketRefresh(true), { wrapper: inStore(shop.store) });
  const hasTriedAfter = async (ms: number) => {
    await act(() => shop.pass(ms));
    return result.current.hasTried;
  };
  expect([await hasTriedAfter(6000), await hasTriedAfter(3000)]).toEqual([false, true]);
  await act(() => shop.close());
});
