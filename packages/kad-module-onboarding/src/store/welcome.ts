import { type Action, type ActionOn, action, actionOn } from 'easy-peasy';
import type { StoreModel } from 'kad-engine/store-model';

export interface WelcomeState {
  isPersisted: true;
  data: { hasIntroBeenViewed: boolean };
  setHasIntroBeenViewed: Action<WelcomeState, boolean>;
  clearStore: ActionOn<WelcomeState, StoreModel>;
}

export const welcomeState: WelcomeState = {
  isPersisted: true,
  data: { hasIntroBeenViewed: false },
  setHasIntroBeenViewed: action(({ data }, hasBeenViewed) => {
    data.hasIntroBeenViewed = hasBeenViewed;
  }),
  // Who has signed out knows the app: the intro is for new customers.
  clearStore: actionOn(
    (_, { clearStore }) => clearStore,
    ({ data }) => {
      data.hasIntroBeenViewed = true;
    },
  ),
};
