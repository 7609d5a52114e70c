import type { CartUpdatePayload, DeliveryCart, LineItem, ReplacementOption } from 'kad-contracts/orders';
import type { Product } from '../../../shop/catalogue/product';
import { ReplacementOptionCodes } from '../constants';

export const removeProductFromLineItem = (lines: LineItem[]): LineItem[] =>
  lines.map((line) => ({ ...line, product: null }));

/** Each cart with those of the changed lines that are its own or, without such a list, with all its lines. */
export function buildCartPayload(carts: DeliveryCart[], changedLines?: LineItem[]): CartUpdatePayload['carts'] {
  return carts.map(({ id, serviceOptionId, lineItems }) => ({
    id,
    serviceOptionId,
    lineItems: removeProductFromLineItem(
      changedLines?.filter((line) => line.serviceOptionId === serviceOptionId) ?? lineItems ?? [],
    ),
  }));
}

/** For ordering a placed order again at a new address. */
export const newAddressCartsInfo = (carts?: DeliveryCart[] | null) =>
  (carts ?? []).map((cart) => ({
    cart,
    cartId: cart.id,
    deliverySlot: cart.deliverySlot,
    deliveryInstructions: cart.deliveryInstructions ?? '',
    driverTipAmount: 0,
  }));

/** The id under which a cart knows the customer's backup choice for this product. */
export function getReplacementPreferenceId(product?: Product | null, options?: ReplacementOption[] | null): string {
  if (!product) return '';
  return options?.find(({ code }) => code === replacementCodeOf(product))?.id ?? '';
}

function replacementCodeOf({ alternativeProduct }: Product) {
  if (alternativeProduct?.dontReplace) return ReplacementOptionCodes.DontReplace;
  return alternativeProduct?.productId ? ReplacementOptionCodes.Replace : ReplacementOptionCodes.NoSelection;
}
