import { getStore, type UserProfile } from 'kad-engine';

/** Who is signed in at this moment, for work outside a component. */
export function currentSession(): { uid: string; accessToken: string; profile: UserProfile } {
  const state = getStore()?.getState();
  return {
    uid: state?.auth.uid ?? '',
    accessToken: state?.tokens.accessToken ?? '',
    profile: state?.auth.userProfile ?? {},
  };
}
