/*
 * Turns open carts into a stored, unpaid order group. placeOrder points the carts at the stores of
 * the address, checks the supply, drafts and prices the orders, books a slot and binds the cart
 * for each, then takes wallet credit and puts the group at the front of the shop's list. Checks
 * throw through turnDown or refuse, so no step after a failed one runs. ownAddress, requireMinimum
 * and turnDown also serve moves of existing orders.
 */
import type { PlaceOrderResult } from 'kad-contracts/checkout';
import type { ContactDetails } from 'kad-contracts/orders';
import { termsOf } from '../../capacity/terms';
import { type Cart, isOpen } from '../../carts/cart';
import { isBeyondScripts, serveFrom } from '../../carts/lines';
import { pricedCart } from '../../carts/pricing';
import { storeContextsAt } from '../../catalogue/stores';
import { formatRands } from '../../core/rands';
import { refuse } from '../../core/reply';
import type { Shop } from '../../core/shop';
import type { Customer, SavedAddress } from '../../customer/customer';
import { spendCredit } from '../../payments/wallet';
import type { GroupContext, StoredOrder } from '../orderGroups';
import { bindCart, isAvailable } from '../orderItems';
import { bookSlot } from '../slots';
import { costsOf, owingOf } from '../totals';
import { type Delivery, draftOrders, newGroup, nextReference } from './newOrder';
import { forgetPromoCode } from './promoCodes';

export interface Checkout {
  deliveries: (Delivery & { /** "now", or when the chosen slot begins. */ slot?: string })[];
  address: SavedAddress;
  contactDetails?: ContactDetails;
  /**
   * Left out, it counts as 0, and the code the customer entered is kept for a later order.
   */
  promoCodeValue?: number;
}

/** The service turns an order down with status 200. Nothing of the call remains. */
export function turnDown(message: string, errors?: PlaceOrderResult['errors']): never {
  return refuse(200, { success: false, message, errors });
}

export const ownAddress = ({ addresses }: Customer, id?: string) =>
  addresses.find(({ identifier }) => identifier === id) ??
  (id
    ? refuse(403, 'This is not one of the customer’s addresses')
    : refuse(400, 'body.deliveryAddressId: An address is needed'));

/** Makes an unpaid order group of the carts, uses them up and applies wallet credit. */
export function placeOrder(shop: Shop, customer: Customer, checkout: Checkout): GroupContext {
  const { deliveries, address, contactDetails, promoCodeValue } = checkout;
  const carts = deliveries.map(({ cart }) => cart);
  // The Set compares cart objects, so one cart in two deliveries gives size 1 against length 2 and
  // is turned down.
  if (!carts.every(isOpen) || new Set(carts).size < carts.length) turnDown('This basket has already been ordered');
  // Must come before requireSupply, which has to judge the lines as served for this address.
  for (const cart of carts) serveFrom(cart, storeContextsAt(address.coordinates));
  requireSupply(shop, customer, carts);

  const { groups } = shop.state.orders;
  const draft = draftOrders(shop, customer, deliveries, promoCodeValue);
  const group = newGroup(shop, customer, draft, { address, reference: nextReference(groups) });
  // Details sent with the order win over the customer's own; without any, nothing changes.
  Object.assign(group.contactDetails, contactDetails);
  for (const order of group.orders) {
    requireMinimum(shop, order);
    // Looked up by cart id, since draftOrders has sorted the orders and their positions may no
    // longer match the deliveries.
    const { slot } = deliveries.find(({ cart }) => cart.id === order.cartId) ?? {};
    bookSlot(shop, order, slot ?? refuse(400, 'body.cartsInfo: A delivery slot is needed'));
    bindCart({ shop, customer, group, order });
  }

  const entry = { amount: owingOf(group.orders), description: 'Used for an order', reference: group.reference };
  group.paidByWallet = spendCredit(shop, customer, entry);
  // Tests for undefined and not for 0, so an accepted code worth nothing is used up as well.
  if (promoCodeValue !== undefined) forgetPromoCode(shop, customer);
  groups.unshift(group);
  return { shop, customer, group };
}

/**
 * The first check that fails decides the message. Missing stock and uncovered medicine also name
 * their line ids; the delivery and TV licence checks send the message alone.
 */
function requireSupply(shop: Shop, customer: Customer, carts: Cart[]) {
  const priced = carts.map((cart) => pricedCart(shop, customer, cart));
  const lines = priced.flatMap(({ lineItems }) => lineItems);
  const missing = lines.filter((line) => !isAvailable(line));
  if (missing.length > 0) turnDown('Some products are out of stock', outOfStock(missing));
  const uncovered = carts.flatMap((cart) =>
    cart.lineItems.filter((line) => isBeyondScripts(shop, customer, cart, line)),
  );
  if (uncovered.length > 0) turnDown('Some medicine is not covered by a script', outOfStock(uncovered));
  if (lines.some(({ isUnavailableForDelivery }) => isUnavailableForDelivery))
    turnDown('Some products cannot be delivered');
  if (priced.some((cart) => cart.tvLicenceRequired && !cart.tvLicenceVerified))
    turnDown('The TV licence has not been verified');
}

/** The app leads to the basket, where these lines can be taken out. */
const outOfStock = (lines: { id: string }[]) => [
  { code: 'OUT_OF_STOCK', lineItem: { ids: lines.map(({ id }) => id) } },
];

/**
 * Expects setItems to have filled the order. An empty delivery gets its own message before the
 * minimum is compared, and products worth exactly the minimum pass.
 */
export function requireMinimum(shop: Shop, order: StoredOrder) {
  const storeIds = order.stores.map(({ id }) => id);
  const { minimumOrderValue } = termsOf(shop, order.serviceOptionId, storeIds);
  if (order.orderItems.length === 0) turnDown('A delivery has no products');
  if (costsOf(order).productCosts < minimumOrderValue)
    turnDown(`The minimum order is ${formatRands(minimumOrderValue)}`);
}
