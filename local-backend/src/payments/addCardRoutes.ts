/*
 * Lets a customer add a card through a web form. Opening the form issues a ticket, which becomes
 * part of the address that the form posts to; the post itself is open, and the ticket leads back
 * to the customer. Tickets live in the shop's payments state and stop working once a card is saved
 * or their time is up.
 */
import * as v from 'valibot';
import { MINUTE_MS } from '../core/durations';
import { newObjectId } from '../core/objectId';
import type { HttpReply } from '../core/reply';
import { get, post } from '../core/route';
import type { Shop } from '../core/shop';
import { type Customer, findByUid } from '../customer/customer';
import { addCard, hasExpired, newCard } from './cards';
import { addCardPage, type CardForm, cardAddedPage, formEndedPage } from './pages/addCardPage';

const ADD_CARD = '/payments/api/v1/payment/cards/add';
const FORM_LIFETIME_MS = 30 * MINUTE_MS;

/** A form cannot send the customer's token, so its address holds a ticket that is good for one card. */
export interface CardTicket {
  id: string;
  uid: string;
  expiresAt: number;
}

/**
 * Missing fields become empty text, so submitCardForm can report them one by one instead of the
 * schema rejecting the whole form.
 */
export const cardForm = v.pipe(
  v.string(),
  v.transform((encoded): CardForm => {
    const fields = new URLSearchParams(encoded);
    const read = (name: keyof CardForm) => fields.get(name)?.trim() ?? '';
    return { number: read('number'), name: read('name'), expiry: read('expiry'), cvv: read('cvv') };
  }),
);

export const addCardRoutes = [
  get(ADD_CARD).answers<HttpReply>(({ shop, customer }) =>
    addCardPage({ action: `${ADD_CARD}/${newCardTicket(shop, customer)}` }),
  ),

  post(`${ADD_CARD}/:ticket`, { access: 'open', body: cardForm }).answers<HttpReply>(({ shop, params, body }) => {
    const outcome = submitCardForm(shop, params.ticket, body);
    // Undefined means that no live ticket led to a customer. With errors the form comes back under
    // the same ticket, so it can be corrected and sent again.
    if (!outcome) return formEndedPage();
    const { errors } = outcome;
    return errors ? addCardPage({ action: `${ADD_CARD}/${params.ticket}`, typed: body, errors }) : cardAddedPage();
  }),
];

export function newCardTicket(shop: Shop, { uid }: Customer) {
  const ticket = { id: newObjectId(), uid, expiresAt: shop.now() + FORM_LIFETIME_MS };
  // Expired tickets are dropped whenever a new one is added.
  shop.state.payments.cardTickets = [...liveTickets(shop), ticket];
  return ticket.id;
}

/** Saves the card or tells what is wrong with it. Nothing for a ticket that is used up or too old. */
export function submitCardForm(shop: Shop, ticketId: string, form: CardForm) {
  const ticket = liveTickets(shop).find(({ id }) => id === ticketId);
  const customer = ticket && findByUid(shop, ticket.uid);
  if (!customer) return undefined;

  const expiry = readExpiry(form.expiry);
  const errors: Partial<CardForm> = {};
  if (!/^\d{13,19}$/.test(form.number.replaceAll(' ', ''))) errors.number = 'Enter the long number on your card';
  if (!form.name) errors.name = 'Enter the name as it stands on your card';
  if (!expiry) errors.expiry = 'Enter month and year';
  else if (hasExpired(shop, expiry)) errors.expiry = 'This card has expired';
  if (!/^\d{3,4}$/.test(form.cvv)) errors.cvv = 'Enter 3 or 4 digits';
  // Errors are gathered up to here so that the form can show them together. Testing expiry as well
  // narrows its type for newCard.
  if (!expiry || Object.keys(errors).length > 0) return { errors };

  const card = newCard(form.number, form.name, expiry);
  addCard(shop, customer, card);
  // Only a saved card uses up the ticket. Comparing by identity works because liveTickets filters
  // the array without copying the tickets.
  shop.state.payments.cardTickets = liveTickets(shop).filter((each) => each !== ticket);
  return { card };
}

const liveTickets = (shop: Shop) => shop.state.payments.cardTickets.filter(({ expiresAt }) => expiresAt > shop.now());

/** "03/29", "3/2029" or "0329" */
function readExpiry(typed: string) {
  // A 20 before the year is skipped only if two more digits follow: '3/2029' gives 3 and 29, while
  // '1220' gives 12 and 20, so December 2020.
  const [, month, year] = /^(0?[1-9]|1[0-2]) ?\/? ?(?:20)?(\d\d)$/.exec(typed) ?? [];
  return month ? { expiryMonth: month.padStart(2, '0'), expiryYear: `20${year}` } : undefined;
}
