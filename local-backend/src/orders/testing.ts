/*
 * Gives tests a customer who shops through the backend's own routes, with shortcuts for the steps
 * around them. Calls under the customer's headers play the app, while steer sets up baskets and
 * orders, moves the clock and advances deliveries. State is read back through account on each
 * request, so a test sees the current values. A checkout runs in order: checksOut prepares a
 * request, pays sends it with a card, and challengePage and answersBank handle the bank's page
 * where there is one.
 */
import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import type { OrderGroup } from 'kad-contracts/orders';
import { linesOf } from '../carts/namedLines';
import { productNamed } from '../catalogue/products';
import { seededCustomer } from '../customer/customer';
import { cardsOf } from '../payments/cards';
import type { testBackend } from '../testing';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export const BREAD = 'Highveld Mill White Bread 700 g';
export const RICE = 'Highveld Mill Long Grain Rice 2 kg';
export const CHAIR = 'Homely Camping Chair';
/** After its deal. */
export const CHAIR_PRICE = 35999;

export const idOf = (name: string) => productNamed(name).id;

/** One of the seeded customers, calling the services as the app does. Things stand still from then on. */
export function shopper(backend: ReturnType<typeof testBackend>, number = 1) {
  const mobile = `+2782000000${number}`;
  const headers = backend.asCustomer(number);
  const { uid, identifier, lastUsedAddressId } = seededCustomer(backend.shop, number);
  backend.shop.isAuto = false;
  const events: OrderEventMessage[] = [];
  // Bound to its object, because the wrapper below calls it as a plain function.
  const publish = backend.shop.sockets.publish.bind(backend.shop.sockets);
  // Keeps this customer's events and passes every event on, so real listeners still get theirs and
  // a second shopper can wrap this one.
  backend.shop.sockets.publish = (to, event) => {
    if (to === uid) events.push(event);
    publish(to, event);
  };

  const call = (method: Method, url: string, body?: object) => backend.call(method, url, { headers, body });
  const account = () => backend.account(mobile);
  // Looks the cards up at each call, so one added during the test is found. Gives undefined when
  // no card ends in these digits.
  const card = (digits: string) =>
    cardsOf(backend.shop, seededCustomer(backend.shop, number)).find(({ maskedCardNumber }) =>
      maskedCardNumber.endsWith(digits),
    )?.token;
  const wait = (advanceMs: number) => backend.steer('clock', { advanceMs });
  const newestGroup = async () => (await account()).orderGroups[0];

  return {
    mobile,
    identifier,
    events,
    call,
    account,
    card,
    wait,
    newestGroup,
    newestOrder: async () => (await newestGroup()).orders[0],
    charges: async () => (await account()).charges,
    credit: async (): Promise<number> => (await account()).wallet.balanceAmount,
    advance: (to: string) => backend.steer('advance', { mobile, what: 'order', to }),

    hasOrdered: async (basket: Record<string, number>, card?: string) =>
      (await backend.steer('order', { mobile, lines: linesOf(basket), card })).body as Required<OrderGroup>,

    /** Fills the basket and runs the pre-order. Gives its answer, and an order for its last slots without a payment. */
    async checksOut(basket: Record<string, number>, { tip = 0, discountCode = '' } = {}) {
      await backend.steer('basket', { mobile, lines: linesOf(basket) });
      const carts: { id: string; lineItems: object[] }[] = (await account()).carts;
      // Empty carts are left out of both the pre-order and the order, which keeps the two in
      // agreement.
      const filled = carts.filter(({ lineItems }) => lineItems.length > 0);
      // The tip is per cart: with 1000 and two filled carts, 2000 is asked in all.
      const cartsInfo = filled.map((cart) => ({ cart, cartId: cart.id, driverTipAmount: tip }));
      const preOrder = (await call('POST', '/orders/api/v3/orders/pre-order', { cartsInfo, discountCode })).body;
      // Takes the last slot that the pre-order offered for each cart. There are no payment methods
      // yet; pays adds them, and a test can change the request before that.
      const request = {
        deliveryAddressId: lastUsedAddressId,
        cartsInfo: filled.map(({ id }) => ({
          cartId: id,
          driverTipAmount: tip,
          deliverySlot: { deliverySlot: preOrder.deliverySlots[id].slots.at(-1) },
        })),
      };
      return { preOrder, request };
    },

    /** Orders in the second payment flow, and waits for the payment's first event. */
    async pays(request: object, digits: string, cvv?: string) {
      const paymentMethods = { ecentricCardPayment: { token: card(digits), cvv } };
      const answer = await call('POST', '/orders/api/v3/orders', { ...request, paymentMethods });
      // The clock moves only after the order has been answered, so the payment exists by the time
      // its events fall due.
      await wait(1000);
      return answer;
    },

    /** Presses a button of the page's form, without a token. */
    answersBank(page: string, answer: 'approve' | 'decline') {
      // Takes the first action attribute on the page, so the bank's form must come before any
      // other.
      const action = /action="([^"]+)"/.exec(page)?.[1] ?? '';
      return backend.call('POST', action, { body: `answer=${answer}`, headers: { 'content-type': 'text/plain' } });
    },

    async challengePage(): Promise<string> {
      // Only the path is kept, because the call goes straight to the backend and needs no host; a
      // query would be dropped.
      const { url } = (await newestGroup()).latestPaymentMethod.challenge;
      return (await backend.call('GET', new URL(url).pathname)).body;
    },
  };
}
