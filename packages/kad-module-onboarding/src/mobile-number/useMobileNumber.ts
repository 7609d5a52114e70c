import { handleOnboardingEventTracking, safeNavigate, useSendOnce, useStoreActions, withLoader } from 'kad-engine';
import { validatePhoneNumber } from 'kad-ui-library';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { AnalyticsEventTypes } from '../constants';
import { verifyCell } from './api';
import { getMobileNumber, type MobileNumber } from './mobileNumber';
import { useAccountLookup } from './useAccountLookup';

/** Takes the customer's mobile number, looks its account up and opens the PIN screen. */
export function useMobileNumber() {
  const [number, setNumber] = useState<MobileNumber>({ value: '', callingCode: '+27', countryCode: 'ZA' });
  const [hideValidation, setHideValidation] = useState(true);
  const setUid = useStoreActions((actions) => actions.auth.setUid);
  const lookUp = useAccountLookup();

  const changeNumber = (changed: MobileNumber) => {
    setNumber(changed);
    setHideValidation(true);
  };

  const findAccount = async (mobileNumber: string, retry: () => void) => {
    Keyboard.dismiss();
    const account = await withLoader(() =>
      lookUp({
        call: () => verifyCell(mobileNumber),
        advice: 'Please ensure you are entering a valid Mobile number to proceed.',
        retry,
      }),
    );
    if (account) setUid(account.uid);
    return account;
  };

  // "Retry" only repeats the look-up: the customer goes on with "Let's Go!".
  const { send: findAgain } = useSendOnce(({ retry }, mobileNumber: string) => findAccount(mobileNumber, retry));

  const { send: submit } = useSendOnce(async () => {
    setHideValidation(false);
    if (validatePhoneNumber(number.value, number.countryCode) !== true) return;

    const mobileNumber = getMobileNumber(number);
    handleOnboardingEventTracking(AnalyticsEventTypes.LOGIN_NUMBER, { mobileNumber });
    const account = await findAccount(mobileNumber, () => findAgain(mobileNumber));
    if (account) safeNavigate('module-onboarding-OtpVerification', { mobileNumber, isNewUser: !account.isKnown });
  });

  return { number, changeNumber, hideValidation, submit };
}
