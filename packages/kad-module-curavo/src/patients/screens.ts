import { lazyScreen, type RoutesOf, type ScreenRows, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface PatientRoutes {
  'My Curavo Profiles': { previousPageName?: string } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, PatientRoutes> {}
}

export const screens: ScreenRows<PatientRoutes> = {
  'My Curavo Profiles': {
    component: lazyScreen(() => unbuilt('patients/CuravoProfiles')),
    fromOutside: true,
    options: { title: 'My Curavo Profiles' },
  },
};
