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
import { AnalyticsEventTypes } from '../constants';
import { setCommunicationPreferences, submitUserConsent } from '../documents/api';
import { marketingConsents, termsConsents } from '../documents/consents';
import { getDOB } from '../identity/dateOfBirth';
import { useOnboardingActions } from '../store';
import { slightIssue } from '../ui/slightIssue';
import { type RegistrationForm, register } from './api';

type Registered = Awaited<ReturnType<typeof register>>;

/** Opens an account, saves its consents and contact preferences, then signs the customer in with a new PIN. */
export function useNewAccount(mobileNumber: string, wantsMarketing: boolean) {
  // A dialog's "Retry" outlives the render in which it was offered, so it reads the ref.
  const account = useRef({ uuid: '', birthDate: '' });
  const [areDetailsSent, setAreDetailsSent] = useState(false);
  const setUid = useStoreActions((actions) => actions.auth.setUid);
  const { setCIAMValidation } = useOnboardingActions().onboarding;
  const { replace } = useNavigation<AppNavigation>();

  const keep = (registered: Registered) => {
    if (registered === 'signed out') return;
    setAreDetailsSent(registered.state === 'done' || (registered.state === 'unknown' && !registered.isMissing));
    if (registered.state !== 'done') return;
    // An earlier press may have opened it, with other details than the form has now.
    const { id, idType, dateOfBirth } = registered.args;
    const uuid = registered.result.response?.uuid ?? '';
    account.current = { uuid, birthDate: idType === 'SAID' ? getDOB(id) : dateOfBirth };
  };

  /** Whether an earlier press has opened the account, or may have. */
  const hasBegun = async (form: RegistrationForm) => {
    if (account.current.uuid) return true;
    const registered = await register.lookBack(form, mobileNumber);
    if (registered) keep(registered);
    return registered !== null;
  };

  const savePreferences = async (uuid: string) => {
    const outcomes = await setCommunicationPreferences(uuid, wantsMarketing);
    const signIn = () => {
      handleOnboardingEventTracking(AnalyticsEventTypes.COMPLETE_REGISTRATION, { uuid });
      replace('module-onboarding-OtpVerification', { mobileNumber, didUserJustSignedUp: true, isNewUser: false });
    };
    const [failure] = outcomes.flatMap((outcome) =>
      outcome === 'signed out' || outcome.state === 'done' ? [] : outcome,
    );
    // A customer who wants no messages gets none either way.
    if (!failure || !wantsMarketing) signIn();
    else ask({ ...slightIssue(failure), primary: ['Got It', signIn], dismissable: false });
  };

  /** Goes on where the last try stopped. Gives the failure of a step that can be tried again. */
  const openAccount = async (form: RegistrationForm) => {
    if (!account.current.uuid) {
      const registered = await register(form, mobileNumber);
      keep(registered);
      if (registered === 'signed out' || registered.state !== 'done') return registered;
    }
    const { uuid, birthDate } = account.current;
    const saved = await saveConsents(uuid, wantsMarketing);
    if (saved === 'signed out' || saved.state !== 'done') return saved;
    setUid(uuid);
    setCIAMValidation(birthDate);
    await savePreferences(uuid);
    return undefined;
  };

  const { send: createAccount } = useSendOnce(async ({ retry }, form: RegistrationForm) => {
    const failure = await withLoader(() => openAccount(form));
    if (!failure || failure === 'signed out') return;
    ask({ ...slightIssue(failure), primary: ['Retry', retry], secondary: ['Cancel'] });
  });

  return { createAccount, hasBegun, areDetailsSent };
}

function saveConsents(uuid: string, wantsMarketing: boolean) {
  const marketing = marketingConsents(wantsMarketing);
  return submitUserConsent({
    uuid,
    consentPayloadRushko: [...marketing.consentPayloadRushko, ...termsConsents.consentPayloadRushko],
    consentPayloadKudoSavings: [...marketing.consentPayloadKudoSavings, ...termsConsents.consentPayloadKudoSavings],
  });
}
