import { getStore, rememberCustomer, showToast, ToastyType, useLoad, useSendOnce, withLoader } from 'kad-engine';
import { parsePhoneNumber } from 'kad-ui-library';
import { useState } from 'react';
import { currentSession } from '../session';
import { showSlightIssue } from '../ui/showSlightIssue';
import { CommunicationApi } from './api';
import { type Choices, choicesOf, NO_CHOICES } from './choices';

export function useCommsPreference() {
  const { data, failure, reload } = useLoad(['communication-preferences'], () => withLoader(getCommsPreference), {
    onFailure: (_failure, retry) => showSlightIssue(retry),
  });
  const [edited, setEdited] = useState<Choices>();
  const [hasChanges, setHasChanges] = useState(false);
  const choices = edited ?? (data ? choicesOf(data) : NO_CHOICES);

  function change(next: Choices) {
    if (!data) return;
    setEdited(next);
    setHasChanges(true);
  }

  const { send: save } = useSendOnce(async ({ retry }) => {
    setHasChanges(false);
    const isSameCustomer = rememberCustomer();
    const isSaved = await withLoader(() => updateCommsPreference(choices, data?.customer.whatsAppMobile));
    if (isSaved) showToast({ message: 'Preferences updated successfully', type: ToastyType.Success });
    else if (isSameCustomer()) showSlightIssue(retry);
  });

  return { choices, change, hasChanges, save, hasFailed: Boolean(failure), reload };
}

function getCommsPreference() {
  const { accessToken, profile } = currentSession();
  return CommunicationApi.getCommunicationPreference(profile.uuid ?? '', profile.userId ?? '', accessToken);
}

/** Every step is sent, whatever became of the one before; only a sign-out stops them. */
async function updateCommsPreference(choices: Choices, whatsAppMobile?: string): Promise<boolean> {
  const isSameCustomer = rememberCustomer();
  const { accessToken, profile } = currentSession();
  const { uuid = '', userId = '', mobileNumber = '' } = profile;

  const { consentProgrammes, communicationConsentPreference: isGranted } = choices;
  const consents = await CommunicationApi.setCommunicationPreferencesConsent(uuid, consentProgrammes, isGranted);
  if (!isSameCustomer()) return false;
  const channels = await CommunicationApi.setContactPreferences(uuid, choices.contactPreferences);
  if (!isSameCustomer()) return false;
  const whatsApp = await CommunicationApi.updateWhatsAppCommunicationPreference(userId, accessToken, {
    optIn: choices.whatsAppCommunicationOPT,
    whatsAppMobile: parsePhoneNumber(whatsAppMobile ?? '')?.number ?? mobileNumber,
  });
  if (![...consents, ...channels, whatsApp].every(({ ok }) => ok)) return false;

  const communicationPreferences = whatsApp.result?.item?.communicationPreferences;
  if (communicationPreferences) getStore()?.getActions().auth.updateUserProfile({ communicationPreferences });
  return true;
}
