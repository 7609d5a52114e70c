/*
 * Reads the customer's consents once when the hook mounts and derives from them whether the terms
 * are accepted. When both programmes answered, it also brings the marketing consents into line
 * without holding up the gate; otherwise a dialog offers to read again. `acceptTerms` only sets
 * the local state, so submitting the consent is up to its caller.
 */
import { ask, rememberCustomer, userHasAcceptedTermsAndConditions, useStoreState, withLoader } from 'kad-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import { ConsentStatus } from '../constants';
import { getUserConsent, setCommunicationPreferences, submitUserConsent, type UserConsent } from '../documents/api';
import { marketingConsentStatus, marketingConsents } from '../documents/consents';
import { slightIssue } from '../ui/slightIssue';

/** Has the customer accepted the terms of both programmes? Undefined until the consents have loaded. */
export function useTermsConsent() {
  const uid = useStoreState((state) => state.auth.uid);
  const [hasAcceptedTerms, setHasAcceptedTerms] = useState<boolean>();

  const read = async () => {
    // Taken before the wait and checked after it, so that an answer arriving once the customer has
    // changed is dropped.
    const isSameCustomer = rememberCustomer();
    const answered = await getUserConsent(uid);
    if (!isSameCustomer()) return;
    setHasAcceptedTerms(userHasAcceptedTermsAndConditions(answered));
    if (answered.rushko.ok && answered.kudoSavings.ok) alignMarketingConsent(uid, answered);
    else ask({ ...slightIssue(), primary: ['Retry', () => withLoader(read)] });
  };
  const readFirst = useEffectEvent(read);
  useEffect(() => void readFirst(), []);

  return { hasAcceptedTerms, acceptTerms: () => setHasAcceptedTerms(true) };
}

/** Runs in the background; after a failure the next sign-in tries again. */
async function alignMarketingConsent(uuid: string, answered: UserConsent) {
  const status = marketingConsentStatus(answered);
  if (status === ConsentStatus.DO_NOTHING) return;
  // DO_NOTHING has returned above, so every other status than SET_BOTH_TRUE withdraws the consent.
  const isGranted = status === ConsentStatus.SET_BOTH_TRUE;
  await Promise.all([
    submitUserConsent({ uuid, ...marketingConsents(isGranted, answered) }),
    setCommunicationPreferences(uuid, isGranted),
  ]);
}
