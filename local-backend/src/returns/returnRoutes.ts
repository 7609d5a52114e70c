/*
 * Lets a customer read, track, edit and cancel returns that are already booked, and page through
 * their return groups. The handlers look records up for the calling customer, through ownReturn,
 * ownReturnGroup or returnGroupsOf, and then build an answer or alter the stored record in place.
 * The three edits share one gate in change, while cancelling has its own, earlier cut-off.
 */
import type { Success } from 'kad-contracts/common';
import type {
  CancelReturnResponse,
  ReturnGroupsResponse,
  ReturnTrackingResponse,
  ReturnWithDetails,
} from 'kad-contracts/returns';
import * as v from 'valibot';
import { originOf } from '../core/origin';
import { refuse } from '../core/reply';
import { get, patch, post } from '../core/route';
import { mobile, queryBoolean, queryInteger, text } from '../core/schemas';
import { returnAnswer, returnGroupAnswer, trackingAnswer } from './answers';
import { refundMethod } from './booking';
import { setStatus } from './progress';
import {
  hasEnded,
  ownReturn,
  ownReturnGroup,
  type ReturnContext,
  returnGroupsOf,
  type StoredReturn,
  type StoredReturnGroup,
} from './returnGroups';
import { hasReached } from './statuses';

const RETURNS = '/returns/api/v1/returns';
const RETURN_GROUPS = '/returns/api/v1/return-groups';
const PAGE_SIZE = 10;

const byId = { query: v.object({ id: text }) };

/**
 * One open return keeps its whole group in progress, even when the others have ended.
 */
const isInProgress = ({ returns }: StoredReturnGroup) => !returns.every(hasEnded);

/**
 * Writes the fields straight into the stored record. Edits stay open until the return has ended or
 * its reachedAt holds 'return-processing-in-progress'. Nothing but refuse keeps the assignment
 * from running after that, so refuse has to leave the function.
 */
function change({ record }: ReturnContext, fields: Partial<StoredReturn>): Success {
  if (hasEnded(record) || hasReached(record, 'return-processing-in-progress'))
    refuse(409, 'This return can no longer be changed');
  Object.assign(record, fields);
  return { success: true };
}

export const returnRoutes = [
  get(`${RETURNS}/app/by-id`, byId).answers<ReturnWithDetails>(({ shop, customer, query }) => ({
    return: returnAnswer(ownReturn(shop, customer, query.id)),
  })),

  get(`${RETURNS}/app/track`, byId).answers<ReturnTrackingResponse>(({ shop, customer, query, headers }) => ({
    item: trackingAnswer(ownReturn(shop, customer, query.id), originOf(headers)),
  })),

  patch(`${RETURNS}/app/refund-method`, { body: v.object({ returnId: text, method: refundMethod }) }).answers<Success>(
    ({ shop, customer, body }) => change(ownReturn(shop, customer, body.returnId), { refundMethod: body.method }),
  ),

  patch(`${RETURNS}/app/contact-number`, { body: v.object({ returnId: text, mobile }) }).answers<Success>(
    ({ shop, customer, body }) => change(ownReturn(shop, customer, body.returnId), { contactNumber: body.mobile }),
  ),

  patch(`${RETURNS}/app/collection-note`, { body: v.object({ returnId: text, note: v.string() }) }).answers<Success>(
    ({ shop, customer, body }) => change(ownReturn(shop, customer, body.returnId), { collectionNote: body.note }),
  ),

  post(`${RETURNS}/cancel`, { body: v.object({ returnId: text }) }).answers<CancelReturnResponse>(
    ({ shop, customer, body }) => {
      const context = ownReturn(shop, customer, body.returnId);
      // Cancelling closes sooner than editing, as soon as a driver has been assigned. The customer
      // gets an ordinary answer with success false here, not the 409 that change gives.
      if (hasEnded(context.record) || hasReached(context.record, 'driver-assigned'))
        return { success: false, message: 'This return can no longer be cancelled.' };
      setStatus(context, 'cancelled');
      return { success: true };
    },
  ),

  get(`${RETURN_GROUPS}/app/user`, {
    query: v.object({ activeOnly: v.optional(queryBoolean), page: v.optional(queryInteger(1), '1') }),
  }).answers<ReturnGroupsResponse>(({ shop, customer, query: { activeOnly, page } }) => {
    // Without activeOnly every group stays in. The filter has to come before the paging, or
    // hasNextPage would count groups that are not shown.
    const groups = returnGroupsOf(shop, customer).filter((group) => !activeOnly || isInProgress(group));
    // Pages count from 1: page 2 takes the groups at index 10 to 19. With 25 groups it has a next
    // page, as 20 < 25, and page 3 has none.
    const shown = groups.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE);
    // The page is cut first and split afterwards, so both lists together hold at most ten groups.
    return {
      hasNextPage: page * PAGE_SIZE < groups.length,
      returns: {
        inProgressReturnGroups: shown.filter(isInProgress).map(returnGroupAnswer),
        completedReturnGroups: shown.filter((group) => !isInProgress(group)).map(returnGroupAnswer),
      },
    };
  }),

  post(`${RETURN_GROUPS}/app/peekaboo/done`, { body: v.object({ returnGroupId: text }) }).answers<Success>(
    ({ shop, customer, body }) => {
      // Only done changes and pending keeps its value. Calling this again leaves the same state.
      ownReturnGroup(shop, customer, body.returnGroupId).peekaboo.done = true;
      return { success: true };
    },
  ),
];
