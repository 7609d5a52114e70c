import { ask, signOut, type UserProfile, useStoreState, withLoader } from 'kad-engine';
import { useState } from 'react';
import { addDigitalCard } from '../api/accounts';
import { slightIssue } from '../constants';

/** Does the customer hold a loyalty card? Without one nobody is signed in; it can be added here. */
export function useKudoSavings() {
  const hasCardInProfile = useStoreState((state) => !userHasInactiveOrNoLoyaltyCards(state.auth.userProfile));
  const accessToken = useStoreState((state) => state.tokens.accessToken);
  // The profile lists a new card only when it is read again.
  const [hasNewCard, setHasNewCard] = useState(false);

  const addNewKudoSavingsCardToUserProfile = async () => {
    if (!accessToken) return;
    const answer = await addDigitalCard(accessToken);
    if (answer.ok) return setHasNewCard(true);
    ask({
      ...slightIssue,
      primary: ['Retry', () => withLoader(addNewKudoSavingsCardToUserProfile)],
      secondary: ['Cancel', signOut],
      dismissable: false,
    });
  };

  return { doesUserHaveKudoSavingsCard: hasCardInProfile || hasNewCard, addNewKudoSavingsCardToUserProfile };
}

const userHasInactiveOrNoLoyaltyCards = ({ loyaltyCards }: UserProfile) =>
  !loyaltyCards?.cards?.some(({ active }) => active);
