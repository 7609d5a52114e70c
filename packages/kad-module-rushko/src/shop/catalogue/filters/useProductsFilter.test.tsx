import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ProductsFilterRequest } from 'kad-contracts/catalogue';
import { inStore, playServices, signInAs, slowService } from 'kad-engine/testing';
import { orderCartStoreState } from '../../../customer/orders/amendment/slice';
import { createDeliveryStore } from '../../../testing';
import { anItem } from '../testProducts';
import { useProductsFilter } from './useProductsFilter';

const page = (ids: string[], totalCount = ids.length) => ({
  data: { products: ids.map((id) => anItem({ id })), totalCount },
});

async function openList() {
  const store = createDeliveryStore({ orderCartStoreState });
  signInAs('naledi');
  const { service, answer } = slowService();
  const { callsTo } = playServices({ '/products/': service });
  const { result } = await renderHook(() => useProductsFilter(), { wrapper: inStore(store) });
  const requests = () => callsTo<ProductsFilterRequest>('/products/').map(({ data }) => data.filter);

  /** Starts a request, and gives the function that answers it. */
  async function start(send: (list: typeof result.current) => Promise<unknown>) {
    const index = requests().length;
    let done: Promise<unknown>;
    await act(async () => {
      done = send(result.current);
    });
    await waitFor(() => expect(requests()).toHaveLength(index + 1));
    return (reply: Parameters<typeof answer>[1]) =>
      act(async () => {
        answer(index, reply);
        await done;
      });
  }
  return { store, result, requests, start, ids: () => result.current.products.map(({ id }) => id) };
}

test('a late answer does not replace a newer one', async () => {
  const { start, ids } = await openList();
  const answerMilk = await start((list) => list.handleGetProductsFilter({ searchTerm: 'milk' }));
  const answerTea = await start((list) => list.handleGetProductsFilter({ searchTerm: 'tea' }));
  await answerTea(page(['tea']));
  await answerMilk(page(['milk']));
  expect(ids()).toEqual(['tea']);
});

test('a page that timed out is an error, and is asked for again', async () => {
  const { start, ids, result, requests } = await openList();
  await (await start((list) => list.handleGetProductsFilter({ searchTerm: 'milk' })))(page(['a']));
  await (await start((list) => list.loadNextPage()))('late');
  expect(result.current.error).toBeTruthy();
  await (await start((list) => list.loadNextPage()))(page(['b']));
  expect(requests().map(({ paginationOptions }) => paginationOptions.page)).toEqual([0, 1, 1]);
  expect(ids()).toEqual(['a', 'b']);
});

test('after a failed sort the customer is told, and the list goes on in its former order', async () => {
  const { start, result, requests, store } = await openList();
  await (await start((list) => list.handleGetProductsFilter({ searchTerm: 'milk' })))(page(['a']));
  await (await start((list) => list.handleSort({ selectedOption: 'Name (Z-A)', page: 0 })))({ status: 500 });
  expect(store.getState().ui.modal).toMatchObject({ config: { title: 'Something went wrong' } });
  expect(result.current).toMatchObject({ sortIsActive: false, error: null });

  await (await start((list) => list.loadNextPage()))(page(['b']));
  expect(requests()[2]).toMatchObject({ paginationOptions: { page: 1 } });
  expect(requests()[2]?.sortOptions).toBeUndefined();
});

test('taking a product out of a partly loaded list lowers its total by one', async () => {
  const { start, ids, result } = await openList();
  await (await start((list) => list.handleGetProductsFilter({ productIds: ['a', 'b'] })))(page(['a', 'b'], 120));
  await act(async () => result.current.removeProductsFromList(['b']));
  expect(ids()).toEqual(['b']);
  expect(result.current).toMatchObject({ totalCount: 119, removedProductsCount: 1 });
});
