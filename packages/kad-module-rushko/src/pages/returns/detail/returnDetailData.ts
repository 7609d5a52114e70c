import type { RefundMethod, ReturnItem, ReturnWithDetails } from 'kad-contracts/returns';
import { formatDateAs } from 'kad-engine/time';
import { REFUND_TO_ORIGINAL_METHOD, REFUND_TO_WALLET } from '../../../customer/returns/constants';
import { getMonetaryValue } from '../../../text/money';
import {
  formatReturnCollectionSlot,
  formatReturnTimestamp,
  normalizeCollectionSlot,
  resolveReturnEtaTimestamp,
} from '../collectionTimes';
import type { SelectedReturnItem } from '../selection';

/** In cents. An item must cost more than this to be refunded. */
const MINIMUM_REFUND_AMOUNT = 100;

export type ReturnDetailItem = ReturnType<typeof toDetailItem>;

/** One return as its screens show it. */
export type ReturnDetailData = ReturnType<typeof mapReturnWithDetailsToReturnDetailData>;

export function mapReturnWithDetailsToReturnDetailData({ return: details = {} }: ReturnWithDetails) {
  const { address } = details;
  const returnItems = (details.returnItems ?? []).map(toDetailItem);
  const collectionSlot = normalizeCollectionSlot(details.collectionSlot);
  return {
    orderGroupId: details.orderGroupId,
    returnNumber: details.reference ?? '',
    returnDate: formatDateAs(details.createdOn, 'dd MMM, h:mm a', ''),
    returnStatus: details.statusTitle || 'Return Requested',
    addressId: address?.id ?? '',
    collectionAddress: address?.fullAddress || address?.identifier || 'Address not available',
    contactNumber: details.contactNumber ?? '',
    collectionNote: details.collectionNote ?? '',
    collectionSlot,
    collectionTime: formatReturnCollectionSlot(collectionSlot) ?? '',
    eta: formatReturnTimestamp(resolveReturnEtaTimestamp(details.eta, collectionSlot)) ?? '',
    cancelledTime: formatReturnTimestamp(details.cancelledTimestamp) ?? '',
    paymentMethod: details.refundMethod === 'wallet' ? REFUND_TO_WALLET : REFUND_TO_ORIGINAL_METHOD,
    productTotal: getMonetaryValue(totalOf(returnItems)),
    collectionFee: getMonetaryValue(details.collectionFee),
    hasApprovedItems: details.hasApprovedItems ?? false,
    returnItems,
  };
}

const toDetailItem = ({ product, price, reason, selectedQuantity, quantity, status, declineReason }: ReturnItem) => ({
  ...product,
  /** Of the whole line, in cents. */
  price: price ?? 0,
  formattedPrice: getMonetaryValue(price),
  reason: reason ?? '',
  quantity: selectedQuantity || quantity || 1,
  status,
  declineReason,
});

const totalOf = (items: { price: number }[]) => items.reduce((total, { price }) => total + price, 0);

/** In cents. */
export const calculateTotalRefundAmountFromApprovedItems = (items: { price: number; status?: string }[]) =>
  totalOf(items.filter(({ status, price }) => status?.toLowerCase() === 'approved' && price > MINIMUM_REFUND_AMOUNT));

export const hasRefund = ({ hasApprovedItems, returnItems }: ReturnDetailData) =>
  hasApprovedItems && calculateTotalRefundAmountFromApprovedItems(returnItems) > 0;

export const mapDisplayTextToRefundMethod = (text: string): RefundMethod =>
  text === REFUND_TO_WALLET ? 'wallet' : 'original-method';

/** The items as the rows of a read-only return card. */
export const mapReturnDetailItemsToOrderItems = (items: ReturnDetailItem[]): SelectedReturnItem[] =>
  items.map(({ id, name, imageId, price, quantity, reason }, position) => ({
    orderItemId: id ?? `returned-item-${position}`,
    name,
    imageId,
    quantity,
    selectedQuantity: quantity,
    pricePerItem: Math.round(price / quantity),
    selectedReason: reason ? { id: `returned-item-reason-${position}`, name: reason } : undefined,
  }));
