import type { CreditIssue, CreditRequestResponse } from 'kad-contracts/claims';
import type { Order, OrderItem } from 'kad-contracts/orders';
import { handleApiSuccess } from 'kad-engine';
import { sendChecked } from '../../returns/sendChecked';
import * as api from '../api';
import { getClaimReasonForDamagedItem } from '../rules/claimableItems';
import type { CreditRequestItem } from '../slice';

/** What a damaged item pays. The order itself only tells that it was paid. */
const DAMAGED_ITEM_CENTS = 3500;

let claimsSent = 0;

/** Grows with every claim that may have changed an order: a list that was loaded at a lower count is stale. */
export const countClaimsSent = () => claimsSent;

interface CreditOutcome {
  credited: CreditRequestItem[];
  /** In cents. */
  totalAmountCredited: number;
  failedOrderIds: string[];
}

/** One claim for each delivery. The service may accept one and refuse the other. */
export async function submitCreditRequest(items: CreditRequestItem[]): Promise<CreditOutcome> {
  const outcomes = await Promise.all(byOrder(items).map(claimForOrder));
  return {
    credited: outcomes.flatMap(({ credited }) => credited),
    totalAmountCredited: outcomes.reduce((sum, { totalAmountCredited }) => sum + totalAmountCredited, 0),
    failedOrderIds: outcomes.flatMap(({ failedOrderIds }) => failedOrderIds),
  };
}

/** Returns the items of the deliveries whose feedback was accepted. */
export async function submitCreditRequestUserFeedback(items: CreditRequestItem[]) {
  const accepted = await Promise.all(
    byOrder(items).map(async (claim) => {
      await uploadPhotos(claim);
      const issues = claim.items.map(({ orderItem, selectedCreditRequestReason: reason }) => ({
        customerFeedback: reason?.name ?? '',
        orderItemId: orderItem.id,
      }));
      const { result } = await api.submitCreditRequestUserfeedback(claim.orderId, issues);
      return result?.success ? claim.items : [];
    }),
  );
  return accepted.flat();
}

/** The cents that were credited, or null. */
export async function submitCreditRequestForDamagedItem({ id, orderId = '' }: OrderItem) {
  const { result } = await sendChecked<CreditRequestResponse>(`damaged item ${orderId}`, {
    async send() {
      const reasons = await api.getClaimReasons(orderId, id, false);
      const reason = getClaimReasonForDamagedItem(reasons.result?.items);
      if (!reason) return handleApiSuccess({ success: false });
      return sendClaim(orderId, [{ issueId: reason.id, orderItemId: id, quantity: 1 }]);
    },
    look: () =>
      api.lookAtOrder(orderId, ({ orderDelivery }) =>
        orderDelivery?.DeliveryFeeRefunded
          ? { success: true, item: { totalAmountCredited: DAMAGED_ITEM_CENTS } }
          : null,
      ),
  });
  return result?.success ? (result.item?.totalAmountCredited ?? 0) : null;
}

interface OrderClaim {
  orderId: string;
  items: CreditRequestItem[];
}

function byOrder(items: CreditRequestItem[]): OrderClaim[] {
  const orderIds = new Set(items.flatMap(({ orderItem }) => orderItem.orderId ?? []));
  return [...orderIds].map((orderId) => ({
    orderId,
    items: items.filter(({ orderItem }) => orderItem.orderId === orderId),
  }));
}

/** A claim that is found on the order names its items: the customer may have added others since its answer was lost. */
type ClaimResult = CreditRequestResponse & { itemIds?: string[] };

async function claimForOrder(claim: OrderClaim): Promise<CreditOutcome> {
  const { orderId, items } = claim;
  const issues = items.map(({ orderItem, creditQuantity, selectedCreditRequestReason: reason }) => ({
    issueId: reason?.id ?? '',
    orderItemId: orderItem.id,
    quantity: creditQuantity,
  }));
  const { result } = await sendChecked<ClaimResult>(`claim ${orderId}`, {
    async send() {
      await uploadPhotos(claim);
      return sendClaim(orderId, issues);
    },
    look: () => api.lookAtOrder(orderId, (order) => findClaim(order, issues)),
  });
  if (!result?.success) return { credited: [], totalAmountCredited: 0, failedOrderIds: [orderId] };
  const credited = items.filter(({ orderItem }) => result.itemIds?.includes(orderItem.id) ?? true);
  return {
    credited,
    totalAmountCredited: result.item?.totalAmountCredited ?? 0,
    failedOrderIds: credited.length < items.length ? [orderId] : [],
  };
}

function sendClaim(orderId: string, issues: CreditIssue[]) {
  claimsSent += 1;
  return api.submitCreditRequest(orderId, issues);
}

function findClaim(order: Order, issues: CreditIssue[]): ClaimResult | null {
  const refunded = order.orderItems?.filter(
    ({ id, refunded }) => refunded && issues.some(({ orderItemId }) => orderItemId === id),
  );
  if (!refunded?.length) return null;
  const totalAmountCredited = refunded.reduce((sum, { refundInfo }) => sum + (refundInfo?.refundAmount ?? 0), 0);
  return { success: true, item: { totalAmountCredited }, itemIds: refunded.map(({ id }) => id) };
}

function uploadPhotos({ orderId, items }: OrderClaim) {
  const photos = items.flatMap(({ orderItem: { id, subOrderId }, damagedProductImageInfo = [] }) =>
    damagedProductImageInfo.map((photo) => ({ subOrderId, orderItemId: id, ...photo })),
  );
  return api.uploadDamagedProductsImages(orderId, photos);
}
