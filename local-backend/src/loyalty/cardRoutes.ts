import type { PaymentCardsResponse } from 'kad-contracts/plan';
import { HttpReply, refuse } from '../core/reply';
import { get, post } from '../core/route';
import { cardForm, newCardTicket, submitCardForm } from '../payments/addCardRoutes';
import { type BankCard, cardsOf } from '../payments/cards';
import { addCardPage, cardAddedPage, formEndedPage } from '../payments/pages/addCardPage';
import { openToFrames } from '../payments/pages/page';

const FORM = '/customer/cards/add';
const SUCCESS = '/customer/cards/Success';

/** The payments service's cards, as the gateway lists them and the customer service adds to them. */
export const cardRoutes = [
  get('/gateway/dsl/paymentCards', { access: 'identity', key: 'API_KEY_KUDO_SAVINGS' }).answers<PaymentCardsResponse>(
    ({ shop, customer }) => {
      const rank = ({ token, isDefault }: BankCard) => {
        if (shop.state.loyalty.addedCards.includes(token)) return 0;
        return isDefault ? 1 : 2;
      };
      const cards = cardsOf(shop, customer).toSorted((one, other) => rank(one) - rank(other));
      return { response: { cards, userId: customer.identifier } };
    },
  ),

  get('/customer/customers/:customerId/cards/add').answers<HttpReply>(({ shop, customer, headers }) => {
    if (!headers.userid) refuse(400, 'The header userid is missing');
    return addCardPage({ action: `${FORM}/${newCardTicket(shop, customer)}`, withoutTerms: true });
  }),

  post(`${FORM}/:ticket`, { access: 'open', body: cardForm }).answers<HttpReply>(({ shop, params, body }) => {
    const outcome = submitCardForm(shop, params.ticket, body);
    if (!outcome) return formEndedPage();
    const { card, errors } = outcome;
    if (!card) return addCardPage({ action: `${FORM}/${params.ticket}`, typed: body, errors, withoutTerms: true });
    shop.state.loyalty.addedCards.push(card.token);
    return new HttpReply(303, undefined, { location: SUCCESS, ...openToFrames });
  }),

  get(SUCCESS, { access: 'open' }).answers<HttpReply>(cardAddedPage),
];
