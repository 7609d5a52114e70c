import type { DigitalOrderHistoryItem, DigitalPurchaseRequest } from 'kad-contracts/digital';
import { normalizeRecipientMobile } from '../recipients/mobileNumbers';

/** A press on "Make Payment". */
export interface Press {
  request: DigitalPurchaseRequest;
  recipientMobile?: string;
}

export const isPurchaseOf = (
  { request, recipientMobile }: Press,
  { productId, recipientPhoneNumber = '' }: DigitalOrderHistoryItem,
) =>
  productId === request.productId &&
  (!recipientMobile || normalizeRecipientMobile(recipientPhoneNumber) === normalizeRecipientMobile(recipientMobile));
