import { getStore, safeNavigate, showToast, ToastyType, withLoader, writeFailureText } from 'kad-engine';
import { Alert } from 'react-native';
import { loadUserProfile, stopLoyaltyCard } from './api';

export async function stopCard(cardNumber: string) {
  const outcome = await withLoader(() => stopAndReload(cardNumber));
  if (outcome === 'signed out') return;
  if (outcome.state !== 'done') {
    const reason = outcome.state === 'refused' && outcome.error.response?.data?.exception;
    if (reason) Alert.alert(reason);
    else showToast({ type: ToastyType.Error, message: writeFailureText(outcome) });
    return;
  }
  showToast({ type: ToastyType.Success, message: 'Card stopped successfully' });
  safeNavigate('module-profile-Home');
}

async function stopAndReload(cardNumber: string) {
  const outcome = await stopLoyaltyCard(cardNumber);
  if (outcome === 'signed out' || outcome.state !== 'done') return outcome;
  const { result } = await loadUserProfile();
  const auth = getStore()?.getActions().auth;
  // Merged, because the gateway's user knows nothing of flags, plan and savings.
  if (result?.response?.user) auth?.updateUserProfile(result.response.user);
  else auth?.updateUserProfile({ loyaltyCards: { cards: cardsWithout(cardNumber) } });
  return outcome;
}

const cardsWithout = (stopped: string) =>
  (getStore()?.getState().auth.userProfile.loyaltyCards?.cards ?? []).map((card) =>
    card.cardNumber === stopped ? { ...card, active: false } : card,
  );
