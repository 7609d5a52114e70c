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

export const isTicketFresh = (creationDate: number | null) =>
  creationDate !== null && Math.abs(Date.now() - creationDate) < DAY_MS;

export const serviceTicket: ServiceTicketModel = {
  ticket: null,
  creationDate: null,
  isServiceTicketValid: computed((state) => isTicketFresh(state.creationDate)),
  setServiceTicketReference: action((state, ticket) => {
    state.ticket = ticket;
    state.creationDate = Date.now();
  }),
  clearServiceTicketReference: action((state) => {
    state.ticket = null;
    state.creationDate = null;
  }),
};
