import { ask, signOut, userHasInactiveOrNoLoyaltyCards, useStoreState, useWrite } from 'kad-engine';
import { useState } from 'react';
import { slightIssue } from '../ui/slightIssue';
import { addDigitalCard } from './api';

/** Does the customer hold a loyalty card? The sign-in needs one, and adds it when it is missing. */
export function useKudoSavings() {
  const hasCardInProfile = useStoreState((state) => !userHasInactiveOrNoLoyaltyCards(state.auth.userProfile));
  const accessToken = useStoreState((state) => state.tokens.accessToken);
  // The profile lists a new card only when it is read again.
  const [hasNewCard, setHasNewCard] = useState(false);

  const { send: addCard } = useWrite(addDigitalCard, {
    done: () => setHasNewCard(true),
    failed: (failure, retry) =>
      ask({
        ...slightIssue(failure),
        primary: ['Retry', retry],
        secondary: ['Cancel', signOut],
        dismissable: false,
      }),
  });

  return {
    doesUserHaveKudoSavingsCard: hasCardInProfile || hasNewCard,
    addNewKudoSavingsCardToUserProfile: () => accessToken && addCard(accessToken),
  };
}
