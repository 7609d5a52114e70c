import { getStore } from '../store/holder';

/**
 * Call it before a wait; what it gives back tells afterwards whether the same customer is still signed in. An answer for
 * someone who has left must not be stored. During a sign-in there is nobody to compare with yet.
 */
export function rememberCustomer(): () => boolean {
  const currentUid = () => getStore()?.getState().auth.uid;
  const uid = currentUid();
  return () => !uid || currentUid() === uid;
}
