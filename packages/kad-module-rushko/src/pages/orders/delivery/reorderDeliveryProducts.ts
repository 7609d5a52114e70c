/*
 * Puts the products of an earlier order back into the basket. It narrows the products to the
 * available ones, sets their weights from the order, turns them into basket lines, reports these
 * to analytics and then adds them. The basket page opens when the add succeeds.
 */
import type { Order } from 'kad-contracts/orders';
import { safeNavigate, showToast, ToastyType, withLoader } from 'kad-engine';
import { AddToBasketType, AnalyticsEventTypes } from '../../../analytics/constants';
import { handleCartsUpdateToServerEventTracking } from '../../../customer/cart/basketEvents';
import { addProductsToCart, addToQuantities } from '../../../customer/cart/changeManyLines';
import { autosetOrderProductsSelectedWeight } from '../../../customer/orders/rules/reorder';
import { itemAddedToCart } from '../../../shop/catalogue/marketing';
import { calculateWeightedPrice } from '../../../shop/catalogue/prices';
import { checkProductAvailability, type Product } from '../../../shop/catalogue/product';

/** Adds what was ordered, as far as it is still sold, to what the basket holds. */
export async function reorderDeliveryProducts(order: Order, products: Product[]) {
  const available = products.filter((product) => checkProductAvailability(product));
  // Works on the filtered products, so something no longer available gets neither a line nor an
  // analytics event.
  const ordered = autosetOrderProductsSelectedWeight(order, available);
  const lines = await withLoader(() => addToQuantities(ordered));
  // No result at all ends quietly here. An empty list is truthy, passes this check and gets its
  // own message further down.
  if (!lines) return;

  for (const { product, quantity } of lines) itemAddedToCart(product, { quantity, taxonomy: ['Order Details'] });
  handleCartsUpdateToServerEventTracking(AnalyticsEventTypes.BULK_REORDER, {
    productData: lines.map(({ product, quantity, selectedWeightRange }) => ({
      id: product.id,
      displayName: product.displayName,
      price: calculateWeightedPrice(product, selectedWeightRange),
      productQuantityAdded: quantity,
    })),
    add_to_basket_type: AddToBasketType.BulkReorder,
  });
  // Stops before the basket is touched, so an empty list neither starts an add nor opens the
  // basket page.
  if (!lines.length) return void showToast({ type: ToastyType.Info, message: 'No products to add to your basket' });

  // The basket tells of its own failures.
  if (await withLoader(() => addProductsToCart(lines))) safeNavigate('kad-module-rushko-Basket');
}
