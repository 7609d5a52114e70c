/*
 * Books a collection of delivered items. The request is checked against the schema, then against
 * the customer's order and address, then line by line, and last against the store's free hours;
 * only when all of this holds is a group with one return stored and its first status set. Refusals
 * come in two kinds: a 403 for ids that belong to someone else, and a declined answer with a
 * message the customer can read. Either one throws, so a refused booking leaves no trace in the
 * state.
 */
import type { SubmitReturnResponse } from 'kad-contracts/returns';
import * as v from 'valibot';
import { storeContextsAt } from '../catalogue/stores';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import { post } from '../core/route';
import { integer, mobile, storeContexts, text } from '../core/schemas';
import { sumOf } from '../core/sumOf';
import { calledGroup, type GroupContext } from '../orders/orderGroups';
import { isDelivered } from '../orders/statuses';
import { isSlotFree } from './collectionSlots';
import { eligibilityOf, isSpokenFor, MIN_RETURN_VALUE, offersCollection, paidPerUnit } from './eligibility';
import { setStatus } from './progress';
import { collectionReasonsFor } from './reasons';
import { deliveredLinesOf } from './returnableOrders';
import { lineValueOf, nextReturnReference, type StoredReturn, type StoredReturnGroup } from './returnGroups';

export const refundMethod = v.picklist(['wallet', 'original-method']);

/**
 * The pattern allows only full hours with an explicit offset, as places are counted by the hour.
 * It would still let month 13 through, hence the second check with `Date.parse`.
 */
const timeWithOffset = v.pipe(
  v.string(),
  v.regex(/^\d{4}-\d\d-\d\dT\d\d:00:00[+-]\d\d:\d\d$/, 'No full hour with its offset'),
  v.check((time) => !Number.isNaN(Date.parse(time)), 'No date'),
);

const returnItem = v.object({
  orderItemId: text,
  quantity: integer(1),
  returnReasonId: text,
  images: v.pipe(v.array(text), v.maxLength(3)),
  additionalNotes: v.string(),
});

const submission = v.object({
  orderGroupId: text,
  storeContexts,
  collectionNote: v.string(),
  mobile,
  returnItems: v.pipe(v.array(returnItem), v.nonEmpty()),
  collectionSlot: v.object({ start: timeWithOffset, end: timeWithOffset }),
  addressId: text,
  contactId: text,
  refundType: refundMethod,
});

/** The app shows the message to the customer. */
function decline(message: string): never {
  // Status 200, so that the app gets a normal answer with `success: false`. `refuse` does not
  // return, which lets `decline` stand after `??` below.
  refuse(200, { success: false, error: { message } });
}

export const submitRoute = post('/returns/api/v1/returns/submit', { body: submission }).answers<SubmitReturnResponse>(
  ({ shop, customer, body }) => {
    if (body.contactId !== customer.identifier) refuse(403, 'This is another customer’s id');
    const ordered = calledGroup({ shop, customer, params: { id: body.orderGroupId } });
    const address =
      customer.addresses.find(({ identifier }) => identifier === body.addressId) ??
      refuse(403, 'This is not one of the customer’s addresses');
    // Both the stores the app sent and the stores found for the saved address must offer
    // collection, so the request's own list is not enough.
    if (!offersCollection(body.storeContexts) || !offersCollection(storeContextsAt(address.coordinates)))
      decline('We do not collect returns at this address.');

    const lines = body.returnItems.map((wanted) => checkedLine(ordered, wanted));
    const items = lines.map(({ item }) => item);
    // Each line is checked alone against the delivered quantity, so the same item listed twice
    // could exceed it: two lines of 2 would both pass when 3 were delivered.
    if (new Set(items.map(({ orderItemId }) => orderItemId)).size < items.length) decline('An item is listed twice.');
    // The minimum counts the price paid after deals, and the limit itself passes: 2 items at 5000
    // cents make 10000 and are accepted, 2 at 4999 are not.
    if (sumOf(items, lineValueOf) < MIN_RETURN_VALUE) decline('This return is below the minimum value.');

    // A start of 09:00 with offset +02:00 takes the place of hour 9, while `Date.parse` below
    // stores the instant 07:00 UTC.
    const { start, end } = body.collectionSlot;
    // By the phone's wall clock, on which the customer chose the hour.
    const place = { day: start.slice(0, 10), hour: Number(start.slice(11, 13)) };
    // The schema demands at least one item, so the fallback only satisfies the type.
    const storeId = lines[0]?.storeId ?? '';
    if (!isSlotFree(shop, storeId, place)) decline('This collection time is no longer available.');

    // `reachedAt` starts empty because `setStatus` fills in the first time. The address is copied,
    // so replacing a field of the saved one later does not move a booked collection.
    const record: StoredReturn = {
      id: newObjectId(),
      storeId,
      statusCode: 'return-request',
      reachedAt: {},
      items,
      address: { ...address },
      slot: { ...place, start: Date.parse(start), end: Date.parse(end) },
      refundMethod: body.refundType,
      collectionFee: 0,
      contactNumber: body.mobile,
      collectionNote: body.collectionNote,
    };
    const { groups } = shop.state.returns;
    // The reference is worked out from the number of groups before this one is added: with 2
    // groups it is 730114 + 6 = 730120.
    const group: StoredReturnGroup = {
      id: newObjectId(),
      uid: customer.uid,
      reference: nextReturnReference(groups),
      orderGroupId: body.orderGroupId,
      createdAt: shop.now(),
      returns: [record],
      peekaboo: { pending: false, done: false },
    };
    // Added at the front, because readers rely on newest first. It has to be stored before the
    // status is set, since the scheduled job finds the return through the state.
    groups.unshift(group);
    setStatus({ shop, customer, group, record }, 'return-request');
    return { success: true, returnIds: [record.id] };
  },
);

/**
 * Checks one wanted line and returns the item to store together with its store. Price and product
 * come from the order, never from the request.
 */
function checkedLine({ shop, group }: GroupContext, wanted: v.InferOutput<typeof returnItem>) {
  const { orderItemId, quantity } = wanted;
  const { order, item, product } =
    group.orders
      .filter(isDelivered)
      .flatMap((order) => deliveredLinesOf(order).map((line) => ({ ...line, order })))
      .find(({ item }) => item.id === orderItemId) ?? decline('An item was not delivered with this order.');
  // `canCollect` keeps its default of true here, as the route has already checked that the address
  // offers collection.
  if (eligibilityOf(product) !== 'collection') decline(`${product.name} cannot be collected.`);
  if (isSpokenFor(shop, item)) decline(`${product.name} has already been returned or credited.`);
  if (quantity > item.resolved) decline(`Only ${item.resolved} of ${product.name} can be returned.`);

  // The reasons depend on the order's delivery time, so one that is known but has run out is found
  // and then declined with its own message.
  const { reason, selectable, pictureRequired } =
    collectionReasonsFor(shop, order).find(({ id }) => id === wanted.returnReasonId) ??
    decline(`Please choose another reason for ${product.name}.`);
  if (!selectable) decline(`It is too late to return ${product.name} for this reason.`);
  if (pictureRequired && wanted.images.length === 0) decline(`Please add a photo of ${product.name}.`);

  // The unit price is fixed at booking. An item of 5000 cents with 1000 off over 3 delivered
  // pieces is stored at 5000 - 333 = 4667.
  return {
    storeId: item.storeId,
    item: { orderItemId, productId: product.id, quantity, pricePerItem: paidPerUnit(item), reason },
  };
}
