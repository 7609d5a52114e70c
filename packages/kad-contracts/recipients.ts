import type { Success } from './common';

// The people for whom a customer buys top-ups, as the customer service keeps them.

export interface RecipientInput {
  name: string;
  /** Sent as "+27" and nine digits. */
  mobile: string;
}

export interface SavedRecipient extends RecipientInput {
  id: string;
  /** False: it stays, and so does its number. */
  canDelete?: boolean;
}

export interface RecipientsResponse extends Success {
  recipients?: (SavedRecipient | null)[];
}

export interface RecipientResponse extends Success {
  recipient?: SavedRecipient;
  /** Why it was refused, for the customer. */
  message?: string;
}
