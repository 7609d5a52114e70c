/*
 * Answers what the app asks between the basket and the checkout: products bought before but not in
 * the carts, the backups chosen for the products, the TV licence check and the savings banner. The
 * routes that are given cart ids first fetch the carts through `ownCart` or `ownCarts`, which
 * refuse another customer's cart before anything is read from it or changed. Only the licence
 * check writes to a cart; the others build their answers afresh.
 */
import type { ProductsResponse } from 'kad-contracts/catalogue';
import type { Success } from 'kad-contracts/common';
import type { KudoSavingsPlusBanner, ReviewBackupsResponse } from 'kad-contracts/orders';
import * as v from 'valibot';
import { catalogueItems } from '../catalogue/productItem';
import { productsWithIds } from '../catalogue/products';
import { storesWithIds } from '../catalogue/stores';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import { queryInteger, queryList, storeContexts, text } from '../core/schemas';
import { orderGroupsOf } from '../orders/orderGroups';
import { type Cart, cartOptions, ownCart, ownCarts } from './cart';
import { FREE_DELIVERY_FROM } from './pricing';

const productIdsOf = (carts: Cart[]) => carts.flatMap(({ lineItems }) => lineItems.map(({ productId }) => productId));

/** What the Basket and the way to the checkout ask about the carts. */
export const basketRoutes = [
  post('/orders/api/v3/carts/have-you-forgotten', {
    query: v.object({ ids: queryList, page: queryInteger(), size: queryInteger(1) }),
    body: v.object({ storeContexts }),
  }).answers<ProductsResponse>(({ shop, customer, query: { ids, page, size }, body }) => {
    const inBasket = productIdsOf(ownCarts(shop, customer, ids));
    // The customer's orders supply the candidates, so a customer who has never ordered gets no
    // recommendations.
    const bought = orderGroupsOf(shop, customer)
      .flatMap(({ orders }) => orders)
      .flatMap(({ orderItems }) => orderItems.map(({ productId }) => productId));
    // The filter comes before the paging below, so that a page isn't short because of products
    // that were left out of it.
    const forgotten = productsWithIds(bought).filter(
      ({ id, isBehindCounter }) => !isBehindCounter && !inBasket.includes(id),
    );
    // Pages count from 0: with a size of 30, page 1 holds items 30 to 59, and a page past the end
    // is empty.
    return catalogueItems(
      { shop, customer, contexts: body.storeContexts },
      forgotten.slice(page * size, (page + 1) * size),
    );
  }),

  post('/orders/api/v4/carts/review-backups', {
    body: v.object({ cartIds: v.array(v.string()) }),
  }).answers<ReviewBackupsResponse>(({ shop, customer, body }) => {
    const carts = ownCarts(shop, customer, body.cartIds);
    // The request names no stores, so the products are looked up at the stores kept on the carts
    // themselves.
    const shopper = { shop, customer, contexts: storesWithIds(carts.flatMap(({ storeIds = [] }) => storeIds)) };
    const recordsOf = (ids: string[]) => catalogueItems(shopper, productsWithIds(ids)).items;
    // Products that hide their backups appear in neither of the two lists.
    const reviewed = recordsOf(productIdsOf(carts)).filter(({ hideBackUps }) => !hideBackUps);
    return {
      productsWithoutBackup: reviewed.flatMap((product) => (product.alternativeProduct ? [] : { product })),
      productsWithBackup: reviewed.flatMap((product) => {
        if (!product.alternativeProduct) return [];
        // A customer may have chosen "don't replace" without naming a product; `backup` is then
        // null, and the product still counts as one with a backup.
        const { productId = '', dontReplace = false } = product.alternativeProduct;
        return { product, backup: recordsOf([productId])[0] ?? null, doNotReplace: dontReplace };
      }),
    };
  }),

  post('/orders/api/v1/tvlicence/verify', {
    body: v.object({
      cartId: text,
      productCode: v.picklist([1, 6, 7, 40]),
      customerId: v.optional(v.string()),
      accountNumber: v.nullish(v.number()),
    }),
  }).answers<Success>(({ shop, customer, body }) => {
    const cart = ownCart(shop, customer, body.cartId);
    // The customer's ID goes before the account number. With neither, the text is empty and the
    // next check refuses it.
    const number = String(body.customerId ?? body.accountNumber ?? '');
    if (!number) refuse(422, { error: { errorCode: 'TV001', errorMessage: 'An ID or account number is required.' } });
    // The last four digits decide the outcome, so either answer can be had by choice of number:
    // 8804120000 is refused and 8804120001 passes.
    if (number.endsWith('0000')) {
      refuse(422, { error: { errorCode: 'TV104', errorMessage: 'No paid-up TV licence was found for this number.' } });
    }
    // Reached only when both checks above have passed, because `refuse` doesn't return. The flag
    // is set on the stored cart, so later answers show it.
    cart.tvLicenceVerified = true;
    return { success: true };
  }),

  get('/customer/config/kudo-savings-plus/basket-banner-v2').answers<Record<string, KudoSavingsPlusBanner>>(() => {
    // The threshold is kept in cents, and the banner speaks of rands.
    const amount = FREE_DELIVERY_FROM / 100;
    const achievedOfferText = 'You get FREE delivery with Kudo Savings Plus';
    const missedOfferText = `Spend R${amount} or more on this delivery to get it FREE`;
    return Object.fromEntries(
      cartOptions.map((serviceOptionId) => [
        serviceOptionId,
        { serviceOptionId, amount, achievedOfferText, missedOfferText },
      ]),
    );
  }),
];
