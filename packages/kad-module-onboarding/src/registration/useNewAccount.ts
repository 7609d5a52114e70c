import { useNavigation } from '@react-navigation/native';
import {
  type AppNavigation,
  ask,
  handleOnboardingEventTracking,
  useSendOnce,
  useStoreActions,
  withLoader,
} from 'kad-engine';
import { useRef, useState } from 'react';
import { AnalyticsEventTypes, slightIssue } from '../constants';
import { setCommunicationPreferences, submitUserConsent } from '../documents/api';
import { marketingConsents, termsConsents } from '../documents/consents';
import { getDOB } from '../identity/dateOfBirth';
import { useSignInService } from '../services';
import { useOnboardingActions } from '../store';
import type { RegistrationForm } from './api';
import { type NewAccount, openAccount } from './openAccount';

/** Opens an account, saves its consents and contact preferences, then signs the customer in with a new PIN. */
export function useNewAccount(mobileNumber: string, wantsMarketing: boolean) {
  // A dialog's "Retry" outlives the render in which it was offered, so it reads the ref.
  const account = useRef<NewAccount>({ status: 'notOpened' });
  const [areDetailsSent, setAreDetailsSent] = useState(false);
  const setUid = useStoreActions((actions) => actions.auth.setUid);
  const { setCIAMValidation } = useOnboardingActions().onboarding;
  const service = useSignInService();
  const { replace } = useNavigation<AppNavigation>();

  const savePreferences = async (uuid: string) => {
    const responses = await Promise.all([
      setCommunicationPreferences('KudoSavings', uuid, wantsMarketing),
      setCommunicationPreferences('Rushko', uuid, wantsMarketing),
    ]);
    const signIn = () => {
      handleOnboardingEventTracking(AnalyticsEventTypes.COMPLETE_REGISTRATION, { uuid });
      replace('module-onboarding-OtpVerification', { mobileNumber, didUserJustSignedUp: true, isNewUser: false });
    };
    const areSaved = responses.every(({ result }) => result?.status === 200);
    // A customer who wants no messages gets none either way.
    if (areSaved || !wantsMarketing) signIn();
    else ask({ ...slightIssue, primary: ['Got It', signIn], dismissable: false });
  };

  /** Goes on where the last try stopped. Returns false when a step failed that can be tried again. */
  const createAccount = async (form: RegistrationForm) => {
    const result = await openAccount(service, form, account.current);
    account.current = result;
    setAreDetailsSent(result.status !== 'notOpened');
    if (result.status !== 'open') return false;

    if (!(await saveConsents(result.uuid, wantsMarketing)).ok) return false;
    setUid(result.uuid);
    setCIAMValidation(form.idType === 'SAID' ? getDOB(form.id) : form.dateOfBirth);
    await savePreferences(result.uuid);
    return true;
  };

  const { send } = useSendOnce(async ({ retry }, form: RegistrationForm) => {
    const isDone = await withLoader(() => createAccount(form));
    if (!isDone) ask({ ...slightIssue, primary: ['Retry', retry], secondary: ['Cancel'] });
  });

  return { createAccount: send, areDetailsSent };
}

function saveConsents(uuid: string, wantsMarketing: boolean) {
  const marketing = marketingConsents(wantsMarketing);
  return submitUserConsent({
    uuid,
    consentPayloadRushko: [...marketing.consentPayloadRushko, ...termsConsents.consentPayloadRushko],
    consentPayloadKudoSavings: [...marketing.consentPayloadKudoSavings, ...termsConsents.consentPayloadKudoSavings],
  });
}
