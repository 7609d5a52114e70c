import { AddToBasketType } from '../../../analytics/constants';
import { useMerchandisingTracker } from '../../../analytics/merchandisingTracker';
import { changeQuantity, tellLimit } from '../../../customer/cart/changeQuantity';
import { findExistingLineItem } from '../../../customer/cart/lineItems';
import { getAllQuantities } from '../../../customer/cart/rules/quantities';
import { changeOrderQuantity } from '../../../customer/orders/amendment/changeOrderQuantity';
import { selectOrderLineItems } from '../../../customer/orders/amendment/selectors';
import { serviceOptionId } from '../../../serviceOptions';
import { checkProductAvailability, hasVariants, type Product } from '../../../shop/catalogue/product';
import { hasMultipleWeightOptions } from '../../../shop/catalogue/weights';
import { type DeliveryState, deliveryState, useDelivery } from '../../../store';
import { useActiveCard } from '../../../ui/activeProduct';
import { navigateDigitalProduct } from '../../digital/navigateDigitalProduct';

interface QuickAddOptions {
  /** Plus and minus then change this placed order, not the basket. */
  amendOrderGroupId?: string;
  /** The product's `selectedWeightRange`, if it has one, is the customer's choice. */
  keepsSelectedRange?: boolean;
  /** Where the customer chooses among several weights. */
  openProductPage: () => void;
  /** Without it the product itself is added, whatever variants it has. */
  openVariantChooser?: () => void;
  onBeforeDigitalPurchase?: () => void;
  /** For the analytics of an add. */
  addToBasketJourney?: string;
  componentTypeId?: string;
  componentDisplayName?: string;
  trackingSearchTerm?: string;
  trackSelectedMacroFilters?: boolean;
}

/** Replaces what an add would report. */
export interface AddOrigin {
  basketJourney?: string;
  basketType?: AddToBasketType;
  position?: number;
}

/** "choose": the customer must first decide something on a page or in the variant chooser. */
export type QuickAddVerdict = 'add' | 'choose' | 'refused';

/**
 * Plus and minus of one product, wherever it is listed. It keeps no number of its own: it shows what the basket holds
 * and counts from what the basket holds at the press.
 */
export function useQuickAdd(product: Product, options: QuickAddOptions) {
  const { amendOrderGroupId, keepsSelectedRange, openProductPage, openVariantChooser } = options;
  const section = useMerchandisingTracker();

  const selectedRangeOf = (subject: Product) => (keepsSelectedRange ? subject.selectedWeightRange : undefined);
  const rangeOf = (subject: Product) => selectedRangeOf(subject) ?? subject.variableWeightOptions?.[0];
  const needsWeight = (subject: Product) => hasMultipleWeightOptions(subject) && !selectedRangeOf(subject);
  const linesOf = (state: DeliveryState) =>
    amendOrderGroupId ? selectOrderLineItems(state) : state.cart.cartLineItems;
  const lineOf = (subject: Product, state: DeliveryState) =>
    findExistingLineItem(linesOf(state), subject.id, rangeOf(subject));
  const quantityNow = (subject: Product) => lineOf(subject, deliveryState())?.quantity ?? 0;

  // Two weights of one product can stand side by side, each with a stepper of its own.
  const grams = selectedRangeOf(product)?.maximumValue;
  const { isActive, activate, deactivate } = useActiveCard(grams ? `${product.id} ${grams}` : product.id);
  // The badge sums all weights and variants; the open stepper shows the line that it changes.
  const quantity = useDelivery((state) =>
    isActive ? (lineOf(product, state)?.quantity ?? 0) : getAllQuantities(product, linesOf(state)),
  );
  const isAvailable = checkProductAvailability(product);
  const isDigital = product.serviceOptionId === serviceOptionId.Digital;

  /** Opens the choice that must come before a change, if there is one. */
  function choiceFor(subject: Product) {
    if (needsWeight(subject)) return openProductPage;
    return hasVariants(subject) ? openVariantChooser : undefined;
  }

  /** Gives the text of the limit that stopped it, which a toast shows too. */
  function change(subject: Product, by: number, origin: AddOrigin = {}): string | undefined {
    const selectedWeightRange = rangeOf(subject);
    if (amendOrderGroupId) return changeOrderQuantity(subject, by, selectedWeightRange);
    const chosenDeliveries = options.trackSelectedMacroFilters ? deliveryState().catalogue.serviceOptions : undefined;
    return changeQuantity(subject, by, {
      ...section,
      selectedWeightRange,
      macroFilters: by > 0 ? [...(chosenDeliveries ?? [])] : undefined,
      addToBasketType: origin.basketType ?? AddToBasketType.QuickAdd,
      addToBasketJourney: origin.basketJourney ?? options.addToBasketJourney,
      position: origin.position,
      componentTypeId: options.componentTypeId,
      componentDisplayName: options.componentDisplayName,
      trackingSearchTerm: options.trackingSearchTerm,
    });
  }

  function increase(origin?: AddOrigin): QuickAddVerdict {
    if (isDigital) {
      options.onBeforeDigitalPurchase?.();
      navigateDigitalProduct(product);
      return 'choose';
    }
    const choose = choiceFor(product);
    if (choose) {
      choose();
      return 'choose';
    }
    if (change(product, 1, origin)) return 'refused';
    activate();
    return 'add';
  }

  /** Gives the new quantity; undefined when nothing was written. */
  function decrease(subject: Product): number | undefined {
    const choose = choiceFor(subject);
    if (choose) {
      choose();
      return undefined;
    }
    const left = quantityNow(subject) - 1;
    if (left > 0 && subject.id === product.id) activate();
    else deactivate();
    if (left < 0) return undefined;
    change(subject, -1);
    return left;
  }

  /** What `increase` would do. It adds nothing and opens nothing, but shows the toast of a limit. */
  function canQuickAdd(): QuickAddVerdict {
    if (!isAvailable) return 'refused';
    if (isDigital || choiceFor(product)) return 'choose';
    const limit = tellLimit(product, quantityNow(product) + 1, { selectedWeightRange: rangeOf(product) });
    return limit ? 'refused' : 'add';
  }

  return {
    quantity,
    isActive,
    isAvailable,
    /** A screen reader may change the quantity by sliding. */
    isAdjustable: isAvailable && !needsWeight(product),
    increase,
    decrease,
    canQuickAdd,
    getQuantity: () => quantityNow(product),
    /** A press on the quantity badge. */
    openStepper: () => (choiceFor(product) ?? activate)(),
    closeStepper: deactivate,
  };
}
