import type { DigitalOrderHistoryItem, DigitalPurchaseRequest } from 'kad-contracts/digital';
import { CLOCK_SLACK_MS } from '../../../constants';
import { normalizeRecipientMobile } from '../recipients/mobileNumbers';

/** A press on "Make Payment". */
export interface Press {
  request: DigitalPurchaseRequest;
  recipientMobile?: string;
  time: number;
  /** The purchases that existed before it. */
  knownIds: Set<string>;
}

/**
 * The purchase that a sending without an answer has made, if it has made one. After a restart `press` is a later one,
 * and the purchase may be among those that it knows.
 */
export const findPurchaseOf = (press: Press, sentAt: number, history: DigitalOrderHistoryItem[]) =>
  history.find(
    ({ id, productId, recipientPhoneNumber, createdAt }) =>
      productId === press.request.productId &&
      (sentAt < press.time || !press.knownIds.has(id)) &&
      new Date(createdAt ?? 0).getTime() >= sentAt - CLOCK_SLACK_MS &&
      (!press.recipientMobile ||
        normalizeRecipientMobile(recipientPhoneNumber ?? '') === normalizeRecipientMobile(press.recipientMobile)),
  );
