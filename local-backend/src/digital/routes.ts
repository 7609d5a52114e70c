/*
 * Sells digital products: it quotes a price, takes a purchase and its payment, and shows the
 * customer what was bought. Both the quote and the purchase go through orderOf, so they refuse the
 * same orders and use the same price. A new purchase is put into the shop's state and handed to
 * pay together with the payer that payerOf makes of the chosen method. The later calls find the
 * purchase again through ownPurchase, and a failed payment can be tried again on the same
 * purchase.
 */
import type { Success } from 'kad-contracts/common';
import type {
  DigitalOrderHistoryPage,
  DigitalPaymentMethodsResponse,
  DigitalPreCheckoutResponse,
  DigitalPurchaseResponse,
  DigitalSubOrderResponse,
} from 'kad-contracts/digital';
import * as v from 'valibot';
import { offerAt } from '../catalogue/offer';
import { productWithId } from '../catalogue/products';
import { DIGITAL_STORE_ID } from '../catalogue/stores';
import { originOf } from '../core/origin';
import { get, post } from '../core/route';
import { email, queryInteger, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { requireOwnId } from '../gateway/credentials';
import { sendDocument } from '../orders/documents';
import { capitecPayer, checkedCardPayer, paymentMethodsOf } from '../payments/methods';
import { creditOf } from '../payments/wallet';
import { pay } from './progress';
import { historyItemOf, isTopUp, newPurchase, ownPurchase, purchasesOf, subOrderOf, turnDown } from './purchases';
import { recipientsOf } from './recipients';

const VAS = '/vas/api/v1';
const SUB_ORDER = `${VAS}/digital-suborders/:id`;

/**
 * recipientId is optional here because only a top-up needs one; orderOf insists on it in that
 * case.
 */
const wish = v.object({ productId: text, storeId: text, addressId: v.string(), recipientId: v.optional(text) });

/**
 * The channel decides which details must come along, and payerOf branches on the same field.
 */
const selection = v.variant('channel', [
  v.object({ channel: v.literal('ecentricCard'), ecentricCard: v.object({ token: text, cvv: v.optional(text) }) }),
  v.object({ channel: v.literal('stitchCapitecPay'), stitchCapitecPay: v.object({}) }),
]);

export const purchaseRoutes = [
  post(`${VAS}/pre-checkout`, {
    body: v.object({ ...wish.entries, customerId: text }),
  }).answers<DigitalPreCheckoutResponse>(({ shop, customer, body }) => {
    // The general check covers only the UserId header and the path, so an id in the body has to be
    // compared here.
    requireOwnId(customer, body.customerId);
    const { amount } = orderOf(shop, customer, body);
    // Credit never exceeds the price: with an amount of 5000, a credit of 2000 leaves 3000 to pay,
    // and a credit of 8000 is applied as 5000 and leaves 0.
    const creditApplied = Math.min(amount, creditOf(shop, customer));
    const prices = { priceFactor: 100, cartTotal: amount, productCosts: amount, totalOwing: amount };
    const totals = { ...prices, creditApplied, totalPayable: amount - creditApplied };
    return { success: true, preCheckoutOptions: { totals, ...paymentMethodsOf(shop, customer) } };
  }),

  post(`${VAS}/purchase`, {
    body: v.object({ ...wish.entries, selectedPaymentMethod: v.optional(selection) }),
  }).answers<DigitalPurchaseResponse>(({ shop, customer, body, headers }) => {
    const purchase = newPurchase(customer, { ...orderOf(shop, customer, body), time: shop.now() });
    // Added at the front, because the list is kept newest first and the history is paged in that
    // order.
    shop.state.digital.purchases.unshift(purchase);
    // The method may be left out here, unlike in the retry below; pay is then called with an
    // undefined payer.
    const payer = body.selectedPaymentMethod && payerOf(shop, customer, body.selectedPaymentMethod);
    pay({ shop, customer, purchase }, payer, originOf(headers));
    return { success: true, digitalSubOrderId: purchase.id };
  }),

  post(`${VAS}/purchase/:id`, { body: v.object({ selectedPaymentMethod: selection }) }).answers<Success>(
    ({ shop, customer, params, body, headers }) => {
      const purchase = ownPurchase(shop, customer, params.id);
      // Only a failed payment may be repeated, so a purchase that is paid or still being paid is
      // not charged again.
      if (purchase.payment.status !== 'failed') turnDown(409, 'This payment has not failed');
      pay({ shop, customer, purchase }, payerOf(shop, customer, body.selectedPaymentMethod), originOf(headers));
      return { success: true };
    },
  ),

  get(`${VAS}/users/:customerId/orders`, {
    query: v.object({
      limit: v.optional(queryInteger(1), '20'),
      offset: v.optional(queryInteger(), '0'),
      productName: v.optional(v.string(), ''),
    }),
  }).answers<DigitalOrderHistoryPage>(({ shop, customer, query: { limit, offset, productName } }) => {
    const term = productName.toLowerCase();
    const found = purchasesOf(shop, customer).filter((each) => each.productName.toLowerCase().includes(term));
    // Paging comes after the filter, so hasMore speaks of matches only. With 45 found, offset 20
    // and limit 20 end at 40 and more remain; offset 40 gives the last 5 and hasMore is false.
    const end = offset + limit;
    return {
      success: true,
      data: { orders: found.slice(offset, end).map(historyItemOf), hasMore: end < found.length },
    };
  }),

  get(SUB_ORDER).answers<DigitalSubOrderResponse>(({ shop, customer, params }) => ({
    data: { digitalSubOrder: subOrderOf(shop, ownPurchase(shop, customer, params.id)) },
  })),

  post(`${SUB_ORDER}/payment-methods`, { body: v.object({}) }).answers<DigitalPaymentMethodsResponse>(
    ({ shop, customer, params }) => {
      // Called for its check alone: the methods depend on the customer, not on the purchase.
      ownPurchase(shop, customer, params.id);
      return paymentMethodsOf(shop, customer);
    },
  ),

  post([`${SUB_ORDER}/invoice-email`, `${SUB_ORDER}/invoice-download`], { body: v.object({ email }) }).answers<Success>(
    ({ shop, customer, params, body: { email } }) => {
      const { id, permissions } = subOrderOf(shop, ownPurchase(shop, customer, params.id));
      // Missing permissions count as no permission.
      if (!permissions?.canRequestInvoice) turnDown(409, 'This purchase has no invoice');
      sendDocument(shop, customer, { kind: 'invoice', id, email });
      return { success: true };
    },
  ),
];

/**
 * Turns the customer's wish into what newPurchase needs: the product, its current price and, for a
 * top-up, the recipient. Refusals happen here, before anything is stored.
 */
function orderOf(shop: Shop, customer: Customer, { productId, storeId, recipientId }: v.InferOutput<typeof wish>) {
  const product = productWithId(productId);
  // The optional chaining lets an unknown product id fail the same test as a product that is not
  // digital, and leaves product defined for the lines below.
  if (storeId !== DIGITAL_STORE_ID || product?.serviceOptionId !== 'digital') {
    turnDown(404, 'This store has no such digital product');
  }
  const { price, isListed, isRanged, isInStock } = offerAt(shop, product, storeId);
  if (!isListed || !isRanged || !isInStock) turnDown(409, 'This product is sold out');
  if (!isTopUp(product.particulars)) return { product, amount: price };

  // The search covers this customer's own list only, so an id from someone else's list is refused
  // like a missing one.
  const recipient = recipientsOf(shop, customer).find(({ id }) => id === recipientId);
  return { product, amount: price, recipient: recipient ?? turnDown(400, 'A top-up needs a saved recipient') };
}

/**
 * Whatever is not a card is paid through Capitec, so a further channel in the selection needs its
 * own branch here.
 */
const payerOf = (shop: Shop, customer: Customer, method: v.InferOutput<typeof selection>) =>
  method.channel === 'ecentricCard'
    ? checkedCardPayer(shop, customer, method.ecentricCard.token, method.ecentricCard.cvv)
    : capitecPayer(customer);
