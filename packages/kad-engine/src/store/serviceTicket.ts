import { type Action, action, type Computed, computed } from 'easy-peasy';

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

const DAY_MS = 24 * 60 * 60 * 1000;

export const serviceTicket: ServiceTicketModel = {
  ticket: null,
  creationDate: null,
  // The time is an input too, or a ticket would stay valid for as long as nothing else changes.
  isServiceTicketValid: computed(
    [(state) => state.creationDate, () => Date.now()],
    (creationDate, now) => creationDate !== null && Math.abs(now - creationDate) < DAY_MS,
  ),
  setServiceTicketReference: action((state, ticket) => {
    state.ticket = ticket;
    state.creationDate = Date.now();
  }),
  clearServiceTicketReference: action((state) => {
    state.ticket = null;
    state.creationDate = null;
  }),
};
