import { createTestStore } from 'kad-engine/testing';
import { replaceProfile } from './unfinishedSignIn';

test("a new profile keeps nothing of the former one but the phone's push token", () => {
  const store = createTestStore();
  store
    .getActions()
    .auth.setUserProfile({ uid: 'former', passportNumber: 'MIG0048213', pushNotificationToken: 'push' });
  replaceProfile({ uid: 'next' });
  expect(store.getState().auth.userProfile).toEqual({ uid: 'next', pushNotificationToken: 'push' });
});
