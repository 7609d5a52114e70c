import {
  ask,
  getStore,
  signOut,
  useProfile,
  userHasInactiveOrNoLoyaltyCards,
  useSendOnce,
  useStoreState,
  withLoader,
} from 'kad-engine';
import { useState } from 'react';
import { MODULE_ID, slightIssue } from '../constants';
import { addDigitalCard } from './api';

/** Does the customer hold a loyalty card? The sign-in needs one, and adds it when it is missing. */
export function useKudoSavings() {
  const hasCardInProfile = useStoreState((state) => !userHasInactiveOrNoLoyaltyCards(state.auth.userProfile));
  const accessToken = useStoreState((state) => state.tokens.accessToken);
  // The profile lists a new card only when it is read again.
  const [hasNewCard, setHasNewCard] = useState(false);
  const { getUserProfile } = useProfile();

  // The failed call may have added the card, and the service would add a second one.
  const addCardUnlessListed = async () => {
    const profile = await getUserProfile({ accessToken, moduleId: MODULE_ID });
    if (!profile) return false;
    return !userHasInactiveOrNoLoyaltyCards(profile) || (await addDigitalCard(accessToken)).ok;
  };

  const finish = (hasCard: boolean, retry: () => void) => {
    if (hasCard) setHasNewCard(true);
    // The calls also fail when the customer has signed out meanwhile.
    else if (getStore()?.getState().tokens.accessToken) {
      ask({ ...slightIssue, primary: ['Retry', retry], secondary: ['Cancel', signOut], dismissable: false });
    }
  };

  const { send: addCardAgain } = useSendOnce(async ({ retry }) => finish(await withLoader(addCardUnlessListed), retry));

  const addNewKudoSavingsCardToUserProfile = async () => {
    if (accessToken) finish((await addDigitalCard(accessToken)).ok, addCardAgain);
  };

  return { doesUserHaveKudoSavingsCard: hasCardInProfile || hasNewCard, addNewKudoSavingsCardToUserProfile };
}
