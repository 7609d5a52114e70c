import { getStore, signOut, type UserProfile } from 'kad-engine';

/** Never merge here: fields of an earlier sign-in would become this customer's. The push token is the phone's. */
export function replaceProfile(profile: UserProfile) {
  const store = getStore();
  const pushNotificationToken = store?.getState().auth.userProfile.pushNotificationToken;
  store?.getActions().auth.setUserProfile({ ...profile, pushNotificationToken });
}

/** Forgets a customer who passed the PIN and then turned back: the next person on this phone may be someone else. */
export function dropUnfinishedSignIn() {
  const state = getStore()?.getState();
  if (!state?.tokens.accessToken) return;
  signOut();
  getStore()?.getActions().auth.setUserProfile({ pushNotificationToken: state.auth.userProfile.pushNotificationToken });
}
