import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { ask, handleOnboardingEventTracking, useStoreActions, withLoader } from 'kad-engine';
import { useState } from 'react';
import { type RegistrationForm, register } from '../api/accounts';
import { setCommunicationPreferences, submitUserConsent } from '../api/consents';
import { useAuthAPI } from '../api/useAuthAPI';
import { AnalyticsEventTypes, routeOf, Screens, slightIssue } from '../constants';
import { marketingConsents, termsConsents } from '../documents/consents';
import { getDOB } from '../identity/dateOfBirth';
import { useModuleActions } from '../store/hooks';

/**
 * Opens an account: first the account, then what the customer has agreed to, then how we may write to them. A step that
 * fails is tried again by itself, for the account may exist already. In the end the customer signs in with a new PIN.
 */
export function useNewAccount(mobileNumber: string, wantsMarketing: boolean) {
  const [openedUuid, setOpenedUuid] = useState<string>();
  const setUid = useStoreActions((actions) => actions.auth.setUid);
  const { setCIAMValidation } = useModuleActions().onboardingState;
  const { verifyCell } = useAuthAPI();
  const { replace } = useNavigation<NativeStackNavigationProp<ParamListBase>>();

  const offerRetry = (step: () => Promise<void>) =>
    ask({ ...slightIssue, primary: ['Retry', () => withLoader(step)], secondary: ['Cancel'] });

  const createAccount = async (form: RegistrationForm): Promise<void> => {
    const answer = await register(form);
    const uuid = answer.result?.response?.uuid ?? (await findOpened());
    if (!uuid) return offerRetry(() => createAccount(form));
    setUid(uuid);
    setCIAMValidation(form.idType === 'SAID' ? getDOB(form.id) : form.dateOfBirth);
    setOpenedUuid(uuid);
    return keepConsents(uuid);
  };

  /** When only the answer was lost, the customer's number, which was free, belongs to the new account. */
  const findOpened = async () => (await verifyCell(mobileNumber)).result?.response?.uid;

  const keepConsents = async (uuid: string): Promise<void> => {
    const marketing = marketingConsents(wantsMarketing);
    const answer = await submitUserConsent({
      uuid,
      consentPayloadRushko: [...marketing.consentPayloadRushko, ...termsConsents.consentPayloadRushko],
      consentPayloadKudoSavings: [...marketing.consentPayloadKudoSavings, ...termsConsents.consentPayloadKudoSavings],
    });
    if (!answer.ok) return offerRetry(() => keepConsents(uuid));
    return keepPreferences(uuid);
  };

  const keepPreferences = async (uuid: string) => {
    const answers = await Promise.all([
      setCommunicationPreferences('KudoSavings', uuid, wantsMarketing),
      setCommunicationPreferences('Rushko', uuid, wantsMarketing),
    ]);
    const signIn = () => {
      handleOnboardingEventTracking(AnalyticsEventTypes.COMPLETE_REGISTRATION, { uuid });
      replace(routeOf(Screens.OtpVerification), { mobileNumber, didUserJustSignedUp: true, isNewUser: false });
    };
    const areKept = answers.every(({ result }) => result?.status === 200);
    // Who wants no messages gets none without being asked again.
    if (areKept || !wantsMarketing) signIn();
    else ask({ ...slightIssue, primary: ['Got It', signIn], dismissable: false });
  };

  // For a press that follows one which has opened the account and failed later.
  const finishAccount = openedUuid ? () => keepConsents(openedUuid) : undefined;

  return { createAccount, finishAccount };
}
