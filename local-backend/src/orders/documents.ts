/*
 * Answers requests for an invoice or a credit note by e-mail. One factory makes both routes: it
 * checks that the document exists for the order or return, then records it under the customer's
 * uid. Whether an order has one is read from the permissions in the same answers the app receives.
 */
import type { Success } from 'kad-contracts/common';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { post } from '../core/route';
import { email } from '../core/schemas';
import type { Shop } from '../core/shop';
import { entryOf } from '../core/stored';
import type { Customer } from '../customer/customer';
import { hasCreditNote, ownReturnGroup } from '../returns/returnGroups';
import { groupAnswer, orderAnswer } from './answers';
import { calledGroup, calledOrder } from './orderGroups';
import { ORDERS } from './paths';

/** No e-mail leaves this machine: what would have been sent is kept for `/local/account`. */
export interface SentDocument {
  kind: 'invoice' | 'credit-note';
  /** Of the order or the return group that it is about. */
  id: string;
  email: string;
}

/**
 * Appends without looking for an earlier copy, so asking twice records two documents.
 */
export function sendDocument({ state }: Shop, { uid }: Customer, document: SentDocument) {
  entryOf(state.orders.documents, uid, () => []).push(document);
}

const body = v.object({ email, domain: v.optional(v.literal('returns')) });

type Call = Parameters<typeof calledOrder>[0];

/**
 * Takes only the id of an order. The credit note goes through calledGroup, which accepts the id of
 * the group or of one of its orders.
 */
const hasInvoice = (call: Call) => orderAnswer(calledOrder(call)).permissions?.canRequestInvoice;

/** One credit note is for all deliveries of a group. */
const isCredited = (call: Call) =>
  groupAnswer(calledGroup(call)).orders?.some(({ permissions }) => permissions?.canRequestCreditNote);

const documentRoute = (kind: SentDocument['kind'], isOnOrder: typeof hasInvoice) =>
  post(`${ORDERS}/:id/${kind}`, { body }).answers<Success>(({ body: { email, domain }, ...call }) => {
    const { id } = call.params;
    // A return can have a credit note but no invoice, so an invoice with the domain `returns` ends
    // in 409. An order id that is unknown or another customer's is refused earlier, with 404 or
    // 403.
    const exists =
      domain === 'returns'
        ? kind === 'credit-note' && hasCreditNote(ownReturnGroup(call.shop, call.customer, id))
        : isOnOrder(call);
    if (!exists) refuse(409, `This ${domain ? 'return' : 'order'} has no ${kind}`);
    sendDocument(call.shop, call.customer, { kind, id, email });
    return { success: true };
  });

export const documentRoutes = [documentRoute('invoice', hasInvoice), documentRoute('credit-note', isCredited)];
