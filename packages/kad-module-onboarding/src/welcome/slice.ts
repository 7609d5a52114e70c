import { defineSlice } from 'kad-engine/slices';

export const welcomeState = defineSlice({
  data: { hasIntroBeenViewed: false },
  isPersisted: true,
  // The intro is for new customers, and one who has signed out knows the app.
  atSignOut: () => ({ hasIntroBeenViewed: true }),
  setters: { setHasIntroBeenViewed: 'hasIntroBeenViewed' },
});

declare module '../store' {
  interface OnboardingSlices {
    welcomeState: typeof welcomeState;
  }
}
