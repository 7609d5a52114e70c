import { ask, rememberCustomer } from 'kad-engine';
import { parsePhoneNumber } from 'kad-ui-library';
import { CommunicationApi } from '../preferences/api';
import { currentSession } from '../session';
import { profileActions, profileState } from '../store';

/** WhatsApp order updates that went to the customer's old number follow to the new one: no page can change theirs. */
export async function moveOrderUpdates(): Promise<void> {
  const isSameCustomer = rememberCustomer();
  const isSettled = await tryToMoveOrderUpdates();
  if (isSettled || !isSameCustomer()) return;
  ask({
    message: "We couldn't confirm that your WhatsApp order updates will go to your new number.",
    primary: ['Retry', moveOrderUpdates],
    secondary: ['Cancel'],
  });
}

/** Resolves to whether nothing is left to move. Until then the old numbers stay known, also for the next launch. */
export async function tryToMoveOrderUpdates(): Promise<boolean> {
  const { accessToken, profile } = currentSession();
  const { userId = '', mobileNumber = '' } = profile;
  const { ok, result } = await CommunicationApi.getCustomer(userId, accessToken);
  if (!ok) return false;
  const { formerNumbers } = profileState().orderUpdates;
  if (formerNumbers.some((number) => isSameNumber(result.whatsAppMobile, number))) {
    const optIn = !!result.communicationPreferences?.whatsAppOptIn?.optIn;
    const choice = { optIn, whatsAppMobile: mobileNumber };
    const outcome = await CommunicationApi.updateWhatsAppCommunicationPreference({ userId, accessToken, choice });
    if (outcome === 'signed out' || outcome.state !== 'done') return false;
  }
  profileActions().orderUpdates.setFormerNumbers([]);
  return true;
}

const isSameNumber = (one = '', other = '') => parsePhoneNumber(one)?.number === parsePhoneNumber(other)?.number;
