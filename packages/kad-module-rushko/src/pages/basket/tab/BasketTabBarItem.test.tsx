import { act, render, screen } from '@testing-library/react-native';
import { inStore } from 'kad-engine/testing';
import { announce } from 'kad-platform/screen-reader';
import { cartStoreState } from '../../../customer/cart/slice';
import { deliveryActions } from '../../../store';
import { createDeliveryStore } from '../../../testing';
import { BasketTabBarItem } from './BasketTabBarItem';

jest.mock('kad-platform/screen-reader', () => ({ isScreenReaderOn: async () => true, announce: jest.fn() }));

test('a basket is called empty only once it has loaded', async () => {
  const wrapper = inStore(createDeliveryStore({ cartStoreState }));
  render(<BasketTabBarItem isFocused={false} onPress={() => {}} />, { wrapper });
  await act(async () => {});
  screen.getByLabelText('Basket');
  expect(announce).not.toHaveBeenCalled();

  await act(async () => deliveryActions().cart.batchUpdateCart({ haveCartsLoaded: true }));
  screen.getByLabelText('Basket Empty');
  expect(announce).toHaveBeenCalledWith('Basket Empty', { queue: true });
});
