import { cartOf, cartOptions, openCartsOf } from '../carts/cart';
import { changeLine, findLine, newLine } from '../carts/lines';
import { followStores } from '../carts/update';
import { serviceOptionsOf } from '../catalogue/offer';
import type { Product } from '../catalogue/product';
import { offerFor, type Shopper } from '../catalogue/productItem';
import { Refusal } from '../core/reply';

/** Adds to the customer's real cart. Gives the reason when the cart refuses. */
export function putInBasket(shopper: Shopper, product: Product, count: number): string | undefined {
  const { shop, customer, contexts } = shopper;
  const { isRanged, isListed, isInStock } = offerFor(shopper, product);
  if (!isRanged || !isListed) return 'your store does not sell it';
  if (!isInStock) return 'it is out of stock';

  const carts = followStores(customer, openCartsOf(shop, customer), contexts);
  const wanted = newLine(product, count);
  const held = carts.map((cart) => findLine(cart, wanted)).find(Boolean);
  const quantity = (held?.quantity ?? 0) + count;
  const option = cartOptions.find(
    (id) =>
      contexts.some(({ serviceOptionIds }) => serviceOptionIds?.includes(id)) &&
      serviceOptionsOf(product).some(
        ({ serviceOptionId, maxItemThreshold }) => serviceOptionId === id && quantity <= (maxItemThreshold || quantity),
      ),
  );
  if (!option) return product.limit ? `it is limited to ${product.limit} per customer` : 'we cannot deliver that many';

  const cart = cartOf(shop, customer, option);
  const line = { ...wanted, ...held, quantity };
  try {
    changeLine(
      shop,
      customer,
      cart,
      line,
      carts.filter((other) => other !== cart),
    );
    return undefined;
  } catch (error) {
    if (error instanceof Refusal) return 'there is not enough in stock';
    throw error;
  }
}
