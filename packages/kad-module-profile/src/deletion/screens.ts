import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface DeletionRoutes {
  RequestAccountDeletion: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, DeletionRoutes> {}
}

export const screens: ScreenRows<DeletionRoutes> = {
  RequestAccountDeletion: {
    component: lazyScreen(() => unbuilt('deletion/RequestAccountDeletion')),
    fromOutside: true,
    options: { title: 'Request Account Deletion', header: screenHeader() },
  },
};
