import type { StoreContext } from 'kad-contracts/catalogue';
import type { Success } from 'kad-contracts/common';
import type { RefundMethod, ReturnSubmission, SubmitReturnResponse } from 'kad-contracts/returns';
import { handleApiSuccess } from 'kad-engine';
import {
  fetchOrderGroupDetails,
  fetchValidateAvailableDeliverySlot,
  submitReturn,
} from '../../../customer/returns/api';
import { ProductEligibility, ReturnValidationErrorType } from '../../../customer/returns/constants';
import { deliveryState } from '../../../store';
import { submitCreditRequest, submitCreditRequestUserfeedback, uploadDamagedProductsImages } from '../../credits/api';
import { isSameItem, itemsOfOrder, type OrderGroupData, type SelectedReturnItem } from '../selection';
import { sendChecked } from '../sendChecked';
import { markAsSent } from '../sentItems';
import { formatIsoWithOffset, type OfferedSlot } from './collectionSlots';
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
  storeContexts: StoreContext[];
  products: SelectedReturnItem[];
  isFeedbackOnly: boolean;
}

/** A check that fails counts as a slot that is gone. */
export const validateAvailableDeliverySlot = async ({ id, capacityId }: OfferedSlot) =>
  (await fetchValidateAvailableDeliverySlot(id, capacityId)).result?.isValid === true;

/** Without `returnIds` when the answer was lost and only the order group tells of the success. */
export async function handleSubmitReturn(part: ReturnPart): Promise<SubmitReturnResponse> {
  const { orderGroupId, storeContexts, products, slot } = part;
  const { result, error } = await sendChecked<SubmitReturnResponse>(`return ${orderGroupId}`, {
    // After the look: a booking whose answer was lost may itself have filled the hour.
    send: async () =>
      (await validateAvailableDeliverySlot(slot))
        ? submitReturn(submissionOf(part))
        : handleApiSuccess({ success: false, error: { message: ReturnValidationErrorType.INVALID_TIME_SLOT } }),
    look: () => lookForItems(orderGroupId, storeContexts, products),
  });
  if (result?.success) markAsSent(products);
  const refusal = error?.response?.data as (SubmitReturnResponse & { message?: string }) | undefined;
  return result ?? { success: false, error: { message: refusal?.error?.message ?? refusal?.message } };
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

/** One call for each delivery that holds some of the items. True when all of them went through. */
export async function sendCredit(part: CreditPart): Promise<boolean> {
  const outcomes = await Promise.all(
    part.orderGroupData.orders.map(async (order) => {
      const products = part.products.filter((item) => itemsOfOrder(order).some(isSameItem(item)));
      if (products.length === 0) return true;
      const { result } = await (part.isFeedbackOnly
        ? submitCreditIssues(order.orderId, products)
        : claimCredit(order.orderId, { ...part, products }));
      if (result?.success) markAsSent(products);
      return !!result?.success;
    }),
  );
  return outcomes.every(Boolean);
}

const submitCreditIssues = (orderId: string, products: SelectedReturnItem[]) =>
  submitCreditRequestUserfeedback(
    orderId,
    products.map(({ orderItemId, selectedReason }) => ({ orderItemId, customerFeedback: selectedReason?.name ?? '' })),
  );

function claimCredit(orderId: string, { orderGroupData, storeContexts, products }: CreditPart) {
  const photos = products.flatMap(({ orderItemId, damagedProductImages = [] }) =>
    damagedProductImages.map((photo) => ({ orderItemId, subOrderId: orderItemId, ...photo })),
  );
  const issues = products.map((item) => ({
    orderItemId: item.orderItemId,
    issueId: item.selectedReason?.id ?? '',
    quantity: item.selectedQuantity ?? 1,
    additionalNotes: item.additionalNotes ?? '',
  }));
  return sendChecked<Success>(`credit beside a return ${orderId}`, {
    async send() {
      await uploadDamagedProductsImages(orderId, photos);
      return submitCreditRequest(orderId, issues);
    },
    look: () => lookForItems(orderGroupData.orderGroupId, storeContexts, products),
  });
}

/** Items that were booked or credited can no longer be selected. */
async function lookForItems(orderGroupId: string, storeContexts: StoreContext[], products: SelectedReturnItem[]) {
  const response = await fetchOrderGroupDetails(orderGroupId, storeContexts);
  if (!response.ok) return response;
  // Outside an area with collections, an item cannot be selected whatever became of it.
  const taken = (response.result.orders ?? [])
    .flatMap(({ eligibilities }) => eligibilities ?? [])
    .filter(({ eligibilityCopy }) => eligibilityCopy.toLowerCase() !== ProductEligibility.ReturnToStore)
    .flatMap(({ orderItems }) => orderItems)
    .filter(({ selectable }) => !selectable);
  return handleApiSuccess(products.every((item) => taken.some(isSameItem(item))) ? { success: true } : null);
}
