/*
 * Takes the calls about problems with an order and passes them to the claim rules. A schema checks
 * the shape of a body first, then calledOrder finds the order for the customer who calls, and the
 * checks on items and dates work on that context. Credit requests and missing deliveries are
 * decided in other modules, while feedback and photo counts are handled here. Photos have to
 * arrive before the claim they belong to, because accepting a claim picks up the counts that are
 * waiting.
 */
import type { ClaimReasonsResponse, CreditRequestResponse, DeliveryNotReceivedResponse } from 'kad-contracts/claims';
import type { Success } from 'kad-contracts/common';
import * as v from 'valibot';
import { post } from '../core/route';
import { integer, mobile, text } from '../core/schemas';
import { customerWithMobile } from '../customer/customer';
import { calledOrder } from '../orders/orderGroups';
import { ORDERS } from '../orders/paths';
import { isDelivered } from '../orders/statuses';
import { creditReasons } from '../returns/reasons';
import { acceptClaim, itemOf, refuseClaim } from './claims';
import { claimWindowEnd, creditIssues, damagedItemReason } from './credits';
import { reportMissing } from './missingDelivery';

/**
 * Turns away an empty list, so the handlers can count on at least one entry.
 */
const someOf = <Entries extends v.ObjectEntries>(entries: Entries) => v.pipe(v.array(v.object(entries)), v.nonEmpty());

export const claimRoutes = [
  post('/orders/api/v1/order-issues-v2', {
    body: v.object({
      orderId: text,
      orderItemId: text,
      platformType: v.literal('customer-app'),
      showInApp: v.boolean(),
    }),
  }).answers<ClaimReasonsResponse>(({ shop, customer, body: { orderId, orderItemId, showInApp } }) => {
    // The order id comes in the body here, so it is handed on in the shape of a path parameter.
    const context = calledOrder({ shop, customer, params: { id: orderId } });
    // Called for its refusal alone: an item that is not in this order ends the call before any
    // reason is given.
    itemOf(context, orderItemId);
    const validUntil = claimWindowEnd(context.group);
    // The damaged item reason goes out without validUntil, as its period is longer than the claim
    // window and runs from the delivery of its own order.
    const items = showInApp ? creditReasons.map((reason) => ({ ...reason, validUntil })) : [damagedItemReason];
    return { success: true, items };
  }),

  post(`${ORDERS}/:id/issues`, {
    body: v.object({
      issues: someOf({
        issueId: text,
        orderItemId: text,
        quantity: integer(1),
        additionalNotes: v.optional(v.string()),
      }),
    }),
  }).answers<CreditRequestResponse>(({ body, ...call }) => creditIssues(calledOrder(call), body.issues)),

  post('/orders/api/v3/issues/:id/feedback', {
    body: v.object({ issues: someOf({ customerFeedback: text, orderItemId: text }) }),
  }).answers<Success>(({ body: { issues }, ...call }) => {
    const context = calledOrder(call);
    if (!isDelivered(context.order)) refuseClaim('This order has not been delivered');
    // Checks all items before anything is recorded, so one wrong item leaves no claim behind.
    for (const { orderItemId } of issues) itemOf(context, orderItemId);
    acceptClaim(context, { kind: 'feedback', amount: 0, issues });
    return { success: true };
  }),

  // Only the number of photos is kept. A second upload for an item replaces the first.
  post('/orders/api/v3/orders/:id/issues/image-upload', {
    body: v.object({ issuesImages: someOf({ subOrderId: text, orderItemId: text, image: text, fileType: text }) }),
  }).answers<Success>(({ body: { issuesImages }, ...call }) => {
    const context = calledOrder(call);
    for (const { orderItemId, subOrderId } of issuesImages) {
      const item = itemOf(context, orderItemId);
      // The item's own id is accepted in place of its sub-order id.
      if (subOrderId !== item.subOrderId && subOrderId !== item.id) refuseClaim('This item is not part of the order');
      // Counts over the whole call: two photos of one item give 2, and the second pass of the loop
      // writes the same 2 again instead of adding to it.
      const photos = issuesImages.filter((photo) => photo.orderItemId === item.id);
      call.shop.state.claims.waitingPhotos[item.id] = photos.length;
    }
    return { success: true };
  }),

  post(`${ORDERS}/:id/delivery-not-received`).answers<DeliveryNotReceivedResponse>((call) => ({
    success: true,
    items: reportMissing(calledOrder(call)),
  })),

  post('/local/claims', { body: v.object({ mobile, allowed: v.boolean() }) }).answers<void>(({ shop, body }) => {
    // The flag is the reverse of what is sent. creditIssues reads it before it tells damage from
    // other reasons, so it stops both kinds of credit.
    customerWithMobile(shop, body.mobile).isBarredFromClaims = !body.allowed;
  }),
];
