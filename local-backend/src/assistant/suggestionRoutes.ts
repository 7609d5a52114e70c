/*
 * Serves the suggestion cards page by page and records what customers do with them. A request for
 * recommendations is checked by shopperOf, page 1 deals a new list, and the page is then cut from
 * that list and joined with catalogue data. Interactions change the same stored suggestions, so
 * they decide what the next deal leaves out.
 */
import type { Success } from 'kad-contracts/common';
import type { NimbiRecommendation } from 'kad-contracts/suggestions';
import * as v from 'valibot';
import { catalogueItems } from '../catalogue/productItem';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import { integer, mobile, queryInteger, text } from '../core/schemas';
import { customerWithMobile, seededCustomer } from '../customer/customer';
import { requireOwnId } from '../gateway/credentials';
import { promotionalParameters, shopperFields, shopperOf } from './shopper';
import { cardIcons, cardStyles } from './suggestionCards';
import { cardsLeft, dealFrom, interact, servePage, suggestionsOf } from './suggestions';

const SMART_CART = '/assistant/api/v1/smart-cart';

const interaction = v.object({
  userId: text,
  action: v.object({ cardId: text, type: v.picklist(['UNDO', 'DISMISS', 'ADD_TO_CART']) }),
});

export const suggestionRoutes = [
  post(`${SMART_CART}/recommendations`, {
    query: v.object({ page_number: queryInteger(1) }),
    body: v.object({ ...shopperFields, promotionalParameters, lastCardPos: v.optional(integer(), 0) }),
  }).answers<NimbiRecommendation>((call) => {
    const { shop, customer, query, body } = call;
    const shopper = shopperOf(call);
    const suggestions = suggestionsOf(shop, customer);
    // Only page 1 deals. Later pages are cut from the list it stored, so this has to come before
    // servePage.
    if (query.page_number === 1) dealFrom(suggestions, body.lastCardPos);
    const { page, cardsRemaining } = servePage(suggestions, query.page_number);
    const { items, bonusBuys } = catalogueItems(
      shopper,
      page.map(({ product }) => product),
    );
    // The seeded customer 7 gets the other card set; it changes this field only, not the cards.
    const cardSetType = customer.uid === seededCustomer(shop, 7).uid ? 'QUALITY_SET' : 'FOLLOW_UP_SET';
    const recommendations = page.flatMap(({ cardId, label, product }) => {
      const productMetadata = items.find(({ id }) => id === product.id);
      // A card whose product has no catalogue item is left out, so a page can hold fewer than ten.
      // cardsRemaining does not count such cards separately.
      return productMetadata ? [{ cardId, cardSetType, label, productMetadata } as const] : [];
    });
    return { recommendations, session: { cardsRemaining }, cardStyles, cardIcons, bonusBuys };
  }),

  post(`${SMART_CART}/interactions`, { body: v.array(interaction) }).answers<Success>(({ shop, customer, body }) => {
    const suggestions = suggestionsOf(shop, customer);
    for (const { userId, action } of body) {
      requireOwnId(customer, userId);
      // The order keeps swiped cards too, so an UNDO of a dismissed card passes this check.
      if (!suggestions.order.includes(action.cardId)) refuse(404, 'No such card was dealt today');
      interact(suggestions, action);
    }
    return { success: true };
  }),

  get('/local/suggestions', { query: v.object({ mobile }) }).answers<{ cardId: string; name: string }[]>(
    ({ shop, query }) =>
      cardsLeft(suggestionsOf(shop, customerWithMobile(shop, query.mobile))).map(({ cardId, product }) => ({
        cardId,
        name: product.name,
      })),
  ),
];
