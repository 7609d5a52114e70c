import type { Action, Computed } from 'easy-peasy';

export interface StoredServiceTicket {
  hours?: number | string;
  referenceNumber: string;
  uid?: string;
  subject: string;
  /** Tells two people apart who have not signed in yet. */
  mobileNumber?: string;
}

export interface ServiceTicketModel {
  ticket: StoredServiceTicket | null;
  creationDate: number | null;
  isServiceTicketValid: Computed<ServiceTicketModel, boolean>;
  setServiceTicketReference: Action<ServiceTicketModel, StoredServiceTicket>;
  clearServiceTicketReference: Action<ServiceTicketModel>;
}
