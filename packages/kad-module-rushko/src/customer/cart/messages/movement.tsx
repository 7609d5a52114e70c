import type { LineItem } from 'kad-contracts/orders';
import { lazyView, whenSigningOut } from 'kad-engine';
import type { ReactNode } from 'react';
import { serviceOptionId } from '../../../serviceOptions';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import type { Product } from '../../../shop/catalogue/product';
import { getFirstDeliverySlot } from '../../../shop/slots/firstSlots';
import { formatDeliveryPillDate } from '../../../shop/slots/slotText';
import { deliveryActions, deliveryState } from '../../../store';
import { cartHasItems, getCartByServiceOption } from '../rules/carts';
import { ChangedCartToastyMessage, showBasketToast } from './toasts';

// What the customer is told when a change of quantity moves a line to the other delivery.

const Body = lazyView(async () => (await import('./DeliveryUpdatedBody')).DeliveryUpdatedBody);

const { SixtyMinute, OneDay } = serviceOptionId;

type Line = LineItem | null | undefined;
type MovedLines = [previousLineItem: Line, newSixtyMinCartLineItem: Line, newOneDayCartLineItem: Line];

const movements = {
  toNewOneDayCart: {
    to: OneDay,
    question: (sixtyMin: string, oneDay: string) =>
      `By increasing the quantity of this product, your *${sixtyMin}* product limit has been exceeded. We have moved these items to an additional *${oneDay}*.`,
    toast: 'Max quantity reached.',
  },
  toOneDayCart: {
    to: OneDay,
    question: (sixtyMin: string, oneDay: string) =>
      `The item quantity exceeds the limit of our delivery bike. We've moved this product from a *${sixtyMin}* to a *${oneDay}*.`,
    toast: 'Product limit reached.',
  },
  toSixtyMinCart: {
    to: SixtyMinute,
    question: (sixtyMin: string) => `The quantity you have selected is available for *${sixtyMin}*.`,
    toast: 'Product quantity reduced.',
  },
};

function movementOf(...[previous, inSixtyMin, inOneDay]: MovedLines) {
  const hasMovedFromSixtyMinToOneDay = previous?.serviceOptionId === SixtyMinute && !inSixtyMin && !!inOneDay;
  const hasMovedFromSixtyMinToNewOneDay = hasMovedFromSixtyMinToOneDay && !cartHasItems(cartOf(OneDay));
  const hasMovedFromOneDayToNewSixtyMin = previous?.serviceOptionId === OneDay && !inOneDay && !!inSixtyMin;
  if (hasMovedFromSixtyMinToNewOneDay) return movements.toNewOneDayCart;
  if (hasMovedFromOneDayToNewSixtyMin) return movements.toSixtyMinCart;
  return hasMovedFromSixtyMinToOneDay ? movements.toOneDayCart : undefined;
}

function cartOf(option: serviceOptionId) {
  const { sixtyMinCart, oneDayCart } = deliveryState().cart;
  return getCartByServiceOption(option, sixtyMinCart, oneDayCart);
}

const showsSlotsV2 = () => isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2);

const slotOf = (option: serviceOptionId) =>
  cartOf(option).slot ?? deliveryState().catalogue.allFirstAvailableDeliverySlots?.main?.[option];

/** Empty until the slots have come. */
function pillDateOf(option: serviceOptionId) {
  const { firstDeliverySlot } = deliveryState().catalogue;
  return firstDeliverySlot ? formatDeliveryPillDate(getFirstDeliverySlot(option, firstDeliverySlot), option) : '';
}

function getDeliveryLabel(option: serviceOptionId, sixtyMinName = 'Grocery'): string {
  if (!showsSlotsV2()) return `${pillDateOf(option)} ${option === OneDay ? 'Hyper' : sixtyMinName} delivery`.trim();
  const name = slotOf(option)?.displayName;
  return name ? `${name} delivery` : '';
}

export function getCartMovementMessage(previous: Line, inSixtyMin: Line, inOneDay: Line, product?: Product) {
  const movement = movementOf(previous, inSixtyMin, inOneDay);
  if (!movement) return null;
  const message = (
    <Body
      text={movement.question(getDeliveryLabel(SixtyMinute), getDeliveryLabel(OneDay))}
      imageId={product?.imageId}
      serviceOption={movement.to}
      timeslot={pillDateOf(movement.to)}
      showsSlotsV2={showsSlotsV2()}
      slot={slotOf(movement.to)}
    />
  );
  return { title: 'DELIVERY UPDATED', message };
}

export function getToastyMessage(...lines: MovedLines) {
  const movement = movementOf(...lines);
  if (!movement) return null;
  const label = getDeliveryLabel(movement.to, 'grocery');
  const boldText = ` Added to ${label && `${label}.`}${movement.to === OneDay ? ' ' : ''}`;
  return <ChangedCartToastyMessage nonBoldFirstText={movement.toast} boldText={boldText} />;
}

interface Move {
  previousLineItem: Line;
  newSixtyMinCartLineItem?: Line;
  newOneDayCartLineItem?: Line;
  isBasket?: boolean;
  product?: Product;
}

/** Whether the move goes ahead. The Basket asks the customer first; elsewhere a toast announces it. */
export function confirmMove(move: Move): boolean | Promise<boolean> {
  const lines: MovedLines = [move.previousLineItem, move.newSixtyMinCartLineItem, move.newOneDayCartLineItem];
  const question = move.isBasket && getCartMovementMessage(...lines, move.product);
  if (question) return askInBasket(question);
  const message = getToastyMessage(...lines);
  if (message) showBasketToast({ message, toastyTimer: 5000 });
  return !!message;
}

export const handleShowCartMovementToasty = async (move: Move) => confirmMove(move);

function askInBasket(question: { title: string; message: ReactNode }): Promise<boolean> {
  declineOpenQuestion();
  const { updateCartMovementResolutionPopup: setPopup } = deliveryActions().app;
  return new Promise((resolve) => {
    const answering = (goesAhead: boolean) => () => {
      setPopup(null);
      resolve(goesAhead);
    };
    setPopup({ ...question, onPrimaryAction: answering(true), onSecondaryAction: answering(false) });
  });
}

/** A question that is never answered would keep the checkout waiting for its change. */
export function declineOpenQuestion() {
  deliveryState().app.cartMovementResolutionPopup?.onSecondaryAction();
}

whenSigningOut(declineOpenQuestion);
