import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { inStore, playServices, signInAs, stopClockAt } from 'kad-engine/testing';
import { createRef } from 'react';
import { cartStoreState } from '../../../customer/cart/slice';
import type { Product } from '../../../shop/catalogue/product';
import { aProduct, grams } from '../../../shop/catalogue/testProducts';
import { deliveryState } from '../../../store';
import { createDeliveryStore } from '../../../testing';
import { ActiveProductProvider } from '../../../ui/activeProduct';
import { MemoizedProductCard, type ProductCardHandle } from './ProductCard';

let store: ReturnType<typeof createDeliveryStore>;

beforeEach(() => {
  // With the clock stopped, no change of the basket is sent.
  stopClockAt('2026-03-02T10:00:00+02:00');
  store = createDeliveryStore({ cartStoreState });
  signInAs('naledi');
  playServices({});
});

async function showCards(...products: Product[]) {
  const handles = products.map(() => createRef<ProductCardHandle>());
  const cards = (shown: Product[]) => (
    <NavigationContainer>
      <ActiveProductProvider>
        {shown.map((product, index) => (
          <MemoizedProductCard
            key={`${product.id} ${product.selectedWeightRange?.maximumValue}`}
            ref={handles[index]}
            product={product}
            isInMyShopTab
          />
        ))}
      </ActiveProductProvider>
    </NavigationContainer>
  );
  await render(cards(products), { wrapper: inStore(store) });
  return { handles, show: (...next: Product[]) => screen.rerender(cards(next)) };
}

/** As a screen reader's user does. */
async function slide(actionName: string, index: number) {
  const card = screen.getAllByRole('adjustable')[index];
  if (!card) throw new Error(`No card ${index}`);
  await fireEvent(card, 'accessibilityAction', { nativeEvent: { actionName } });
}

const basket = () =>
  deliveryState().cart.cartLineItems.map(({ productId, selectedWeightRange, quantity }) => [
    selectedWeightRange?.maximumValue ?? productId,
    quantity,
  ]);

test('plus and minus change the weight that the card stands for, and the badge sums all weights', async () => {
  const variableWeightOptions = [grams(450, 500), grams(900, 1000)];
  await showCards(
    ...variableWeightOptions.map((selectedWeightRange) => aProduct({ variableWeightOptions, selectedWeightRange })),
  );
  await slide('increment', 0);
  await slide('increment', 1);
  await slide('increment', 1);
  await slide('increment', 1);
  await slide('decrement', 1);
  expect(basket()).toEqual([
    [500, 1],
    [1000, 2],
  ]);

  await fireEvent.press(screen.getByLabelText('Close', { includeHiddenElements: true }));
  expect(screen.getAllByLabelText(/Quantity: 3/)).toHaveLength(2);
});

test('a product with one variant changes its own line, and minus at nought writes nothing', async () => {
  const large = aProduct({ id: 'large' });
  await showCards(large, aProduct({ id: 'small', displayVariants: [large] }));
  await slide('increment', 0);
  await slide('decrement', 1);
  expect(basket()).toEqual([['large', 1]]);
  await slide('increment', 1);
  expect(basket()).toEqual([
    ['large', 1],
    ['small', 1],
  ]);
});

test("the card takes another store's price for the same product", async () => {
  const { show } = await showCards(aProduct());
  await show(aProduct({ storeId: 'rosebank', price: 21 }));
  expect(screen.getByLabelText(/Price: 21 rand/)).toBeTruthy();
});

test.each<[Partial<Product>, string, string[]]>([
  [{}, 'add', []],
  [{ serviceOptionId: 'digital' }, 'choose', []],
  [{ variableWeightOptions: [grams(450, 500), grams(900, 1000)] }, 'choose', []],
  [{ displayVariants: [aProduct(), aProduct({ id: 'large' })] }, 'choose', []],
  [{ isStockAvailable: false }, 'refused', []],
  [{ productServiceOptions: [] }, 'refused', ['Max quantity reached']],
])('asked about %j the card answers "%s" and adds nothing', async (fields, verdict, toasts) => {
  const { handles } = await showCards(aProduct(fields));
  await act(async () => expect(handles[0]?.current?.canQuickAdd()).toBe(verdict));
  expect(basket()).toEqual([]);
  expect(store.getState().ui.toastyNotification.configs.map(({ message }) => message)).toEqual(toasts);
});

test('a card follows its newest props, although the product is the same', async () => {
  const opened: string[] = [];
  const cardOf = (page: string) => (
    <NavigationContainer>
      <MemoizedProductCard product={aProduct()} onPress={() => opened.push(page)} />
    </NavigationContainer>
  );
  await render(cardOf('former'), { wrapper: inStore(store) });
  await screen.rerender(cardOf('present'));
  await fireEvent.press(screen.getByRole('adjustable'));
  expect(opened).toEqual(['present']);
});
