import {
  ask,
  callPhoneNumber,
  handleOnboardingEventTracking,
  safeNavigate,
  ToastyType,
  useSendOnce,
  useStoreActions,
  withLoader,
} from 'kad-engine';
import type { RegistrationForm } from '../api/accounts';
import { useAuthAPI } from '../api/useAuthAPI';
import { AnalyticsEventTypes, routeOf, Screens } from '../constants';
import { useEmailOTPRequest } from '../pin/useEmailOTP';
import { useModuleState } from '../store/hooks';
import { useAccountTicket } from './useAccountTicket';
import { useNewAccount } from './useNewAccount';

const LOOKUP_TOAST = 'registration-lookup';

/** Where a filled-in form leads: to a new account, to the customer's old one, or to a consultant. */
export function useRegistration(mobileNumber: string, wantsMarketing: boolean) {
  const callCentreNumber = useModuleState(({ fixedValuesState }) => fixedValuesState.data.callCentreNumber);
  const setUid = useStoreActions((actions) => actions.auth.setUid);
  const { showToasty, hideToastyById } = useStoreActions((actions) => actions.ui.toastyNotification);
  const createAccount = useNewAccount(wantsMarketing);
  const raiseTicket = useAccountTicket();
  const api = useAuthAPI();
  const requestEmailPin = useEmailOTPRequest((emailAddress, emailOTPReference) =>
    safeNavigate(routeOf(Screens.EmailOTPVerification), { emailAddress, emailOTPReference, mobileNumber }),
  );

  /** The account that holds the ID number or the e-mail address. Nothing when that could not be found out. */
  const findAccount = async (form: RegistrationForm, by: 'id' | 'emailAddress') => {
    const isById = by === 'id';
    const answer = await api.verifyIfUserExistsInCiam(
      mobileNumber,
      isById ? form.id : '',
      isById ? '' : form.emailAddress,
    );
    if (answer.ok) {
      const { result: isKnown = false, uid = '' } = answer.result.response ?? {};
      return { isKnown, uid };
    }
    if (answer.warning) {
      showToasty({
        id: LOOKUP_TOAST,
        message: answer.warning,
        type: ToastyType.Warning,
        isPersisted: true,
        hasDismissButton: true,
      });
    } else {
      ask({
        title: "We couldn't verify your number.",
        message: 'Sorry about that. Please try again in a few minutes.',
        primary: ['Retry', () => submit(form)],
        secondary: ['Cancel'],
      });
    }
    return undefined;
  };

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
      hideToastyById(LOOKUP_TOAST);
      handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_ACCEPT_TERMS_NEW_USER, { mobileNumber });
      handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_NUMBER, { mobileNumber });

      const byId = await findAccount(form, 'id');
      const byEmail = byId && (await findAccount(form, 'emailAddress'));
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
