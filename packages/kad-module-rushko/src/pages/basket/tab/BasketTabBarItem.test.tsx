/*
 * Checks what the Basket's tab is called, and what is read aloud, before and after the carts have
 * loaded. Each case fills a fresh store, renders the tab, and only then marks the carts as loaded.
 */
import { act, render, screen } from '@testing-library/react-native';
import { inStore } from 'kad-engine/testing';
import { announce } from 'kad-platform/screen-reader';
import { cartStoreState } from '../../../customer/cart/slice';
import { serviceOptionId } from '../../../serviceOptions';
import { deliveryActions } from '../../../store';
import { createDeliveryStore } from '../../../testing';
import { BasketTabBarItem } from './BasketTabBarItem';

jest.mock('kad-platform/screen-reader', () => ({ isScreenReaderOn: async () => true, announce: jest.fn() }));
afterEach(() => jest.clearAllMocks());

/**
 * A price of 3000 with a factor of 100 is the 30 rand in the expected label.
 */
const milk = { id: 'milk', productId: 'milk', quantity: 1, price: 3000, priceFactor: 100, isStockAvailable: true };
const addition = { line: { ...milk, serviceOptionId: serviceOptionId.SixtyMinute }, isAddition: true };

test.each([
  ['empty', [], 'Basket Empty'],
  ['filled', [addition], 'Basket Total: 30 rand. '],
])('a basket is called %s only once it has loaded', async (_state, openChanges, label) => {
  const wrapper = inStore(createDeliveryStore({ cartStoreState }));
  deliveryActions().cart.batchUpdateCart({ openChanges });
  render(<BasketTabBarItem isFocused={false} onPress={() => {}} />, { wrapper });
  // Lets pending promises settle first, so that an announcement made too early would be caught
  // below.
  await act(async () => {});
  screen.getByLabelText('Basket');
  expect(announce).not.toHaveBeenCalled();

  await act(async () => deliveryActions().cart.batchUpdateCart({ haveCartsLoaded: true }));
  screen.getByLabelText(label);
  expect(announce).toHaveBeenCalledWith(label, { queue: true });
});
