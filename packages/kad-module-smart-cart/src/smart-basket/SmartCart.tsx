import { getCurrentRouteName, lazyView } from 'kad-engine';
import { useEffect, useState } from 'react';
import type { Product } from '../delivery/products';
import { usePreferenceState } from '../preferences/useCustomerPreferences';
import { assistantActions, useAssistant } from '../store';
import { closesByItself } from './deck/deck';
import { useDeck } from './deck/useDeck';
import { closeSmartBasket } from './opening';

const SmartBasketOverlay = lazyView(async () => (await import('./SmartBasketOverlay')).SmartBasketOverlay);

/** A link, a push message or a toast can close the product page too, and lead elsewhere. */
const RETURNS_ON = ['kad-module-rushko-Home', 'kad-module-rushko-ProductDisplayScreen'];

/** The smart basket. It keeps the deck for as long as the customer is signed in, and draws it only when asked. */
export function SmartCart() {
  const showSmartBasket = useAssistant(({ smartCart }) => smartCart.showSmartBasket);
  const { nimbiPreference = false } = usePreferenceState();
  const [isProductPageOpen, setIsProductPageOpen] = useState(false);
  const isOpen = showSmartBasket && nimbiPreference && !isProductPageOpen;
  const { deck, dispatch } = useDeck(isOpen);

  // The overlay stays until its frame has closed.
  const [isDrawn, setIsDrawn] = useState(false);
  if (isOpen && !isDrawn) setIsDrawn(true);
  if (isProductPageOpen && isDrawn) setIsDrawn(false);

  const isOver = isOpen && closesByItself(deck);
  useEffect(() => {
    if (isOver) closeSmartBasket();
  }, [isOver]);

  useEffect(() => () => assistantActions().smartCart.toggleShowSmartBasket(false), []);

  function returnFromProductPage(product: Product) {
    setIsProductPageOpen(false);
    if (!RETURNS_ON.includes(getCurrentRouteName() ?? '')) return;
    dispatch({ type: 'returned from product', productId: product.id });
    assistantActions().smartCart.toggleShowSmartBasket(true);
  }

  if (!isDrawn) return null;
  return (
    <SmartBasketOverlay
      deck={deck}
      dispatch={dispatch}
      isOpen={isOpen}
      onClosed={() => setIsDrawn(false)}
      onProductPageOpen={() => setIsProductPageOpen(true)}
      onProductPageClose={returnFromProductPage}
    />
  );
}
