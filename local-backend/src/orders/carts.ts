/*
 * Keeps the carts in the shop's state and prices them for each answer. cartOf finds or makes a
 * cart, and setLine is the one way to change its lines: addToCart works out a new quantity and
 * hands over to it. On the way out, priced and pricedLine combine the stored lines with the
 * current catalogue, so a new price or deal shows without a change to the cart.
 */
import type { StoreContext, WeightRange } from 'kad-contracts/catalogue';
import type { ServiceOption } from 'kad-contracts/common';
import type { CartResponse, CartsResponse, DeliveryCart, LineItem, ReplacementOption } from 'kad-contracts/orders';
import { firstSlot } from '../capacity/slots';
import type { Product } from '../catalogue/product';
import { productWithId } from '../catalogue/products';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import type { Stored } from '../core/stored';
import type { Customer } from '../customer/customer';
import { deliveryFee, discount, itemPrice } from './prices';

/** A line as it is kept; it is priced for each answer. */
type CartLine = Omit<LineItem, 'price' | 'priceFactor'>;

export interface Cart
  extends Stored<Pick<DeliveryCart, 'id' | 'userId' | 'cartVersion' | 'updatedOn' | 'serviceOptionId'>, 'cartVersion'> {
  /**
   * setLine keeps at most one line here for each pair of product and weight.
   */
  lineItems: CartLine[];
}

/**
 * The order here is the order of the carts in the answers. The literal types are kept, so that the
 * update route can build its list of allowed values from them.
 */
export const cartOptions = ['sixty-min-delivery', 'one-day-delivery'] as const satisfies ServiceOption[];

const replacementOptions: ReplacementOption[] = [
  { id: 'b00000000000000000000001', code: 'alternative-replace' },
  { id: 'b00000000000000000000002', code: 'alternative-dont-replace' },
  { id: 'b00000000000000000000003', code: 'alternative-not-selected' },
];

/** A customer has one cart for each delivery; it is made when it is first asked for. */
export function cartOf(shop: Shop, { identifier: userId }: Customer, serviceOptionId: ServiceOption): Cart {
  // This is the live list of the state, so the push below is what keeps a new cart.
  const { carts } = shop.state.orders;
  const kept = carts.find((cart) => cart.userId === userId && cart.serviceOptionId === serviceOptionId);
  if (kept) return kept;
  const cart = { id: newObjectId(), userId, cartVersion: 1, updatedOn: shop.now(), serviceOptionId, lineItems: [] };
  carts.push(cart);
  return cart;
}

/**
 * Reading has a side effect: a cart that is still missing is made here, empty.
 */
export const openCartsOf = (shop: Shop, customer: Customer) =>
  cartOptions.map((option) => priced(shop, customer, cartOf(shop, customer, option)));

export const cartResponse = (shop: Shop, customer: Customer, cart: Cart): CartResponse => ({
  item: priced(shop, customer, cart),
  replacementOptions,
  canBeMerged: false,
});

export const cartsResponse = (shop: Shop, customer: Customer): CartsResponse => ({
  carts: cartOptions.map((option) => cartResponse(shop, customer, cartOf(shop, customer, option))),
  allowCheckout: true,
  deliveryDelayed: false,
  warning: null,
  requiresAddressChangeFlow: false,
});

/** Replaces the cart's line for the same product and weight; a quantity of 0 takes it out. */
export function setLine(shop: Shop, cart: Cart, changed: CartLine, contexts: StoreContext[]) {
  // Removal skips the check, so that a line can still be taken out after its product or weight is
  // no longer sold.
  if (changed.quantity > 0) requireSold(changed);
  const { serviceOptionId } = cart;
  // The first context that names the cart's delivery option decides the store; without one, the
  // store sent with the line is kept.
  const store = contexts.find(({ serviceOptionIds }) => serviceOptionIds?.includes(serviceOptionId));
  const line = { ...changed, serviceOptionId, storeId: store?.storeId ?? changed.storeId };
  const index = cart.lineItems.findIndex((each) => isSameItem(each, line));
  // Without a match the index is -1 and the line goes to the end: in a cart of three lines it is
  // written at index 3.
  cart.lineItems[index < 0 ? cart.lineItems.length : index] = line;
  // Runs after the write, so a line with quantity 0 first takes the place of the old one and then
  // drops out. One that matched nothing is added and dropped at once.
  cart.lineItems = cart.lineItems.filter(({ quantity }) => quantity > 0);
  // Rises on each call, even when the line stays the same.
  cart.cartVersion += 1;
  cart.updatedOn = shop.now();
}

