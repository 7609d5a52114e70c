import type { PlaceOrderResult } from 'kad-contracts/checkout';
import type { DeliveryCart } from 'kad-contracts/orders';
import { checkProductAvailability, type Product } from '../../../shop/catalogue/product';

const OUT_OF_STOCK_ERROR_CODE = 'OUT_OF_STOCK';

type OrderError = NonNullable<PlaceOrderResult['errors']>[number];

export const getOutOfStockError = (result?: Pick<PlaceOrderResult, 'errors'>) =>
  result?.errors?.find(({ code }) => code === OUT_OF_STOCK_ERROR_CODE);

export const getOutOfStockLineItemIds = (error: OrderError) => error.lineItem?.ids ?? [];

/** Nothing when the cart holds none of the lines. */
export function markCartLineItemsOutOfStock(cart: DeliveryCart, ids: string[]): DeliveryCart | undefined {
  if (!cart.lineItems?.some(({ id }) => ids.includes(id))) return undefined;
  const lineItems = cart.lineItems.map((line) => (ids.includes(line.id) ? { ...line, isStockAvailable: false } : line));
  return { ...cart, lineItems };
}

/** Nothing uses it yet. */
export const cartHasUnavailableItems = (lines?: { product?: Product | null }[] | null) =>
  !!lines?.some(({ product }) => !product || !checkProductAvailability(product));
