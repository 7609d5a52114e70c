/*
 * Places and pays an order for the customer with a given mobile number in a single call. It builds
 * carts from named lines, takes the first slot for each, and then uses the same placeOrder and
 * payGroup as the app's routes. The challenge is answered and the payment settled before the
 * answer is built, so the group is returned as it stands after those steps.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import * as v from 'valibot';
import { slotList } from '../../capacity/slots';
import type { Cart } from '../../carts/cart';
import { cartsWith, namedLines } from '../../carts/namedLines';
import { originOf } from '../../core/origin';
import { Refusal, refuse } from '../../core/reply';
import { post } from '../../core/route';
import { mobile } from '../../core/schemas';
import type { Shop } from '../../core/shop';
import { customerWithMobile, requireAddressInUse } from '../../customer/customer';
import { cardsOf, defaultCardOf } from '../../payments/cards';
import { cardPayer } from '../../payments/methods';
import { answerChallenge, settle } from '../../payments/payments';
import { groupAnswer } from '../answers';
import { payGroup } from './orderPayment';
import { placeOrder } from './placeOrder';

export const orderSteering = post('/local/order', {
  body: v.object({
    mobile,
    lines: v.pipe(namedLines, v.nonEmpty()),
    card: v.optional(v.pipe(v.string(), v.regex(/^\d{4}$/))),
  }),
}).answers<OrderGroup>(({ shop, headers, body: { mobile, lines, card: digits } }) => {
  const customer = customerWithMobile(shop, mobile);
  const address = requireAddressInUse(customer);
  // The digits must end the masked number of one of the customer's cards; without digits the
  // default card is used.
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
  // Lines without a store add nothing, since flatMap drops the empty array.
  const storeIds = lineItems.flatMap(({ storeId }) => storeId ?? []);
  const { allowASAPDelivery, slots } = slotList(shop, serviceOptionId, storeIds);
  return allowASAPDelivery ? 'now' : (slots[0]?.start ?? refuse(409, 'No slot is free'));
}

/** A journey must not go on after an order was turned down, which the app hears with status 200. */
function failingLoudly<Result>(work: () => Result) {
  try {
    return work();
  } catch (error) {
    // Only status 200 is changed, to 409 with the same body; other errors pass through as they
    // are. The work must be synchronous, as a rejected promise would get past this catch.
    throw error instanceof Refusal && error.status === 200 ? new Refusal(409, error.body) : error;
  }
}
