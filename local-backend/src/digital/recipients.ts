/*
 * Keeps the phone numbers a customer has saved for top-ups. Each handler gets the customer's list
 * through recipientsOf, which starts it with the customer's own number, and then reads it or
 * changes that array and its entries in place. Changes are checked first, and a refusal leaves
 * through turnDown before anything is touched. The own number stays at index 0 and is told apart
 * by canDelete being false.
 */
import type { Success } from 'kad-contracts/common';
import type { RecipientInput, RecipientResponse, RecipientsResponse, SavedRecipient } from 'kad-contracts/recipients';
import * as v from 'valibot';
import { newObjectId } from '../core/objectId';
import { del, get, post, put } from '../core/route';
import { queryInteger, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import { entryOf } from '../core/stored';
import type { Customer } from '../customer/customer';
import { turnDown } from './purchases';

const RECIPIENTS = '/customer/users/api/v1/recipients';

const input = v.object({ name: v.pipe(v.string(), v.trim(), v.nonEmpty()), mobile: text });

export const ownNumberOf = ({ firstName, lastName, mobile }: Customer): SavedRecipient => ({
  id: newObjectId(),
  name: `${firstName} ${lastName}`,
  mobile,
  canDelete: false,
});

/** The customer's own number, then the newest first. */
export const recipientsOf = ({ state }: Shop, customer: Customer) =>
  entryOf(state.digital.recipients, customer.uid, () => [ownNumberOf(customer)]);

/**
 * Pages count from 1: page 2 of size 10 is slice(10, 20), and a page past the end is an empty
 * list.
 */
export const recipientRoutes = [
  get(RECIPIENTS, { query: v.object({ page: queryInteger(1), size: queryInteger(1) }) }).answers<RecipientsResponse>(
    ({ shop, customer, query: { page, size } }) => ({
      success: true,
      recipients: recipientsOf(shop, customer).slice((page - 1) * size, page * size),
    }),
  ),

  post(RECIPIENTS, { body: input }).answers<RecipientResponse>(({ shop, customer, body }) => {
    const saved = recipientsOf(shop, customer);
    checkNumber(body, saved);
    const recipient = { id: newObjectId(), ...body, canDelete: true };
    // Index 1 puts the newcomer behind the own number and ahead of the older ones.
    saved.splice(1, 0, recipient);
    return { success: true, recipient };
  }),

  put(`${RECIPIENTS}/:id`, { body: v.object({ data: input }) }).answers<RecipientResponse>(
    ({ shop, customer, params, body: { data } }) => {
      const saved = recipientsOf(shop, customer);
      const recipient = withId(saved, params.id);
      // An unchanged number skips the checks, or it would be found in the list as its own
      // duplicate. This also lets the own number be renamed.
      if (data.mobile !== recipient.mobile) {
        if (!recipient.canDelete) turnDown(409, 'Your own number cannot be changed here.');
        checkNumber(data, saved);
      }
      // The input holds only a name and a mobile, so id and canDelete survive the assignment.
      return { success: true, recipient: Object.assign(recipient, data) };
    },
  ),

  del(`${RECIPIENTS}/:id`).answers<Success>(({ shop, customer, params }) => {
    const saved = recipientsOf(shop, customer);
    const recipient = withId(saved, params.id);
    if (!recipient.canDelete) turnDown(409, 'Your own number cannot be removed.');
    saved.splice(saved.indexOf(recipient), 1);
    return { success: true };
  }),
];

const withId = (saved: SavedRecipient[], id: string) =>
  saved.find((each) => each.id === id) ?? turnDown(404, 'This recipient is no longer saved.');

function checkNumber({ mobile }: RecipientInput, saved: SavedRecipient[]) {
  // +27 and nine digits, the first not 0: +27821234567 passes, 0821234567 does not. With one
  // accepted form, the plain comparison below finds duplicates.
  if (!/^\+27[1-9]\d{8}$/.test(mobile)) turnDown(400, 'This is not a South African mobile number.');
  if (saved.some((each) => each.mobile === mobile)) turnDown(409, 'You have already saved this number.');
}
