/*
 * Turns the picked quantity into a change of the basket or of a placed order. The current line's
 * quantity is read from the store and seeds the picker; confirming writes the difference and then
 * leaves the page. Digital products skip all this and go to their own flow. The returned object
 * holds everything that the purchase controls need.
 */
import { useNavigation } from '@react-navigation/native';
import { type AppNavigation, useSendOnce } from 'kad-engine';
import { AddToBasketJourney, AddToBasketType } from '../../../analytics/constants';
import { useMerchandisingTracker } from '../../../analytics/merchandisingTracker';
import { useSearchTermTracker } from '../../../analytics/searchTermTracker';
import { changeQuantity } from '../../../customer/cart/changeQuantity';
import { findExistingLineItem, getSelectedWeightRange } from '../../../customer/cart/lineItems';
import { changeOrderQuantity } from '../../../customer/orders/amendment/changeOrderQuantity';
import { selectOrderLineItems } from '../../../customer/orders/amendment/selectors';
import { showOrderChange } from '../../../customer/orders/amendment/showOrderChange';
import { serviceOptionId } from '../../../serviceOptions';
import type { Product } from '../../../shop/catalogue/product';
import { type DeliveryState, deliveryState, useDelivery } from '../../../store';
import { navigateDigitalProduct } from '../../digital/navigateDigitalProduct';
import type { ProductDisplayRouteParams } from '../screens';
import { canBeBought, getQuantityButtonText } from './purchaseRules';
import { usePickedQuantity } from './usePickedQuantity';

export type Purchase = ReturnType<typeof usePurchase>;

/** The product page's stepper and button. The button writes the line and closes the page, without waiting. */
export function usePurchase(product: Product, params: ProductDisplayRouteParams, close: () => void) {
  const { orderGroupId, previousJourney, previousScreen } = params;
  const navigation = useNavigation<AppNavigation>();
  const section = useMerchandisingTracker();
  const { searchTerm } = useSearchTermTracker();

  const isAmendOrder = !!orderGroupId;
  const isDigital = product.serviceOptionId === serviceOptionId.Digital;
  const selectedWeightRange = getSelectedWeightRange(product);
  const lineOf = (state: DeliveryState) =>
    findExistingLineItem(
      isAmendOrder ? selectOrderLineItems(state) : state.cart.cartLineItems,
      product.id,
      selectedWeightRange,
    );
  // A missing line counts as 0.
  const basketQuantity = useDelivery((state) => lineOf(state)?.quantity ?? 0);
  // Coming from a backup search, the product may exceed the basket's size.
  const mayOverfill = previousJourney === AddToBasketJourney.BackupSearch;
  const picker = usePickedQuantity(product, basketQuantity, { isAmendOrder, mayOverfill });
  const { quantity } = picker;

  function writeLine() {
    // Has to be read before the write, after which the line would exist.
    const isNew = !lineOf(deliveryState());
    // The writers take a difference: 3 picked with 2 in the basket gives 1, and 0 picked gives -2.
    const by = quantity - basketQuantity;
    // The position comes from the route's product because `product` may be the reloaded record.
    const pageProduct = { ...product, isSponsored: params.trackSponsored ?? false, position: params.product?.position };
    if (!isAmendOrder) {
      changeQuantity(pageProduct, by, {
        ...section,
        selectedWeightRange,
        macroFilters: params.trackSelectedMacroFilters ? [...(deliveryState().catalogue.serviceOptions ?? [])] : [],
        addToBasketJourney: previousJourney,
        addToBasketType: AddToBasketType.PDPAdd,
        position: params.addToBasketPosition,
        trackingSearchTerm: searchTerm,
      });
      return;
    }
    changeOrderQuantity(pageProduct, by, selectedWeightRange);
    // `at(-2)` is the screen under this one. Above the edit screen no message is shown.
    if (navigation.getState().routes.at(-2)?.name === 'kad-module-rushko-EditProducts') return;
    if (quantity === 0) showOrderChange('Product removed');
    else if (isNew) showOrderChange('New product added');
  }

  // A second press would close the screen under the page too.
  const { send } = useSendOnce(async () => {
    // Nothing is written and the page is not closed, and the result is false instead of true.
    if (isDigital) {
      navigateDigitalProduct(product);
      return false;
    }
    writeLine();
    // Takes two screens off the stack, this page and the one below it, instead of calling `close`.
    if (previousScreen === 'ReviewMyBackups') navigation.pop(2);
    else close();
    return true;
  });

  const isAdjustable = !isDigital && canBeBought(product);
  // The spread comes first so that the stricter `canIncrease` replaces the picker's. An empty
  // basket starts at a quantity of 1, so confirming is possible at once, while with 2 in the
  // basket the button waits for a change.
  return {
    ...picker,
    basketQuantity,
    canIncrease: isAdjustable && picker.canIncrease,
    canDecrease: isAdjustable,
    title: getQuantityButtonText(basketQuantity, quantity, { isDigitalServiceOption: isDigital, isAmendOrder }),
    canConfirm: isDigital || (canBeBought(product) && quantity !== basketQuantity),
    // Wrapped so that the button's press event is not passed to `send`.
    confirm: () => send(),
  };
}
