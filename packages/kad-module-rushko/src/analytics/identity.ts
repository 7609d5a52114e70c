import { deliveryState } from '../store';
import { EXTERNAL_MEMBER_ID_NOT_FOUND, UUID_NOT_FOUND } from './constants';

/** Of every amount in an event. */
export const getCurrency = () => 'ZAR';

interface Customer {
  uuid?: string;
  externalMemberId?: string;
}

/** Who the customer is, as nearly every event says it. */
export function customerOfEvent(customer: Customer | null | undefined = deliveryState().user.user) {
  return {
    uuid: customer?.uuid || UUID_NOT_FOUND,
    externalMemberId: customer?.externalMemberId || EXTERNAL_MEMBER_ID_NOT_FOUND,
  };
}
