import { useNavigation } from '@react-navigation/native';
import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { safeNavigate, useSendOnce, withLoader } from 'kad-engine';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { handleWhatCartIsBeingCheckedOut } from '../../../customer/cart/checkoutEvents';
import { hasActiveKudoSavingsPlus, userQualifiesForKudoPlusFreeDelivery } from '../../../customer/cart/freeDelivery';
import { getBasketSize } from '../../../customer/cart/lineItems';
import { deriveServiceOptionFromCarts, getCartByServiceOption } from '../../../customer/cart/rules/carts';
import type { ProductRecords } from '../../../customer/cart/useBasketProducts';
import type { serviceOptionId } from '../../../serviceOptions';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import type { Product } from '../../../shop/catalogue/product';
import { loadFirstSlots } from '../../../shop/slots/DeliverySlotService';
import { deliveryActions, deliveryState } from '../../../store';
import { type Basket, readBasket, totalAfterDiscountsOf } from '../basket';
import { type CheckoutBlocker, findFirstCheckoutBlocker } from './blockers';
import { settleCartsBeforeCheckout } from './latestCarts';
import { getCheckoutSelection, isSingle, shouldDisableCheckoutButton } from './selection';
import { type CheckoutWarningState, getCheckoutWarningState, getEligibleCheckoutCarts } from './warnings';

export type CheckoutStop = CheckoutBlocker | ({ name: 'warning' } & CheckoutWarningState);

interface Catalogue {
  records: ProductRecords;
  products: Product[];
}

export type CheckoutGate = ReturnType<typeof useCheckoutGate>;

const showsSlotsV2 = () => isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2);

/** What lies between a press on "Checkout" and the review of the backups. `onStop` explains what is in the way. */
export function useCheckoutGate({ records, products }: Catalogue, onStop: (stop: CheckoutStop) => void) {
  const navigation = useNavigation();

  const isDelisted = ({ productId }: LineItem) => records[productId] === null;

  const goToReviewMyBackups = () => safeNavigate('kad-module-rushko-ReviewMyBackups');

  const runCheckoutChecks = (basket: Basket, singleCart?: DeliveryCart) => {
    const { sixtyMinCart, oneDayCart } = basket;
    const option = singleCart?.serviceOptionId;
    // Written first: two of the pop-ups lead on to the checkout themselves.
    deliveryActions().cart.updateCheckoutServiceOption(
      option ?? deriveServiceOptionFromCarts(sixtyMinCart, oneDayCart),
    );
    const blocker = findFirstCheckoutBlocker(basket, { singleCart, missesFreeDelivery, isDelisted });
    if (blocker) {
      onStop(blocker);
      return;
    }
    handleWhatCartIsBeingCheckedOut(AnalyticsEventTypes.REVENUE_INITIATED_CHECKOUT, {
      sixtyMinCart,
      oneDayCart,
      productList: products,
      isSingleCart: !!singleCart,
      checkoutServiceOption: option,
    });
    goToReviewMyBackups();
  };

  const { send: checkOut } = useSendOnce(async (_attempt, option?: serviceOptionId) => {
    if (showsSlotsV2()) await settleCartsBeforeCheckout();
    // The minimums stand in the first slots, and whether a delivery is full.
    else if (!deliveryState().catalogue.firstDeliverySlot) await withLoader(() => loadFirstSlots.ifMissing());
    if (!navigation.isFocused()) return;
    const basket = readBasket(deliveryState(), showsSlotsV2());
    if (!basket.enableSlotDisplayV2 && shouldDisableCheckoutButton(basket)) return;
    const targetCart = option && getCartByServiceOption(option, basket.sixtyMinCart, basket.oneDayCart);
    const singleCart = targetCart ?? (isSingle(basket) ? getCheckoutSelection(basket) : undefined);
    // A change that the server refused may have taken the last line with it.
    if (singleCart && !getBasketSize(singleCart)) return;
    const warning = getCheckoutWarningState(basket, targetCart);
    if (warning) onStop({ name: 'warning', ...warning });
    else runCheckoutChecks(basket, singleCart);
  });

  return {
    /** One delivery, or all that can go. */
    checkOut,
    goToReviewMyBackups,
    /** After a warning, with the carts that the server accepts. */
    checkOutEligibleCarts() {
      const basket = readBasket(deliveryState(), showsSlotsV2());
      const [first, second] = getEligibleCheckoutCarts(basket);
      if (first && navigation.isFocused()) runCheckoutChecks(basket, second ? undefined : first);
    },
  };
}

/** Nobody misses out while the amounts are unknown. */
const missesFreeDelivery = (cart: DeliveryCart) =>
  hasActiveKudoSavingsPlus() &&
  !!deliveryState().app.kudoSavingsPlusBanner &&
  !userQualifiesForKudoPlusFreeDelivery({
    serviceOptionId: cart.serviceOptionId,
    cartTotal: totalAfterDiscountsOf(cart),
  });
