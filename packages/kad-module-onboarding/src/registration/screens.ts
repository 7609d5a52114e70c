import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface RegistrationRoutes {
  Registration: { mobileNumber: string };
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, RegistrationRoutes> {}
}

export const screens: ScreenRows<RegistrationRoutes> = {
  Registration: {
    component: lazyScreen(async () => (await import('../signInScreens')).Registration),
    fromOutside: false,
    options: { title: 'CREATE YOUR ACCOUNT', header: screenHeader({ variant: 'light' }) },
    usedForAuthentication: true,
  },
};
