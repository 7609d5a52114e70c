import {
  ask,
  callPhoneNumber,
  handleOnboardingEventTracking,
  safeNavigate,
  useSendOnce,
  useStoreActions,
  withLoader,
} from 'kad-engine';
import type { RegistrationForm } from '../api/accounts';
import { useAuthAPI } from '../api/useAuthAPI';
import { AnalyticsEventTypes, routeOf, Screens } from '../constants';
import { useAccountLookup } from '../mobile-number/useAccountLookup';
import { useEmailOTPRequest } from '../pin/useEmailOTP';
import { useModuleState } from '../store/hooks';
import { useAccountTicket } from './useAccountTicket';
import { useNewAccount } from './useNewAccount';

/** Where a filled-in form leads: to a new account, to the customer's old one, or to a consultant. */
export function useRegistration(mobileNumber: string, wantsMarketing: boolean) {
  const callCentreNumber = useModuleState(({ fixedValuesState }) => fixedValuesState.data.callCentreNumber);
  const setUid = useStoreActions((actions) => actions.auth.setUid);
  const { createAccount, finishAccount } = useNewAccount(mobileNumber, wantsMarketing);
  const raiseTicket = useAccountTicket();
  const lookUp = useAccountLookup();
  const api = useAuthAPI();
  const requestEmailPin = useEmailOTPRequest((emailAddress, emailOTPReference) =>
    safeNavigate(routeOf(Screens.EmailOTPVerification), { emailAddress, emailOTPReference, mobileNumber }),
  );

  /** The account that holds the ID number or the e-mail address. */
  const findAccount = (form: RegistrationForm, idNumber: string, emailAddress: string) =>
    lookUp({
      call: () => api.verifyIfUserExistsInCiam(mobileNumber, idNumber, emailAddress),
      advice: 'Sorry about that. Please try again in a few minutes.',
      retry: () => submit(form),
    });

  const welcomeBack = ({ firstName, emailAddress }: RegistrationForm) =>
    ask({
      title: `Welcome Back ${firstName}!`,
      message: `It looks like you’ve got a new mobile number. Can we send an OTP to ${emailAddress} to authorise you?`,
      primary: ['Yes, email me an OTP', () => requestEmailPin(emailAddress)],
      secondary: ['Call us if this isn’t you', callUs],
    });

  const callUs = async () => {
    const { success } = await callPhoneNumber(callCentreNumber);
    if (success) return;
    ask({
      title: "We're having a slight issue.",
      message: `Sorry about that. We do not support this device to make a call directly please call: ${callCentreNumber} to assist`,
      primary: ['Close'],
    });
  };

  const { send: submit, isSending } = useSendOnce((form: RegistrationForm) =>
    withLoader(async () => {
      handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_ACCEPT_TERMS_NEW_USER, { mobileNumber });
      handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_NUMBER, { mobileNumber });

      // The search would find the account that was just opened, and take the customer for an old one.
      if (finishAccount) return finishAccount();
      const byId = await findAccount(form, form.id, '');
      const byEmail = byId && (await findAccount(form, '', form.emailAddress));
      if (!byEmail) return;

      if (!byId.isKnown && !byEmail.isKnown) await createAccount(form);
      else if (byId.isKnown && byEmail.isKnown && byId.uid === byEmail.uid) {
        setUid(byId.uid);
        welcomeBack(form);
      } else await raiseTicket(form);
    }),
  );

  return { submit, isSending };
}
