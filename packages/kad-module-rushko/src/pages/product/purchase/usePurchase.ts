import { useNavigation } from '@react-navigation/native';
import { type AppNavigation, useSendOnce } from 'kad-engine';
import { AddToBasketJourney, AddToBasketType } from '../../../analytics/constants';
import { useSearchTermTracker } from '../../../analytics/searchTermTracker';
import { findExistingLineItem, getSelectedWeightRange } from '../../../customer/cart/lineItems';
import { useCart } from '../../../customer/cart/useCart';
import { selectOrderLineItems } from '../../../customer/orders/amendment/selectors';
import { showOrderChange } from '../../../customer/orders/amendment/showOrderChange';
import { useOrderAmendment } from '../../../customer/orders/amendment/useOrderAmendment';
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
  const cart = useCart();
  const { searchTerm } = useSearchTermTracker();
  const amendment = useOrderAmendment(orderGroupId ?? '');

  const isAmendOrder = !!orderGroupId;
  const isDigital = product.serviceOptionId === serviceOptionId.Digital;
  const selectedWeightRange = getSelectedWeightRange(product);
  const lineOf = (state: DeliveryState) =>
    findExistingLineItem(
      isAmendOrder ? selectOrderLineItems(state) : state.cart.cartLineItems,
      product.id,
      selectedWeightRange,
    );
  const basketQuantity = useDelivery((state) => lineOf(state)?.quantity ?? 0);
  const mayOverfill = previousJourney === AddToBasketJourney.BackupSearch;
  const picker = usePickedQuantity(product, basketQuantity, { isAmendOrder, mayOverfill });
  const { quantity } = picker;

  function writeLine() {
    const existingLineItem = lineOf(deliveryState());
    const line = {
      product: { ...product, isSponsored: params.trackSponsored ?? false, position: params.product?.position },
      selectedWeightRange,
      quantity,
      macroFilters: params.trackSelectedMacroFilters ? [...(deliveryState().catalogue.serviceOptions ?? [])] : [],
    };
    if (isAmendOrder) {
      amendment.upsertLineItem({
        ...line,
        serviceOption: existingLineItem?.serviceOptionId ?? product.serviceOptionId,
        eventTracking: { journey: AddToBasketJourney.AmendOrderEditProducts, type: AddToBasketType.QuickAdd },
      });
      if (navigation.getState().routes.at(-2)?.name === 'kad-module-rushko-EditProducts') return;
      if (quantity === 0) showOrderChange('Product removed');
      else if (!existingLineItem) showOrderChange('New product added');
      return;
    }
    cart.upsertLineItem({
      ...line,
      existingLineItem,
      isIncrease: quantity > basketQuantity,
      lineItemServiceOptionId: cart.getLineItemServiceOption(product, quantity),
      addToBasketJourney: previousJourney,
      addToBasketType: AddToBasketType.PDPAdd,
      position: params.addToBasketPosition,
      isOrderCart: false,
      inPlaceEdit: false,
      quantityIncreaseChange: quantity - basketQuantity,
      quantityDecreaseChange: quantity - basketQuantity,
      trackingSearchTerm: searchTerm,
    });
  }

  // A second press would close the screen under the page too.
  const { send } = useSendOnce(async () => {
    if (isDigital) {
      navigateDigitalProduct(product);
      return false;
    }
    writeLine();
    if (previousScreen === 'ReviewMyBackups') navigation.pop(2);
    else close();
    return true;
  });

  const isAdjustable = !isDigital && canBeBought(product);
  return {
    ...picker,
    basketQuantity,
    canIncrease: isAdjustable && picker.canIncrease,
    canDecrease: isAdjustable,
    title: getQuantityButtonText(basketQuantity, quantity, { isDigitalServiceOption: isDigital, isAmendOrder }),
    canConfirm: isDigital || (canBeBought(product) && quantity !== basketQuantity),
    confirm: () => send(),
  };
}
