import { ask, rememberCustomer } from 'kad-engine';
import { parsePhoneNumber } from 'kad-ui-library';
import { CommunicationApi } from '../preferences/api';
import { currentSession } from '../session';

/** WhatsApp order updates that went to the customer's old number follow to the new one: no page can change theirs. */
export async function moveOrderUpdates(oldNumber: string, newNumber: string): Promise<void> {
  const isSameCustomer = rememberCustomer();
  const isMoved = await move(oldNumber, newNumber);
  if (isMoved || !isSameCustomer()) return;
  ask({
    message: "We couldn't confirm that your WhatsApp order updates will go to your new number.",
    primary: ['Retry', () => moveOrderUpdates(oldNumber, newNumber)],
    secondary: ['Cancel'],
  });
}

async function move(oldNumber: string, newNumber: string): Promise<boolean> {
  const { accessToken, profile } = currentSession();
  const userId = profile.userId ?? '';
  const { ok, result } = await CommunicationApi.getCustomer(userId, accessToken);
  if (!ok) return false;
  if (!isSameNumber(result.whatsAppMobile, oldNumber)) return true;
  const optIn = !!result.communicationPreferences?.whatsAppOptIn?.optIn;
  const choice = { optIn, whatsAppMobile: newNumber };
  const outcome = await CommunicationApi.updateWhatsAppCommunicationPreference({ userId, accessToken, choice });
  return outcome !== 'signed out' && outcome.state === 'done';
}

const isSameNumber = (one = '', other = '') => parsePhoneNumber(one)?.number === parsePhoneNumber(other)?.number;
