import type { RefundMethod, ReturnSubmission, SubmitReturnResponse } from 'kad-contracts/returns';
import type { WriteOutcome } from 'kad-engine';
import { submitReturn } from '../../../customer/returns/api';
import { deliveryState } from '../../../store';
import { submitCreditRequestUserfeedback } from '../../credits/api';
import { claimForDelivery, failureOf, failureToTell } from '../../credits/request/submission';
import { isSameItem, itemsOfOrder, type OrderGroupData, type SelectedReturnItem } from '../selection';
import { markAsSent } from '../sentItems';
import { formatIsoWithOffset, type OfferedSlot } from './collectionSlots';
import { askToCheckReturn } from './dialogs';
import type { CollectionPlace } from './useCollectionAddress';

// The two halves of a summary. Each marks its items as sent the moment that the service has them.

export interface ReturnPart extends CollectionPlace {
  orderGroupId: string;
  products: SelectedReturnItem[];
  slot: OfferedSlot;
  collectionNote: string;
  refundType: RefundMethod;
}

export interface CreditPart {
  orderGroupData: OrderGroupData;
  products: SelectedReturnItem[];
  isFeedbackOnly: boolean;
}

/** When an earlier booking turns out to have gone without some of the items, those are booked now. */
export async function bookReturn(part: ReturnPart): Promise<WriteOutcome<SubmitReturnResponse>> {
  const submission = submissionOf(part);
  const productIds = part.products.flatMap(({ productId }) => productId ?? []);
  const outcome = await submitReturn({ submission, productIds, slot: part.slot }, submission.orderGroupId);
  if (outcome === 'signed out' || outcome.state !== 'done') return outcome;
  const booked = outcome.args.submission;
  // The customer may have changed the hour or a quantity since the press that was carried out.
  if (JSON.stringify(booked) !== JSON.stringify(submission)) askToCheckReturn();
  const bookedIds = booked.returnItems.map(({ orderItemId }) => orderItemId);
  markAsSent(bookedIds);
  const products = part.products.filter(({ orderItemId }) => !bookedIds.includes(orderItemId));
  return products.length > 0 ? bookReturn({ ...part, products }) : outcome;
}

function submissionOf({ products, slot, address, ...part }: ReturnPart): ReturnSubmission {
  const { orderGroupId, storeContexts, collectionNote, refundType } = part;
  const customer = deliveryState().user.user;
  return {
    orderGroupId,
    storeContexts,
    collectionNote,
    mobile: customer?.mobile,
    returnItems: products.map((item) => ({
      orderItemId: item.orderItemId,
      quantity: item.selectedQuantity ?? 1,
      returnReasonId: item.selectedReason?.id,
      images: item.damagedProductImages?.map(({ image }) => image) ?? [],
      additionalNotes: item.additionalNotes ?? '',
    })),
    collectionSlot: { start: formatIsoWithOffset(slot.start), end: formatIsoWithOffset(slot.end) },
    addressId: address?.identifier,
    contactId: customer?.identifier,
    refundType,
  };
}

/** One call for each delivery that holds some of the items. `cents` are credited, also when another call has failed. */
export async function sendCredit({ orderGroupData, products, isFeedbackOnly }: CreditPart) {
  const outcomes = await Promise.all(
    orderGroupData.orders.map((order) => {
      const ofOrder = products.filter((item) => itemsOfOrder(order).some(isSameItem(item)));
      if (ofOrder.length === 0) return { cents: 0, failure: undefined };
      return isFeedbackOnly ? sendFeedback(order.orderId, ofOrder) : sendClaim(order.orderId, ofOrder);
    }),
  );
  return {
    cents: outcomes.reduce((sum, { cents }) => sum + cents, 0),
    failure: failureToTell(outcomes.map(({ failure }) => failure)),
  };
}

async function sendFeedback(orderId: string, products: SelectedReturnItem[]) {
  const issues = products.map(({ orderItemId, selectedReason }) => ({
    orderItemId,
    customerFeedback: selectedReason?.name ?? '',
  }));
  const failure = failureOf(await submitCreditRequestUserfeedback({ orderId, issues }));
  if (!failure) markAsSent(products.map(({ orderItemId }) => orderItemId));
  return { cents: 0, failure };
}

async function sendClaim(orderId: string, products: SelectedReturnItem[]) {
  const { itemIds, ...outcome } = await claimForDelivery({
    orderId,
    photos: products.flatMap(({ orderItemId, damagedProductImages = [] }) =>
      damagedProductImages.map((photo) => ({ orderItemId, subOrderId: orderItemId, ...photo })),
    ),
    issues: products.map((item) => ({
      orderItemId: item.orderItemId,
      issueId: item.selectedReason?.id ?? '',
      quantity: item.selectedQuantity ?? 1,
      additionalNotes: item.additionalNotes ?? '',
    })),
  });
  markAsSent(itemIds);
  return outcome;
}