/** A weighed product goes in with its first weight. */
export function addToCart(shop: Shop, cart: Cart, product: Product, quantity: number, contexts: StoreContext[]) {
  // Starts at 0, so that a new line and an existing one are added to in the same way: 0 + 3 gives
  // 3, and 2 + 3 gives 5.
  const added = { id: newObjectId(), productId: product.id, quantity: 0, selectedWeightRange: product.weights?.[0] };
  // A line that is already there keeps its id, instruction and other choices; only its quantity
  // changes below.
  const line = cart.lineItems.find((each) => isSameItem(each, added)) ?? added;
  setLine(shop, cart, { ...line, quantity: line.quantity + quantity }, contexts);
}

/** A product without weights is offered with the range from 0 to 0. */
const gramsOf = (range?: WeightRange | null) => `${range?.minimumValue ?? 0}-${range?.maximumValue ?? 0}`;

/**
 * Line ids are not compared, so a line sent with a new id still replaces the one for the same
 * item.
 */
const isSameItem = (one: CartLine, other: CartLine) =>
  one.productId === other.productId && gramsOf(one.selectedWeightRange) === gramsOf(other.selectedWeightRange);

/** The price follows from the weight, so the caller must not make one up. */
function requireSold({ productId, selectedWeightRange }: CartLine) {
  const { weights = [] } = productWithId(productId) ?? refuse(400, `productId: No product has the id ${productId}`);
  // The undefined entry stands for the range 0-0, so a line without a weight passes for each
  // product that exists.
  if (![undefined, ...weights].map(gramsOf).includes(gramsOf(selectedWeightRange))) {
    refuse(400, 'selectedWeightRange: The product is not sold at this weight');
  }
}

function priced(shop: Shop, customer: Customer, cart: Cart): DeliveryCart {
  const option = cart.serviceOptionId;
  // Lines whose product is no longer in the catalogue are left out of the answer and the totals,
  // but stay in the stored cart.
  const lineItems = cart.lineItems.flatMap((line) => pricedLine(line, customer) ?? []);
  const productTotal = lineItems.reduce((total, { price, quantity }) => total + price * quantity, 0);
  // Reading the first discount is enough, because pricedLine gives a line one at most.
  const discountTotal = lineItems.reduce(
    (total, line) => total + (line.triggeredDiscounts?.[0]?.discountAmount ?? 0),
    0,
  );
  return {
    ...cart,
    lineItems,
    slot: { ...firstSlot(shop, option), minimumOrderValue: 0, deliveryFee: deliveryFee(option) },
    minimumOrderValue: 0,
    replacementPreferenceId: '',
    paymentCard: null,
    stores: [],
    lineItemTotals: { productTotal, discountTotal, cartTotalAfterDiscounts: productTotal - discountTotal },
    cartSavings: { productSavings: discountTotal, discountCodesSavings: 0, totalSavings: discountTotal },
    maximumCartSize: option === 'sixty-min-delivery' ? 60 : 0,
    allowCheckout: true,
    deliveryDelayed: false,
  };
}

function pricedLine(line: CartLine, customer: Customer): LineItem | undefined {
  const product = productWithId(line.productId);
  if (!product) return undefined;
  const price = itemPrice(product, line.selectedWeightRange);
  // The deal is worked out for the whole line, from price and quantity, so its amount is not
  // multiplied again in the totals.
  const reduced = discount(product, customer, price, line.quantity);
  return {
    ...line,
    product: null,
    price,
    priceFactor: 100,
    ranged: true,
    hasAlcohol: product.hasAlcohol,
    requiresOver18: product.hasAlcohol,
    isStockAvailable: !product.isOutOfStock,
    status: product.isOutOfStock ? 'out-of-stock' : 'available',
    triggeredDiscounts: reduced
      ? [
          {
            id: reduced.deal.id,
            discountAmount: reduced.amount,
            discountType: reduced.deal.discountType.code,
            basketSpend: false,
            categorySpend: false,
            qualifyingSpend: false,
            nonFinancialPromotion: false,
          },
        ]
      : [],
    missedDiscounts: [],
    availableForDelivery: true,
    isUnavailableForDelivery: false,
  };
}
