import type { StoreContext, WeightRange } from 'kad-contracts/catalogue';
import { offerAt, storeFor } from '../catalogue/offer';
import type { Product } from '../catalogue/product';
import { productWithId } from '../catalogue/products';
import { storesWithIds } from '../catalogue/stores';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import { sumOf } from '../core/sumOf';
import type { Customer } from '../customer/customer';
import { prescribedQuantity } from '../pharmacy/prescribed';
import { type Cart, type CartLine, replaceLines } from './cart';

/** The app then reloads its basket. */
const OUT_OF_STOCK = 498;

/** From now on these stores supply and price the cart. A line that none of them sells is left without a store. */
export function serveFrom(cart: Cart, contexts: StoreContext[]) {
  cart.storeIds = contexts.map(({ storeId }) => storeId);
  cart.lineItems = cart.lineItems.map((line) => ({ ...line, storeId: storeIdFor(cart, line) }));
}

/** Those of the cart's stores that make its kind of delivery. */
export const storesOf = ({ storeIds = [], serviceOptionId }: Cart) =>
  storesWithIds(storeIds).filter(({ serviceOptionIds }) => serviceOptionIds?.includes(serviceOptionId));

export function storeIdFor(cart: Cart, { productId }: CartLine): string | undefined {
  const product = productWithId(productId);
  return product && storeFor(product, storesOf(cart))?.storeId;
}

/** Replaces the cart's line for the same product and weight; a quantity of 0 takes it out. */
export function setLine(shop: Shop, cart: Cart, changed: CartLine) {
  const line = { ...changed, serviceOptionId: cart.serviceOptionId, storeId: storeIdFor(cart, changed) };
  const lines = findLine(cart, line)
    ? cart.lineItems.map((each) => (isSameItem(each, line) ? line : each))
    : [...cart.lineItems, line];
  replaceLines(
    shop,
    cart,
    lines.filter(({ quantity }) => quantity > 0),
  );
}

/** A change that a customer sends. A line that it puts into one cart leaves the others. */
export function changeLine(shop: Shop, customer: Customer, cart: Cart, changed: CartLine, otherCarts: Cart[]) {
  if (changed.quantity > 0) {
    const held = sumOf([cart, ...otherCarts], (each) => findLine(each, changed)?.quantity ?? 0);
    const product = soldProduct(changed);
    if (changed.quantity > held) {
      requireStock(shop, product, changed.quantity, storeIdFor(cart, changed));
      if (isBeyondScripts(shop, customer, cart, changed)) refuse(OUT_OF_STOCK, `Not prescribed: ${product.name}`);
    }
    for (const other of otherCarts) if (findLine(other, changed)) setLine(shop, other, { ...changed, quantity: 0 });
  }
  setLine(shop, cart, changed);
}

/** Adds to what the cart holds of the line, whatever the stock. */
export function addLine(shop: Shop, cart: Cart, added: CartLine) {
  const held = findLine(cart, added);
  setLine(shop, cart, held ? { ...held, quantity: held.quantity + added.quantity } : added);
}

/** A weighed product goes in with its first weight. */
export const newLine = ({ id: productId, weights }: Product, quantity: number): CartLine => ({
  id: newObjectId(),
  productId,
  quantity,
  selectedWeightRange: weights?.[0],
});

export function addToCart(shop: Shop, cart: Cart, product: Product, quantity: number, contexts: StoreContext[]) {
  serveFrom(cart, contexts);
  addLine(shop, cart, newLine(product, quantity));
}

/** A product without weights is offered with the range from 0 to 0. */
const gramsOf = (range?: WeightRange | null) => `${range?.minimumValue ?? 0}-${range?.maximumValue ?? 0}`;

const isSameItem = (one: CartLine, other: CartLine) =>
  one.productId === other.productId && gramsOf(one.selectedWeightRange) === gramsOf(other.selectedWeightRange);

export const findLine = (cart: Cart, line: CartLine) => cart.lineItems.find((each) => isSameItem(each, line));

/** The price follows from the weight, so the caller must not make one up. */
function soldProduct({ productId, selectedWeightRange }: CartLine): Product {
  const product = productWithId(productId) ?? refuse(400, `productId: No product has the id ${productId}`);
  if (![undefined, ...(product.weights ?? [])].map(gramsOf).includes(gramsOf(selectedWeightRange))) {
    refuse(400, 'selectedWeightRange: The product is not sold at this weight');
  }
  return product;
}

/** Script medicine is sold on a script that can be ordered from, up to its quantity. */
export const isBeyondScripts = (shop: Shop, customer: Customer, cart: Cart, { productId, quantity }: CartLine) =>
  !!productWithId(productId)?.isBehindCounter && quantity > prescribedQuantity(shop, customer, cart, productId);

function requireStock(shop: Shop, product: Product, quantity: number, storeId?: string) {
  const { isRanged, stockOnHand } = offerAt(shop, product, storeId);
  if (!isRanged || quantity > Math.min(stockOnHand, product.limit || Infinity)) {
    refuse(OUT_OF_STOCK, `Not enough in stock: ${product.name}`);
  }
}
