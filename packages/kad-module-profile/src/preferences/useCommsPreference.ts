/*
 * Loads the preferences, lays the user's edits over them and saves the result. The loaded records
 * stay untouched; an edit is a full set of choices that takes precedence from then on. A save
 * writes consents, then channels, then the WhatsApp opt-in, and success copies the returned
 * communication preferences into the stored profile. The session is read anew for each load and
 * save.
 */
import { getStore, showToast, ToastyType, useLoad, usePageLoader, useWrite, withLoader } from 'kad-engine';
import { parsePhoneNumber } from 'kad-ui-library';
import { useState } from 'react';
import { currentSession } from '../session';
import { showSlightIssue } from '../ui/showSlightIssue';
import { CommunicationApi } from './api';
import { type Choices, choicesOf, NO_CHOICES } from './choices';

export function useCommsPreference() {
  const { data, isLoading, failure, reload } = useLoad(['communication-preferences'], getCommsPreference, {
    onFailure: (_failure, retry) => showSlightIssue(retry),
  });
  usePageLoader(isLoading);
  // Stays undefined until the first change, which lets the loaded records show through.
  const [edited, setEdited] = useState<Choices>();
  const [hasChanges, setHasChanges] = useState(false);
  const choices = edited ?? (data ? choicesOf(data) : NO_CHOICES);

  function change(next: Choices) {
    // An edit made before the records arrive would start from NO_CHOICES and could then be saved
    // over what the services hold.
    if (!data) return;
    setEdited(next);
    setHasChanges(true);
  }

  const { send: save } = useWrite(
    () => {
      // Cleared before sending, which disables the save button and keeps a second tap from sending
      // the same choices again. After a failure, the retry or a further edit leads to the next
      // save.
      setHasChanges(false);
      return withLoader(() => updateCommsPreference(choices, data?.customer.whatsAppMobile));
    },
    {
      done({ item }) {
        const { communicationPreferences } = item ?? {};
        // An item without communicationPreferences leaves the stored profile as it is.
        if (communicationPreferences) getStore()?.getActions().auth.updateUserProfile({ communicationPreferences });
        showToast({ message: 'Preferences updated successfully', type: ToastyType.Success });
      },
      failed: (failure, retry) => showSlightIssue(retry, failure),
    },
  );

  return { choices, change, hasChanges, save, hasFailed: Boolean(failure), reload };
}

function getCommsPreference() {
  const { accessToken, profile } = currentSession();
  return CommunicationApi.getCommunicationPreference(profile.uuid ?? '', profile.userId ?? '', accessToken);
}

/** Every step is sent, whatever became of the one before; only a sign-out stops them. Gives the first that failed. */
async function updateCommsPreference(choices: Choices, whatsAppMobile?: string) {
  const { accessToken, profile } = currentSession();
  const { uuid = '', userId = '', mobileNumber = '' } = profile;

  const { consentProgrammes, communicationConsentPreference: isGranted } = choices;
  // With no programme to write to, this sends nothing and gives an empty list, and the save moves
  // on to the channels.
  const consents = await CommunicationApi.setCommunicationPreferencesConsent(uuid, consentProgrammes, isGranted);
  if (consents.includes('signed out')) return 'signed out';
  const channels = await CommunicationApi.setContactPreferences(uuid, choices.contactPreferences);
  if (channels.includes('signed out')) return 'signed out';
  // Prefers the number on the customer record, in its parsed form, and falls back to the profile's
  // mobile number when that one is missing or does not parse.
  const whatsApp = await CommunicationApi.updateWhatsAppCommunicationPreference({
    userId,
    accessToken,
    choice: {
      optIn: choices.whatsAppCommunicationOPT,
      whatsAppMobile: parsePhoneNumber(whatsAppMobile ?? '')?.number ?? mobileNumber,
    },
  });
  // Keeps the results that are neither done nor signed out; the empty array drops the others. If
  // one consent write fails and the rest succeed, the list holds that single failure.
  const failures = [...consents, ...channels].flatMap((each) =>
    each !== 'signed out' && each.state !== 'done' ? each : [],
  );
  // An earlier failure outranks the WhatsApp result, even a good one. With none, the WhatsApp
  // result goes back, and its item is what the done handler reads.
  return failures[0] ?? whatsApp;
}
