import { type Action, action } from 'easy-peasy';

export interface OnboardingState {
  isPersisted: true;
  isPII: true;
  data: {
    isCIAMValidated: boolean;
    /** The date of birth that this phone's customer has confirmed; compare it with `isSameDay` only. */
    validatedCIAMDateOfBirth: string | null;
    isPastOTPScreen: boolean;
  };
  setCIAMValidation: Action<OnboardingState, string | null | undefined>;
  setIsPastOTPScreen: Action<OnboardingState, boolean>;
}

export const onboardingState: OnboardingState = {
  isPersisted: true,
  isPII: true,
  data: { isCIAMValidated: false, validatedCIAMDateOfBirth: null, isPastOTPScreen: false },
  setCIAMValidation: action(({ data }, dateOfBirth) => {
    data.validatedCIAMDateOfBirth = dateOfBirth ?? null;
    data.isCIAMValidated = data.validatedCIAMDateOfBirth !== null;
  }),
  setIsPastOTPScreen: action(({ data }, isPast) => {
    data.isPastOTPScreen = isPast;
  }),
};
