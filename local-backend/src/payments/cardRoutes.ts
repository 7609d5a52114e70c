/*
 * Lists and removes a customer's saved cards, sets the default one, and tells which payment
 * methods are on offer and whether a card needs its CVV. Tokens are looked up among the customer's
 * own cards, so one that is not there ends in a 403.
 */
import type { Success } from 'kad-contracts/common';
import type { CvvRequiredResponse, PaymentCardsResponse, PaymentMethodsResponse } from 'kad-contracts/payments';
import * as v from 'valibot';
import { del, get, post } from '../core/route';
import { text } from '../core/schemas';
import { CUSTOMER } from '../customer/paths';
import { cardsOf, cardWithToken, isChallenged, removeCard } from './cards';
import { paymentMethodsOf } from './methods';

export const cardRoutes = [
  get(`${CUSTOMER}/cards`).answers<PaymentCardsResponse>(({ shop, customer }) => ({
    success: true,
    cards: cardsOf(shop, customer),
  })),

  del(`${CUSTOMER}/cards/:token`).answers<Success>(({ shop, customer, params }) => {
    removeCard(shop, customer, cardWithToken(shop, customer, params.token));
    return { success: true };
  }),

  post(`${CUSTOMER}/cards/default/:reference`).answers<Success>(({ shop, customer, params: { reference } }) => {
    const cards = cardsOf(shop, customer);
    // The reference may be a masked number or a token. The masked number is tried first; if two
    // cards share it, the newer one wins, since cardsOf lists the newest first.
    const chosen =
      cards.find(({ maskedCardNumber }) => maskedCardNumber === reference) ?? cardWithToken(shop, customer, reference);
    // This writes to the stored cards themselves. The chosen card is one of them, so exactly one
    // ends up as the default.
    for (const card of cards) card.isDefault = card === chosen;
    return { success: true };
  }),

  get('/orders/api/v1/orders/payment/methods').answers<PaymentMethodsResponse>(({ shop, customer }) =>
    paymentMethodsOf(shop, customer),
  ),

  post('/payments/api/v1/payment/is-cvv-required', {
    body: v.object({ cardToken: text }),
  }).answers<CvvRequiredResponse>(({ shop, customer, body }) => ({
    isCVVRequired: isChallenged(cardWithToken(shop, customer, body.cardToken)),
  })),
];
