import type { Success } from './common';
import type { OrderGroup } from './orders';

// The orders service's calls about credit for delivered items and about deliveries that never came.

export interface ClaimReason {
  id: string;
  code?: string;
  name?: string;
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
