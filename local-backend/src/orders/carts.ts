import { firstSlot } from '../capacity/slots';
import { productWithId } from '../catalogue/products';
import { newObjectId } from '../objectId';
import type { Cart, DeliveryCart, LineItem } from '../records/cart';
import type { Customer } from '../records/customer';
import type { ServiceOption, StoreContext } from '../records/store';
import type { State } from '../state/state';
import { deliveryFee, discount, itemPrice } from './prices';

const options = ['sixty-min-delivery', 'one-day-delivery'] as const satisfies ServiceOption[];

const replacementOptions = [
  { id: 'b00000000000000000000001', code: 'alternative-replace' },
  { id: 'b00000000000000000000002', code: 'alternative-dont-replace' },
  { id: 'b00000000000000000000003', code: 'alternative-not-selected' },
];

/** A customer has one cart for each delivery; it is made when it is first asked for. */
function cartOf({ records }: State, customer: Customer, serviceOptionId: ServiceOption): Cart {
  const isIt = (cart: Cart) => cart.userId === customer.identifier && cart.serviceOptionId === serviceOptionId;
  const kept = records.carts.find(isIt);
  if (kept) return kept;
  const userId = customer.identifier;
  const cart: Cart = {
    id: newObjectId(),
    userId,
    cartVersion: 1,
    updatedOn: Date.now(),
    serviceOptionId,
    lineItems: [],
  };
  records.carts.push(cart);
  return cart;
}

export function cartsAnswer(state: State, customer: Customer) {
  const carts = options.map((option) => priced(cartOf(state, customer, option), customer));
  return {
    carts: carts.map((item) => ({ item, replacementOptions, canBeMerged: false })),
    allowCheckout: true,
    deliveryDelayed: false,
    warning: null,
    requiresAddressChangeFlow: false,
  };
}

export function cartWithId(state: State, customer: Customer, id: string) {
  const entry = cartsAnswer(state, customer).carts.find(({ item }) => item.id === id);
  return entry && { ...entry, failureCode: null };
}

export interface CartChange {
  serviceOptionId: ServiceOption;
  lineItems: LineItem[];
}

/** Each changed line replaces its twin; a quantity of 0 takes it out. */
export function changeCarts(state: State, customer: Customer, changes: CartChange[], contexts: StoreContext[] = []) {
  for (const { serviceOptionId, lineItems } of changes) {
    const cart = cartOf(state, customer, serviceOptionId);
    for (const changed of lineItems) {
      const index = cart.lineItems.findIndex((line) => keyOf(line) === keyOf(changed));
      const store = contexts.find((context) => context.serviceOptionIds?.includes(serviceOptionId));
      const line = { ...changed, product: null, serviceOptionId, storeId: store?.storeId ?? changed.storeId };
      if (index < 0) cart.lineItems.push(line);
      else cart.lineItems[index] = line;
    }
    cart.lineItems = cart.lineItems.filter(({ quantity }) => quantity > 0);
    cart.cartVersion += 1;
    cart.updatedOn = Date.now();
  }
}

const keyOf = ({ productId, selectedWeightRange: range }: LineItem) =>
  `${productId} ${range ? `${range.minimumValue}-${range.maximumValue}` : ''}`;

/** Prices are the shop's own, whatever the app sent. */
function priced(cart: Cart, customer: Customer): DeliveryCart {
  const option = cart.serviceOptionId;
  const lineItems = cart.lineItems.flatMap((line) => pricedLine(line, customer) ?? []);
  const productTotal = lineItems.reduce((total, { price, quantity }) => total + price * quantity, 0);
  const discountTotal = lineItems.reduce((total, line) => total + (line.triggeredDiscounts[0]?.discountAmount ?? 0), 0);
  return {
    ...cart,
    lineItems,
    slot: { ...firstSlot(option), minimumOrderValue: 0, deliveryFee: deliveryFee(option) },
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

function pricedLine(line: LineItem, customer: Customer) {
  const product = productWithId(line.productId);
  if (!product) return undefined;
  const price = itemPrice(product, line.selectedWeightRange);
  const reduced = discount(product, customer, price, line.quantity);
  return {
    ...line,
    price,
    priceFactor: 100,
    isStockAvailable: !product.isOutOfStock,
    status: product.isOutOfStock ? ('out-of-stock' as const) : ('available' as const),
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
