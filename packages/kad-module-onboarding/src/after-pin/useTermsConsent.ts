import { ask, rememberCustomer, useStoreState, withLoader } from 'kad-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import { getUserConsent, setCommunicationPreferences, submitUserConsent, type UserConsent } from '../api/consents';
import { ConsentStatus, slightIssue } from '../constants';
import { marketingConsentStatus, marketingConsents, userHasAcceptedTermsAndConditions } from '../documents/consents';

/** Has the customer accepted the terms of both programmes? Nothing until the services have answered. */
export function useTermsConsent() {
  const uid = useStoreState((state) => state.auth.uid);
  const [hasAcceptedTerms, setHasAcceptedTerms] = useState<boolean>();

  const read = async () => {
    const isStillHere = rememberCustomer();
    const answered = await getUserConsent(uid);
    if (!isStillHere()) return;
    setHasAcceptedTerms(userHasAcceptedTermsAndConditions(answered));
    if (answered.rushko.ok && answered.kudoSavings.ok) alignMarketingConsent(uid, answered);
    else ask({ ...slightIssue, primary: ['Retry', () => withLoader(read)] });
  };
  const readFirst = useEffectEvent(read);
  useEffect(() => void readFirst(), []);

  return { hasAcceptedTerms, acceptTerms: () => setHasAcceptedTerms(true) };
}

/** Nobody waits for it: what fails is aligned at the next sign-in. */
async function alignMarketingConsent(uuid: string, answered: UserConsent) {
  const status = marketingConsentStatus(answered);
  if (status === ConsentStatus.DO_NOTHING) return;
  const isGranted = status === ConsentStatus.SET_BOTH_TRUE;
  submitUserConsent({ uuid, ...marketingConsents(isGranted, answered) });
  await setCommunicationPreferences('KudoSavings', uuid, isGranted);
  await setCommunicationPreferences('Rushko', uuid, isGranted);
}
