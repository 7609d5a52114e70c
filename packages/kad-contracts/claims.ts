import type { Success } from './common';
import type { OrderGroup } from './orders';

// The orders service's calls about credit for delivered items and about deliveries that never came.

export interface ClaimReason {
  id: string;
  code?: string;
  name?: string;
  pictureRequired?: boolean;
  /** Milliseconds since the epoch, or a date-time. */
  validUntil?: number | string | null;
  /** The reason is about a backup that the store chose. */
  autoInjection?: boolean;
}

export interface ProductPhoto {
  /** Base64, without a `data:` prefix. */
  image: string;
  /** The MIME type. */
  fileType: string;
}

export interface IssuePhoto extends ProductPhoto {
  subOrderId?: string;
  orderItemId: string;
}

export interface CreditIssue {
  /** The id of a `ClaimReason`. */
  issueId: string;
  orderItemId: string;
  quantity: number;
  additionalNotes?: string;
}

export interface FeedbackIssue {
  /** The name of a `ClaimReason`. */
  customerFeedback: string;
  orderItemId: string;
}

export interface ClaimReasonsResponse extends Success {
  items?: ClaimReason[];
}

export interface CreditRequestResponse extends Success {
  /** In cents. */
  item?: { totalAmountCredited?: number };
}

export interface DeliveredOrderGroupsResponse {
  deliveredOrderGroupSummaries?: OrderGroup[];
}

export interface DeliveryNotReceivedResponse extends Success {
  /** Within how many minutes the shop promises an answer. */
  items?: { dnrOrderTimerMinutes?: number };
}
