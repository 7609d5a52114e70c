/*
 * Turns the open pop-up's name into its component and wires the buttons. The caller owns which
 * pop-up is open and ends it through `onClose`; nothing is remembered here. The name tells the
 * kinds of `popup` apart, so each case can read the fields that its kind carries. Going on to
 * checkout runs through the gate, while removing a delivery is handled by RemovalQuestion.
 */
import type { DeliveryCart } from 'kad-contracts/orders';
import { clearCart } from '../../../customer/cart/changeManyLines';
import { getNumberOfDeliveries } from '../../../customer/cart/rules/carts';
import { calculateBasketSavings } from '../../../customer/cart/totals';
import { clearCart as reportClearedBasket } from '../../../shop/catalogue/marketing';
import { type Basket, getMinimumOrderValue, isSixtyMin } from '../basket';
import type { CheckoutGate, CheckoutStop } from '../gate/useCheckoutGate';
import { CheckoutWarningPopup } from './CheckoutWarningPopup';
import { CombineAndSaveInformation } from './CombineAndSaveInformation';
import { DeliveryDelayed } from './DeliveryDelayed';
import { DeliveryMaxItemThreshold } from './DeliveryMaxItemThreshold';
import { DeliveryRemovalPopup } from './DeliveryRemovalPopup';
import { MinimumOrderValue } from './MinimumOrderValue';
import {
  BasketSavingsInformation,
  CategorySpendSavingExceeded,
  DailyCapacityReached,
  DeliveryItemsNotAvailable,
  GroceryDeliveryRemoval,
  HyperDeliveryRemoval,
  KudoSavingPlusFreeDelivery,
  ProductsOutOfStock,
} from './notices';

export type OpenPopup =
  CheckoutStop | { name: 'savings' | 'categorySpend' | 'combine' } | { name: 'removal'; cart: DeliveryCart };

interface BasketPopupProps {
  popup: OpenPopup;
  basket: Basket;
  gate: CheckoutGate;
  onCombine: () => void;
  onClose: () => void;
}

/** The one pop-up that the Basket has open. */
export function BasketPopup({ popup, basket, gate, onCombine, onClose }: BasketPopupProps) {
  const { sixtyMinCart, oneDayCart, enableSlotDisplayV2 } = basket;
  // Wraps an action so that the pop-up closes first. In the other order, an action that opens a
  // further pop-up would have it closed again at once.
  const closing = (action: () => void) => () => {
    onClose();
    action();
  };
  // Shared by the pop-ups that merely inform before the review of backups; the warning checks out
  // the eligible carts instead.
  const goOn = closing(gate.goToReviewMyBackups);

  // There is no default, so a name added to OpenPopup needs a case here or nothing is drawn for
  // it.
  switch (popup.name) {
    case 'warning':
      return (
        <CheckoutWarningPopup
          basket={basket}
          state={popup}
          onCheckout={closing(gate.checkOutEligibleCarts)}
          onClose={onClose}
        />
      );
    case 'dailyCapacity':
      return <DailyCapacityReached onClose={onClose} />;
    case 'outOfStock':
      return <ProductsOutOfStock onClose={onClose} />;
    case 'itemsNotAvailable':
      return <DeliveryItemsNotAvailable onClose={onClose} />;
    case 'itemLimit':
      return <DeliveryMaxItemThreshold cart={popup.cart} enableSlotDisplayV2={enableSlotDisplayV2} onClose={onClose} />;
    case 'minimumValue':
      // A minimum is passed only for the delivery that is below it. If just the sixty-minute cart
      // falls short, `oneDayMinimum` is undefined.
      return (
        <MinimumOrderValue
          sixtyMinMinimum={popup.isSixtyMinBelow ? getMinimumOrderValue(basket, sixtyMinCart) : undefined}
          oneDayMinimum={popup.isOneDayBelow ? getMinimumOrderValue(basket, oneDayCart) : undefined}
          sixtyMinCart={sixtyMinCart}
          oneDayCart={oneDayCart}
          enableSlotDisplayV2={enableSlotDisplayV2}
          onClose={onClose}
        />
      );
    case 'delayed':
      // The spread hands over all that the stop carries; the props after it win if a name occurs
      // twice.
      return <DeliveryDelayed {...popup} basket={basket} onCheckout={goOn} onClose={onClose} />;
    case 'plusFreeDelivery':
      return <KudoSavingPlusFreeDelivery onCheckout={goOn} onClose={onClose} />;
    case 'savings':
      return (
        <BasketSavingsInformation basketSavings={calculateBasketSavings(sixtyMinCart, oneDayCart)} onClose={onClose} />
      );
    case 'categorySpend':
      return <CategorySpendSavingExceeded onClose={onClose} />;
    case 'combine':
      // `onCombine` comes from the caller and is wrapped here, so it need not close the pop-up
      // itself.
      return <CombineAndSaveInformation basket={basket} onCombine={closing(onCombine)} onClose={onClose} />;
    case 'removal':
      return <RemovalQuestion basket={basket} cart={popup.cart} onClose={onClose} />;
  }
}

/**
 * Asks before a whole delivery is taken out. Both looks of the question share one `remove`, so
 * they differ in wording and layout but not in effect.
 */
function RemovalQuestion({ basket, cart, onClose }: { basket: Basket; cart: DeliveryCart; onClose: () => void }) {
  const remove = () => {
    // Only clearing the last delivery is reported as a cleared basket: with 2 deliveries one
    // remains and nothing is reported, with 1 it is.
    if (getNumberOfDeliveries(basket) < 2) reportClearedBasket();
    clearCart(cart.serviceOptionId);
    onClose();
  };
  if (!basket.enableSlotDisplayV2) {
    // The choice goes into a capitalised variable because JSX reads a lower-case name as a
    // built-in element.
    const Removal = isSixtyMin(cart) ? GroceryDeliveryRemoval : HyperDeliveryRemoval;
    return <Removal onRemove={remove} onClose={onClose} />;
  }
  // `showPopup` is always on: being mounted is what opens it, and `onClose` has the caller take it
  // away.
  return (
    <DeliveryRemovalPopup
      showPopup
      serviceOption={cart.serviceOptionId}
      deliverySlot={cart.slot}
      onPrimaryButtonClick={remove}
      onSecondaryButtonClick={onClose}
    />
  );
}
