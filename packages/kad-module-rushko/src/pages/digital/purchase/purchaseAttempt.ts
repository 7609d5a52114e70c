import type { DigitalOrderHistoryItem, DigitalPurchaseRequest } from 'kad-contracts/digital';
import { normalizeRecipientMobile } from '../recipients/mobileNumbers';

/** What one press on "Make Payment" sends, and to whom it goes. */
export interface PurchaseAttempt {
  request: DigitalPurchaseRequest;
  recipientMobile?: string;
  /** The purchases that there were when the summary opened. */
  boughtBefore?: Promise<string[] | undefined>;
  /** Whether the customer has read a result since the press. */
  hasResult?: () => boolean;
}

export const isPurchaseOf = (
  { request, recipientMobile }: PurchaseAttempt,
  { productId, recipientPhoneNumber = '' }: DigitalOrderHistoryItem,
) =>
  productId === request.productId &&
  (!recipientMobile || normalizeRecipientMobile(recipientPhoneNumber) === normalizeRecipientMobile(recipientMobile));
