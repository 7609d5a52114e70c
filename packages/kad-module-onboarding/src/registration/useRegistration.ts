import {
  ask,
  callPhoneNumber,
  handleOnboardingEventTracking,
  safeNavigate,
  useSendOnce,
  useStoreActions,
  withLoader,
} from 'kad-engine';
import { AnalyticsEventTypes } from '../constants';
import { useAccountLookup } from '../mobile-number/useAccountLookup';
import { useEmailOTPRequest } from '../pin/useEmailOTP';
import { useOnboarding } from '../store';
import { type RegistrationForm, verifyIfUserExistsInCiam } from './api';
import { useAccountTicket } from './useAccountTicket';
import { useNewAccount } from './useNewAccount';

/** Submits the form: opens a new account, offers to sign in to the customer's old one, or raises a ticket. */
export function useRegistration(mobileNumber: string, wantsMarketing: boolean) {
  const callCentreNumber = useOnboarding(({ fixedValues }) => fixedValues.callCentreNumber);
  const setUid = useStoreActions((actions) => actions.auth.setUid);
  const { createAccount, hasBegun, areDetailsSent } = useNewAccount(mobileNumber, wantsMarketing);
  const raiseTicket = useAccountTicket();
  const lookUp = useAccountLookup();
  const requestEmailPin = useEmailOTPRequest((emailAddress, emailOTPReference) =>
    safeNavigate('module-onboarding-EmailOTPVerification', { emailAddress, emailOTPReference, mobileNumber }),
  );

  /** The account that holds the ID number or the e-mail address. */
  const findAccount = (idNumber: string, emailAddress: string, retry: () => void) =>
    lookUp({
      call: () => verifyIfUserExistsInCiam(mobileNumber, idNumber, emailAddress),
      advice: 'Sorry about that. Please try again in a few minutes.',
      retry,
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

  const welcomeBack = ({ firstName, emailAddress }: RegistrationForm) =>
    ask({
      title: `Welcome Back ${firstName}!`,
      message: `It looks like you’ve got a new mobile number. Can we send an OTP to ${emailAddress} to authorise you?`,
      primary: ['Yes, email me an OTP', () => requestEmailPin(emailAddress)],
      secondary: ['Call us if this isn’t you', callUs],
    });

  const { send: submit, isSending } = useSendOnce(({ retry }, form: RegistrationForm) =>
    withLoader(async () => {
      handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_ACCEPT_TERMS_NEW_USER, { mobileNumber });
      handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_NUMBER, { mobileNumber });

      // The look-up would find the account that was just opened, and offer to sign in to it by e-mail.
      if (await hasBegun(form)) return createAccount(form);
      const byId = await findAccount(form.id, '', retry);
      const byEmail = byId && (await findAccount('', form.emailAddress, retry));
      if (!byEmail) return;

      if (!byId.isKnown && !byEmail.isKnown) await createAccount(form);
      else if (byId.isKnown && byEmail.isKnown && byId.uid === byEmail.uid) {
        setUid(byId.uid);
        welcomeBack(form);
      } else await raiseTicket(form);
    }),
  );

  return { submit, isSending, areDetailsSent };
}
