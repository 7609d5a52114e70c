import { EXTERNAL_MEMBER_ID_NOT_FOUND, UUID_NOT_FOUND } from '../constants/analytics';
import { rushkoState } from '../store/access';

/** Every amount of an event is in rands. */
export const CURRENCY = 'ZAR';

/** Who the customer is, as nearly every event says it. */
export function customerOfEvent() {
  const user = rushkoState()?.userStoreState.data.user;
  return {
    uuid: user?.uuid || UUID_NOT_FOUND,
    externalMemberId: user?.externalMemberId || EXTERNAL_MEMBER_ID_NOT_FOUND,
  };
}
