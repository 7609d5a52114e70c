import { getStore } from '../store/holder';
import { getSignOutCount } from './signOut';

/**
 * Call it before a wait; the returned function tells afterwards whether the same sign-in still lasts. A single call
 * needs none of this, since the sign-out cancels it: it is for work of several steps, timers and queues.
 */
export function rememberCustomer(): () => boolean {
  const currentUid = () => getStore()?.getState().auth.uid;
  const uid = currentUid();
  const signOutCount = getSignOutCount();
  // The uid is still empty early in a sign-in.
  return () => getSignOutCount() === signOutCount && (!uid || currentUid() === uid);
}
