import { safeNavigate, signOut, useStoreState, withLoader } from 'kad-engine';
import { useState } from 'react';
import { addDigitalCard } from '../api/accounts';
import { routeOf, Screens } from '../constants';
import { slightIssue } from '../slightIssue';
import { useDialog } from '../useDialog';
import { userHasInactiveOrNoLoyaltyCards } from './loyaltyCards';

/** Does the customer hold a loyalty card? Without one nobody is signed in; it can be added here. */
export function useKudoSavings() {
  const uid = useStoreState((state) => state.auth.uid);
  const hasCardInProfile = useStoreState((state) => !userHasInactiveOrNoLoyaltyCards(state.auth.userProfile));
  const accessToken = useStoreState((state) => state.tokens.accessToken);
  // The profile lists a new card only when it is read again.
  const [customerWithNewCard, setCustomerWithNewCard] = useState('');
  const ask = useDialog();

  const leave = () => {
    signOut();
    safeNavigate(routeOf(Screens.WelcomeScreen));
  };

  /** True when there is a card in the end. */
  const addNewKudoSavingsCardToUserProfile = async (): Promise<boolean> => {
    if (hasCardInProfile) return true;
    if (!accessToken) {
      leave();
      return false;
    }
    const answer = await requestCardOnce(uid, accessToken);
    if (answer.ok) {
      setCustomerWithNewCard(uid);
      return true;
    }
    ask({
      ...slightIssue,
      primary: ['Retry', () => withLoader(addNewKudoSavingsCardToUserProfile)],
      secondary: ['Cancel', leave],
      dismissable: false,
    });
    return false;
  };

  return {
    doesUserHaveKudoSavingsCard: hasCardInProfile || customerWithNewCard === uid,
    addNewKudoSavingsCardToUserProfile,
  };
}

/** By customer. Several pages of one sign-in ask for the same card; only a failed request is made again. */
const cardRequests = new Map<string, ReturnType<typeof addDigitalCard>>();

async function requestCardOnce(uid: string, accessToken: string) {
  const request = cardRequests.get(uid) ?? addDigitalCard(accessToken);
  cardRequests.set(uid, request);
  const answer = await request;
  if (!answer.ok) cardRequests.delete(uid);
  return answer;
}
