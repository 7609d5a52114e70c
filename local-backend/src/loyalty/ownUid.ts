import { refuse } from '../core/reply';
import type { Customer } from '../customer/customer';

/** The loyalty services call every id of a person `uid`. */
export function requireOwnUid({ uid, customerId, identifier }: Customer, id: string) {
  if (![uid, customerId, identifier].includes(id)) refuse(403, 'This is another customer');
}
