import {
  ask,
  handleOnboardingEventTracking,
  safeNavigate,
  ToastyType,
  useSendOnce,
  useStoreActions,
  withLoader,
} from 'kad-engine';
import { validatePhoneNumber } from 'kad-ui-library';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useAuthAPI } from '../api/useAuthAPI';
import { AnalyticsEventTypes, routeOf, Screens } from '../constants';
import { getMobileNumber, type MobileNumber } from './mobileNumber';

/** The number with which a customer begins; an account may hold it already or not. */
export function useMobileNumber() {
  const [number, setNumber] = useState<MobileNumber>({ value: '', callingCode: '+27', countryCode: 'ZA' });
  const [hideValidation, setHideValidation] = useState(true);
  const setUid = useStoreActions((actions) => actions.auth.setUid);
  const showToasty = useStoreActions((actions) => actions.ui.toastyNotification.showToasty);
  const api = useAuthAPI();

  const changeNumber = (changed: MobileNumber) => {
    setNumber(changed);
    setHideValidation(true);
  };

  /** True for a new customer; nothing when it could not be found out. */
  const isNewCustomer = async (mobileNumber: string): Promise<boolean | undefined> => {
    Keyboard.dismiss();
    const answer = await withLoader(() => api.verifyCell(mobileNumber));
    if (answer.ok) {
      const { uid = '', result: isKnown } = answer.result.response ?? {};
      setUid(uid);
      return !isKnown;
    }
    if (answer.warning) {
      showToasty({ message: answer.warning, type: ToastyType.Warning, isPersisted: true, hasDismissButton: true });
    } else {
      ask({
        title: "We couldn't verify your number.",
        message: 'Please ensure you are entering a valid Mobile number to proceed.',
        primary: ['Retry', () => isNewCustomer(mobileNumber)],
        secondary: ['Cancel'],
      });
    }
    return undefined;
  };

  const { send: submit } = useSendOnce(async () => {
    setHideValidation(false);
    if (validatePhoneNumber(number.value, number.countryCode) !== true) return false;

    const mobileNumber = getMobileNumber(number);
    handleOnboardingEventTracking(AnalyticsEventTypes.LOGIN_NUMBER, { mobileNumber });
    const isNewUser = await isNewCustomer(mobileNumber);
    if (isNewUser !== undefined) safeNavigate(routeOf(Screens.OtpVerification), { mobileNumber, isNewUser });
    return false;
  });

  return { number, changeNumber, hideValidation, submit };
}
