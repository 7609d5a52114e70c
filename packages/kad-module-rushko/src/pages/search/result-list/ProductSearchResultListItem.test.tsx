import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { inStore, playServices, signInAs, stopClockAt } from 'kad-engine/testing';
import { cartStoreState } from '../../../customer/cart/slice';
import { myListStoreState } from '../../../customer/lists/slice';
import { aProduct } from '../../../shop/catalogue/testProducts';
import { deliveryState } from '../../../store';
import { createDeliveryStore } from '../../../testing';
import { ActiveProductProvider } from '../../../ui/activeProduct';
import { ProductSearchResultListItem, type ResultRowOptions } from './ProductSearchResultListItem';

async function showRows(options?: ResultRowOptions) {
  stopClockAt('2026-03-02T10:00:00+02:00');
  const store = createDeliveryStore({ cartStoreState, myListStoreState });
  signInAs('naledi');
  // The basket's calls get no answer, so its lines stay as the presses made them.
  playServices({ '/': () => new Promise(() => {}) });
  await render(
    <NavigationContainer>
      <ActiveProductProvider>
        {['Milk', 'Tea'].map((name) => (
          <ProductSearchResultListItem key={name} {...options} product={aProduct({ id: name, name })} />
        ))}
      </ActiveProductProvider>
    </NavigationContainer>,
    { wrapper: inStore(store) },
  );
}

const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('one stepper is open at a time, until five seconds after its last plus', async () => {
  await showRows();
  await press('Add, Milk');
  await press('Add, Tea');
  expect(screen.getByLabelText('Quantity 1, change, Milk')).toBeTruthy();

  await wait(3000);
  await press('Add one, Tea');
  await wait(3000);
  await press('Remove one, Tea');
  await wait(2000);
  expect(screen.getByLabelText('Quantity 1, change, Tea')).toBeTruthy();
});

test('while a shopping list is being made, a press puts the product on it or takes it off', async () => {
  await showRows({ isMyListAddProduct: true });
  for (const name of ['Milk', 'Tea', 'Milk']) await fireEvent.press(screen.getByText(name));
  expect(deliveryState().myList.myListItems).toMatchObject([{ id: 'Tea' }]);
  expect(deliveryState().cart.cartLineItems).toEqual([]);
});
