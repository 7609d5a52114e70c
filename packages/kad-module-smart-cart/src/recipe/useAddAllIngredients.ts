/*
 * Gives a function that puts all of a recipe's products into the basket, one of each, and reports
 * the addition. It first makes sure the carts are loaded, then leaves out products already held,
 * sends the rest in one call, and updates the carts from the result. The event is tracked only
 * after that.
 */
import { captureException, trackAnalyticsEvent, useSendOnce } from 'kad-engine';
import { AnalyticsEventTypes } from '../constants';
import { useRushkoCart } from '../delivery/bridge';
import { type Product, quantityInBasket } from '../delivery/products';
import { showUpdateFailed } from '../delivery/showUpdateFailed';
import { deliveryState, getNimbiState } from '../delivery/state';
import { getNimbiChatAnalyticsProductPrice, type NimbiAnalyticsProductData, totalsOf } from './addAllEvent';

const ADD_ALL = 'add_all';

export function useAddAllIngredients(products: Product[]) {
  const { addProductsToCart, updateCartsAndGetPromotions, getAndUpdateAllCarts } = useRushkoCart();

  const { send } = useSendOnce(async () => {
    // The basket sets each line to the quantity it is given: what it holds already must stay out of the call.
    if (!deliveryState().cart.haveCartsLoaded) await getAndUpdateAllCarts();
    // Loading may end without carts. What the basket holds is then unknown, so nothing is added.
    if (!deliveryState().cart.haveCartsLoaded) return showUpdateFailed();
    // The state is read anew here, since the carts may have arrived during the wait above.
    const lines = products
      .filter((product) => quantityInBasket(deliveryState().cart.cartLineItems, product) === 0)
      .map((product) => ({
        product,
        quantity: 1,
        addToBasketType: ADD_ALL,
        lineItemServiceOptionId: product.serviceOptionId,
        selectedWeightRange: product.selectedWeightRange ?? product.variableWeightOptions?.[0],
      }));
    // Everything is in the basket already, so there is nothing to send or track.
    if (lines.length === 0) return;

    // Without a result the basket has told the customer itself.
    const result = await addProductsToCart(lines).catch((error) => {
      // The handler returns nothing, so a failed call also ends at the check for a missing result.
      captureException(error);
      showUpdateFailed();
    });
    if (!result) return;
    updateCartsAndGetPromotions(result.newSixtyMinCart, result.newOneDayCart);
    trackAddAllToCartNimbiChatEvent(
      lines.map(({ product, quantity, selectedWeightRange }) => ({
        id: product.id,
        displayName: product.displayName ?? product.name,
        price: getNimbiChatAnalyticsProductPrice(product, selectedWeightRange),
        productQuantityAdded: quantity,
      })),
    );
  });

  return () => send();
}

function trackAddAllToCartNimbiChatEvent(productData: NimbiAnalyticsProductData[]) {
  trackAnalyticsEvent(AnalyticsEventTypes.ADD_ALL_TO_CART_NIMBI_CHAT, {
    uuid: getNimbiState().userId,
    productData,
    add_to_basket_type: ADD_ALL,
    ...totalsOf(productData),
  });
}
