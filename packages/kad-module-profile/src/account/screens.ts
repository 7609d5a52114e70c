import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';
import type { ProfileUpdateDetails } from './api';

interface AccountRoutes {
  ProfileEdit: undefined;
  OtpVerification: { otpReferenceNumber: string; userUpdateProfileDetails: ProfileUpdateDetails };
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, AccountRoutes> {}
}

export const screens: ScreenRows<AccountRoutes> = {
  ProfileEdit: {
    component: lazyScreen(async () => (await import('./form/ProfileEdit')).ProfileEdit),
    fromOutside: true,
    options: { title: 'Profile Details', header: screenHeader() },
    isForm: true,
  },
  OtpVerification: {
    component: lazyScreen(async () => (await import('./pin/OtpVerification')).OtpVerification),
    fromOutside: false,
    options: { title: 'Verify Otp', header: screenHeader({ variant: 'light' }) },
  },
};
