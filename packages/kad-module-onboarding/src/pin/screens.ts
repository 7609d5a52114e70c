import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface PinRoutes {
  OtpVerification: { mobileNumber: string; isNewUser: boolean; didUserJustSignedUp?: boolean };
  EmailOTPVerification: { emailAddress: string; emailOTPReference: string; mobileNumber: string };
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, PinRoutes> {}
}

export const screens: ScreenRows<PinRoutes> = {
  OtpVerification: {
    component: lazyScreen(async () => (await import('../signInScreens')).OtpVerification),
    fromOutside: false,
    options: { title: 'OTP VERIFICATION', header: screenHeader({ variant: 'light' }) },
    usedForAuthentication: true,
  },
  EmailOTPVerification: {
    component: lazyScreen(async () => (await import('../signInScreens')).EmailOTPVerification),
    fromOutside: false,
    options: { title: 'EmailOTPVerification', header: screenHeader({ variant: 'light' }) },
    usedForAuthentication: true,
  },
};
