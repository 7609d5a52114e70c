/*
 * Turns stored returns into the three answers the app reads: the details of one return, its
 * tracking, and a group with its returns. All of them take their times from one helper and their
 * title or steps from the status functions, so the views agree with each other. Nothing is written
 * here; the answers are worked out afresh from the record, the catalogue and the driver on each
 * call.
 */
import type { ReturnDetails, ReturnGroup, ReturnTrackingStatus } from 'kad-contracts/returns';
import { productWithId } from '../catalogue/products';
import { storeWithId } from '../catalogue/stores';
import { MINUTE_MS } from '../core/durations';
import { driverFor } from '../orders/progress/drivers';
import {
  hasApprovedItems,
  lineValueOf,
  type ReturnContext,
  type StoredReturn,
  type StoredReturnGroup,
} from './returnGroups';
import { statusOf, stepsOf } from './statuses';

/**
 * How long the drive to the customer is said to take, used only for the ETA.
 */
const TRIP_MS = 3 * MINUTE_MS;

/**
 * Picks the times out of the record. A status that was not reached has no entry in `reachedAt`, so
 * its timestamp stays undefined. The slot's `day` and `hour` are left out, as they only serve the
 * capacity count.
 */
function timesOf({ slot: { start, end }, reachedAt }: StoredReturn) {
  const departed = reachedAt['driver-departed'];
  // Until the driver departs, the ETA is the end of the booked slot. A driver who departs at 10:00
  // gives 10:03, even if the slot runs until 11:00.
  return {
    collectionSlot: { start, end },
    eta: departed ? departed + TRIP_MS : end,
    collectedTimestamp: reachedAt['return-collected'],
    returnCompleteTimestamp: reachedAt['return-complete'],
    cancelledTimestamp: reachedAt.cancelled,
    failedTimestamp: reachedAt.failed,
  };
}

/**
 * Joins the record with the group's reference and the customer's current address book. If the
 * address has since been deleted, the instruction falls back to the copy in the record.
 */
export function returnAnswer({ customer, group, record }: ReturnContext): ReturnDetails {
  const { refundMethod, collectionFee, contactNumber, collectionNote } = record;
  const { identifier, fullAddress, coordinates } = record.address;
  // The place stays as it was booked; the instruction follows the saved address.
  const { addressInstruction } = customer.addresses.find((each) => each.identifier === identifier) ?? record.address;
  return {
    ...timesOf(record),
    reference: group.reference,
    orderGroupId: group.orderGroupId,
    createdOn: new Date(group.createdAt).toISOString(),
    statusTitle: statusOf(record).statusTitle,
    refundMethod,
    collectionFee,
    contactNumber,
    collectionNote,
    hasApprovedItems: hasApprovedItems(record),
    address: { id: identifier, identifier, fullAddress, coordinates, addressInstruction, deliveryNotes: '' },
    returnItems: record.items.map((item) => {
      const { productId: id, quantity, reason, status, declineReason } = item;
      // A product that the catalogue does not find leaves name and image undefined instead of
      // failing the whole answer.
      const product = { id, name: productWithId(id)?.name, imageId: productWithId(id)?.imageId };
      return { product, price: lineValueOf(item), quantity, selectedQuantity: quantity, reason, status, declineReason };
    }),
  };
}

/** `origin` is this server as the caller reaches it. */
export function trackingAnswer({ group, record }: ReturnContext, origin: string): ReturnTrackingStatus {
  const { collectionSlot, eta } = timesOf(record);
  const { driver, reachedAt } = record;
  // The driver's name, plate and picture are looked up by service option and not kept in the
  // record. `record.driver` holds only the position, and its presence decides whether `delivery`
  // is filled at all.
  const { name, registrationNumber, imageURL } = driverFor({ serviceOptionId: 'one-day-collection' });
  return {
    returnId: record.id,
    returnGroupId: group.id,
    serviceOptionId: 'one-day-collection',
    ETA: eta,
    collectionSlot,
    collectionPromise: collectionSlot.end,
    currentStatus: statusOf(record),
    statuses: stepsOf(record),
    delivery: driver && {
      driverName: name,
      registrationNumber,
      imageURL: `${origin}${imageURL}`,
      driverCoordinates: driver.coordinates,
      storeCoordinates: storeWithId(record.storeId)?.coords,
      departedTime: reachedAt['driver-departed'],
      arrivedTime: reachedAt['return-arrived'],
      collectedTime: reachedAt['return-collected'],
      finalStopPerformed: true,
    },
  };
}

/**
 * The short form for lists: items carry just a price and an image. The price is that of the whole
 * line, so 2 items at 6000 cents show 12000.
 */
export const returnGroupAnswer = (group: StoredReturnGroup): ReturnGroup => ({
  returnGroupId: group.id,
  reference: group.reference,
  createdTimestamp: group.createdAt,
  returnPeekaboo: group.peekaboo,
  profileReturns: group.returns.map((record) => ({
    ...timesOf(record),
    id: record.id,
    statusCode: record.statusCode,
    statusTitle: statusOf(record).statusTitle,
    returnItems: record.items.map((item) => ({
      price: lineValueOf(item),
      imageId: productWithId(item.productId)?.imageId,
    })),
  })),
});
