import { randomInt } from 'node:crypto';

/** A request for help from the customer service; somebody answers within these hours. */
export const newTicket = () => ({ response: { referenceNumber: `BR${randomInt(1e7, 1e8 - 1)}`, hours: 24 } });
