import { defineSlice, keepData } from 'kad-engine/slices';
import { settings } from 'kad-platform/settings';

interface OnboardingState {
  isCIAMValidated: boolean;
  /** The date of birth that this phone's customer has confirmed; compare it with `isSameDay` only. */
  validatedCIAMDateOfBirth: string | null;
  isPastOTPScreen: boolean;
}

const initialState: OnboardingState = {
  isCIAMValidated: false,
  validatedCIAMDateOfBirth: null,
  isPastOTPScreen: false,
};

export const onboardingState = defineSlice({
  data: initialState,
  isPersisted: true,
  isPII: true,
  // A customer who signs in again on the same phone is not asked for the date of birth a second time.
  atSignOut: keepData,
  setters: { setIsPastOTPScreen: 'isPastOTPScreen' },
  actions: {
    setCIAMValidation(data, dateOfBirth: string | null | undefined) {
      data.validatedCIAMDateOfBirth = dateOfBirth ?? null;
      data.isCIAMValidated = data.validatedCIAMDateOfBirth !== null;
    },
  },
});

export const fixedValuesState = defineSlice({ data: { callCentreNumber: settings.supportNumber } });

declare module '../store' {
  interface OnboardingSlices {
    onboardingState: typeof onboardingState;
    fixedValuesState: typeof fixedValuesState;
  }
}
