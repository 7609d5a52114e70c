import { handleOnboardingEventTracking, safeNavigate, useSendOnce, useStoreActions, withLoader } from 'kad-engine';
import { validatePhoneNumber } from 'kad-ui-library';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useAuthAPI } from '../api/useAuthAPI';
import { AnalyticsEventTypes, routeOf, Screens } from '../constants';
import { getMobileNumber, type MobileNumber } from './mobileNumber';
import { useAccountLookup } from './useAccountLookup';

/** The number with which a customer begins; an account may hold it already or not. */
export function useMobileNumber() {
  const [number, setNumber] = useState<MobileNumber>({ value: '', callingCode: '+27', countryCode: 'ZA' });
  const [hideValidation, setHideValidation] = useState(true);
  const setUid = useStoreActions((actions) => actions.auth.setUid);
  const lookUp = useAccountLookup();
  const api = useAuthAPI();

  const changeNumber = (changed: MobileNumber) => {
    setNumber(changed);
    setHideValidation(true);
  };

  const findAccount = async (mobileNumber: string) => {
    Keyboard.dismiss();
    const account = await withLoader(() =>
      lookUp({
        call: () => api.verifyCell(mobileNumber),
        advice: 'Please ensure you are entering a valid Mobile number to proceed.',
        retry: () => findAccount(mobileNumber),
      }),
    );
    if (account) setUid(account.uid);
    return account;
  };

  const { send: submit } = useSendOnce(async () => {
    setHideValidation(false);
    if (validatePhoneNumber(number.value, number.countryCode) !== true) return;

    const mobileNumber = getMobileNumber(number);
    handleOnboardingEventTracking(AnalyticsEventTypes.LOGIN_NUMBER, { mobileNumber });
    const account = await findAccount(mobileNumber);
    if (account) safeNavigate(routeOf(Screens.OtpVerification), { mobileNumber, isNewUser: !account.isKnown });
  });

  return { number, changeNumber, hideValidation, submit };
}
