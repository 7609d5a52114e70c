/*
 * Checks that tapping a list twice in quick succession sends the product once and shows one toast.
 * The list API is mocked and the store is a real one, so the toast is read from its state.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { inStore, signInAs } from 'kad-engine/testing';
import { addProductsToMyList } from '../../../customer/lists/api';
import { myListStoreState } from '../../../customer/lists/slice';
import { aProduct } from '../../../shop/catalogue/testProducts';
import { createDeliveryStore } from '../../../testing';
import { ProductAddToListModal } from './ProductAddToListModal';

// The list has no Products field at all, which covers the case of a list that is still empty.
jest.mock('../../../customer/lists/api', () => ({
  getMyListByUserId: async () => ({ ok: true, result: { success: true, lists: [{ id: 'weekly', Name: 'Weekly' }] } }),
  addProductsToMyList: jest.fn(),
}));
// The sheet reads the insets, and no provider is rendered around it here.
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0, left: 0, right: 0 }),
}));

test('a second tap adds nothing more, also to a list that has no products yet', async () => {
  const store = createDeliveryStore({ myListStoreState });
  signInAs('naledi');
  // Filled in by the promise below, whose executor runs as soon as it is created. The write stays
  // pending until the test calls this, so both taps fall within the same request.
  let answer = () => {};
  const args = { listId: 'weekly', userId: 'naledi', productIds: [aProduct().id] };
  jest.mocked(addProductsToMyList).mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve({ state: 'done', result: {}, args });
    }),
  );
  await render(
    <NavigationContainer>
      <ProductAddToListModal visible product={aProduct()} onModalDismiss={() => {}} />
    </NavigationContainer>,
    { wrapper: inStore(store) },
  );

  const list = await screen.findByText('Weekly');
  // Both presses share one act, so the second can come before the rows are rendered as disabled.
  // The guard against double sending therefore cannot rest on the disabled state alone.
  await act(async () => {
    fireEvent.press(list);
    fireEvent.press(list);
  });
  await act(async () => answer());

  expect(addProductsToMyList).toHaveBeenCalledTimes(1);
  expect(store.getState().ui.toastyNotification.configs).toMatchObject([{ message: 'Products added to Weekly' }]);
});
