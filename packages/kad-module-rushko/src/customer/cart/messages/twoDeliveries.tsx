import { ask, lazyView, whenScreenIsFree } from 'kad-engine';
import { deliveryActions, deliveryState } from '../../../store';
import { checkForMultipleCartsCreated } from '../lineItems';

const Body = lazyView(async () => (await import('./MultipleCartsCreatedBody')).MultipleCartsCreatedBody);

let stopWaiting: (() => void) | undefined;

/** Says that the basket has become two deliveries, again after every change until the customer has confirmed it. */
export function explainTwoDeliveries() {
  stopWaiting?.();
  if (!needsExplaining()) return;
  Body.preload();
  stopWaiting = whenScreenIsFree(() => {
    if (!needsExplaining()) return;
    ask({
      title: "You've got two deliveries coming up",
      message: <Body />,
      primary: ['Okay, Got It', () => deliveryActions().multiCart.updateHasCreatedMultipleCartsBefore(true)],
    });
  });
}

function needsExplaining() {
  const { cart, multiCart } = deliveryState();
  return !multiCart.hasCreatedMultipleCartsBefore && checkForMultipleCartsCreated(cart.sixtyMinCart, cart.oneDayCart);
}
