import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface DeletionRoutes {
  RequestAccountDeletion: undefined;
  YourAccountIsPendingDeletion: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, DeletionRoutes> {}
}

export const screens: ScreenRows<DeletionRoutes> = {
  RequestAccountDeletion: {
    component: lazyScreen(async () => (await import('./RequestAccountDeletion')).RequestAccountDeletion),
    fromOutside: true,
    options: { title: 'Request Account Deletion', header: screenHeader() },
  },
  YourAccountIsPendingDeletion: {
    component: lazyScreen(async () => (await import('./YourAccountIsPendingDeletion')).YourAccountIsPendingDeletion),
    fromOutside: false,
    options: { title: 'Your Account Is Pending Deletion', header: screenHeader() },
  },
};
