import type { ServiceOption } from 'kad-contracts/common';
import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import type { Stored } from '../core/stored';
import type { Customer } from '../customer/customer';

/** A line as it is kept; it is priced for each answer, at its store. */
export type CartLine = Omit<LineItem, 'price' | 'priceFactor'>;

type Kept = 'id' | 'userId' | 'cartVersion' | 'updatedOn' | 'serviceOptionId' | 'tvLicenceVerified';

export interface Cart extends Stored<Pick<DeliveryCart, Kept>, 'cartVersion'> {
  lineItems: CartLine[];
  /** The stores of the address that the cart goes to. */
  storeIds?: string[];
  /** A copy that shows what the cart would become at another address. */
  isDummy?: boolean;
  /** `placed`: the order has used the cart up. `amending`: a copy on which the order is being changed. */
  order?: { id: string; role: 'placed' | 'amending'; paidForProducts: number };
  /** A placed cart has taken the lines of a dummy cart, and may be ordered again for this address. */
  movedToAddressId?: string;
}

declare module '../core/shop' {
  interface State {
    carts: { carts: Cart[] };
  }
}

export const cartOptions = ['sixty-min-delivery', 'one-day-delivery'] as const satisfies ServiceOption[];

/** Open carts are the customer's basket. */
export const isOpen = (cart: Cart) => !cart.order && !cart.isDummy;

export function addCart(shop: Shop, contents: Omit<Cart, 'id' | 'cartVersion' | 'updatedOn'>): Cart {
  const cart = { ...contents, id: newObjectId(), cartVersion: 1, updatedOn: shop.now() };
  shop.state.carts.carts.push(cart);
  return cart;
}

/** A customer has one open cart for each delivery; it is made when it is first asked for. */
export function cartOf(shop: Shop, { identifier: userId }: Customer, serviceOptionId: ServiceOption): Cart {
  const isWanted = (cart: Cart) => cart.userId === userId && cart.serviceOptionId === serviceOptionId && isOpen(cart);
  return shop.state.carts.carts.find(isWanted) ?? addCart(shop, { userId, serviceOptionId, lineItems: [] });
}

export const openCartsOf = (shop: Shop, customer: Customer) =>
  cartOptions.map((option) => cartOf(shop, customer, option));

export function ownCart(shop: Shop, customer: Customer, id: string): Cart {
  const cart = shop.state.carts.carts.find((each) => each.id === id) ?? refuse(404, 'Cart not found');
  return cart.userId === customer.identifier ? cart : refuse(403, 'The cart belongs to another customer');
}

/** The app lists a cart that it doesn't know yet with an empty id. */
export const ownCarts = (shop: Shop, customer: Customer, ids: string[]) =>
  [...new Set(ids)].filter(Boolean).map((id) => ownCart(shop, customer, id));

export function replaceLines(shop: Shop, cart: Cart, lineItems: CartLine[]) {
  cart.lineItems = lineItems;
  cart.cartVersion += 1;
  cart.updatedOn = shop.now();
}
