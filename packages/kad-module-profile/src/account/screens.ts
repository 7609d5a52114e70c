import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface AccountRoutes {
  ProfileEdit: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, AccountRoutes> {}
}

export const screens: ScreenRows<AccountRoutes> = {
  ProfileEdit: {
    component: lazyScreen(() => unbuilt('account/ProfileEdit')),
    fromOutside: true,
    options: { title: 'Profile Details', header: screenHeader() },
  },
};
