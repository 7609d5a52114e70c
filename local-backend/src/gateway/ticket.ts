import { randomInt } from 'node:crypto';
import type { TicketResponse } from 'kad-contracts/gateway';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';

export interface FiledTicket {
  /** Missing when the ticket names no known customer. */
  uid?: string;
  ticket: { referenceNumber: string };
}

/** A request for help from the customer service. Each is filed as it was sent, a repeat too. */
export function fileTicket(shop: Shop, sent: object, customer?: Customer): TicketResponse {
  const referenceNumber = `BR${randomInt(1e7, 1e8 - 1)}`;
  shop.state.gateway.tickets.push({ uid: customer?.uid, ticket: { ...sent, referenceNumber } });
  return { response: { referenceNumber, hours: 24 } };
}
