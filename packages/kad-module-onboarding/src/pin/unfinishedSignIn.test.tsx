import { createTestStore } from 'kad-engine/testing';
import { replaceProfile } from './unfinishedSignIn';

test("a new profile names its customer, and keeps nothing of the former one but the phone's push token", () => {
  const store = createTestStore();
  store
    .getActions()
    .auth.setUserProfile({ uid: 'former', passportNumber: 'MIG0048213', pushNotificationToken: 'push' });
  replaceProfile({ uid: 'next' });
  const { uid, userProfile } = store.getState().auth;
  expect({ uid, userProfile }).toEqual({
    uid: 'next',
    userProfile: { uid: 'next', pushNotificationToken: 'push' },
  });
});
