import { getStore, signOut, type UserProfile } from 'kad-engine';

/** Never merge here: fields of an earlier sign-in would become this customer's. The push token is the phone's. */
export function replaceProfile(profile: UserProfile) {
  const store = getStore();
  const pushNotificationToken = store?.getState().auth.userProfile.pushNotificationToken;
  store?.getActions().auth.setUserProfile({ ...profile, pushNotificationToken });
  // Known since the number was looked up, unless a session has ended in between.
  if (profile.uid) store?.getActions().auth.setUid(profile.uid);
}

/** Forgets a customer who passed the PIN and then turned back: the next person on this phone may be someone else. */
export function dropUnfinishedSignIn() {
  if (getStore()?.getState().tokens.accessToken) signOut();
}
