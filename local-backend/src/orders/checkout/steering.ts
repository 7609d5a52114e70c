import type { OrderGroup } from 'kad-contracts/orders';
import * as v from 'valibot';
import { slotList } from '../../capacity/slots';
import { addCart, type Cart } from '../../carts/cart';
import { addToCart } from '../../carts/lines';
import { MOST_ITEMS } from '../../carts/update';
import { serviceOptionFor } from '../../catalogue/offer';
import { productNamed } from '../../catalogue/products';
import { storeContextsAt } from '../../catalogue/stores';
import { Refusal, refuse } from '../../core/reply';
import { post } from '../../core/route';
import { integer, mobile, text } from '../../core/schemas';
import type { Shop } from '../../core/shop';
import { addressInUse, type Customer, customerWithMobile, type SavedAddress } from '../../customer/customer';
import { cardsOf, defaultCardOf } from '../../payments/cards';
import { cardPayer } from '../../payments/methods';
import { answerChallenge, settle } from '../../payments/payments';
import { groupAnswer, originOf } from '../answers';
import { payGroup } from './orderPayment';
import { placeOrder } from './placeOrder';

export interface NamedLine {
  name: string;
  quantity: number;
}

export const namedLines = v.pipe(v.array(v.object({ name: text, quantity: integer(1, MOST_ITEMS) })), v.nonEmpty());

/** New carts beside the customer's basket, each product in that of its own delivery. */
export function cartsWith(shop: Shop, customer: Customer, address: SavedAddress, lines: NamedLine[]): Cart[] {
  const contexts = storeContextsAt(address.coordinates);
  const carts: Cart[] = [];
  for (const { name, quantity } of lines) {
    const product = productNamed(name);
    const serviceOptionId = serviceOptionFor(product, contexts);
    let cart = carts.find((each) => each.serviceOptionId === serviceOptionId);
    if (!cart) {
      cart = addCart(shop, { userId: customer.identifier, serviceOptionId, lineItems: [], tvLicenceVerified: true });
      carts.push(cart);
    }
    addToCart(shop, cart, product, quantity, contexts);
  }
  return carts;
}

export const orderSteering = post('/local/order', {
  body: v.object({
    mobile,
    lines: namedLines,
    card: v.optional(v.pipe(v.string(), v.regex(/^\d{4}$/))),
  }),
}).answers<OrderGroup>(({ shop, headers, body: { mobile, lines, card: digits } }) => {
  const customer = customerWithMobile(shop, mobile);
  const address = addressInUse(customer) ?? refuse(409, 'The customer has no address in use');
  const card =
    (digits
      ? cardsOf(shop, customer).find(({ maskedCardNumber }) => maskedCardNumber.endsWith(digits))
      : defaultCardOf(shop, customer)) ?? refuse(404, 'The customer has no such card');

  const deliveries = cartsWith(shop, customer, address, lines).map((cart) => ({ cart, slot: firstSlotOf(shop, cart) }));
  const context = failingLoudly(() => placeOrder(shop, customer, { deliveries, address }));
  // The other phone authorises the payment itself, so this one hears of the status only.
  const payment = payGroup(context, { payer: cardPayer(card), flow: 'authorisation', origin: originOf(headers) });
  answerChallenge(shop, payment, true);
  settle(shop, payment);
  return groupAnswer(context);
});

function firstSlotOf(shop: Shop, { serviceOptionId, lineItems }: Cart) {
  const storeIds = lineItems.flatMap(({ storeId }) => storeId ?? []);
  const { allowASAPDelivery, slots } = slotList(shop, serviceOptionId, storeIds);
  return allowASAPDelivery ? 'now' : (slots[0]?.start ?? refuse(409, 'No slot is free'));
}

/** A journey must not go on after an order was turned down, which the app hears with status 200. */
function failingLoudly<Result>(work: () => Result) {
  try {
    return work();
  } catch (error) {
    throw error instanceof Refusal && error.status === 200 ? new Refusal(409, error.body) : error;
  }
}
