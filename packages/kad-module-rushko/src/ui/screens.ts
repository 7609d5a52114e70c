import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface SharedRoutes {
  GenericErrorState: { onRetryPressed?: () => void; onClosePressed?: () => void } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, SharedRoutes> {}
}

export const screens: ScreenRows<SharedRoutes> = {
  GenericErrorState: {
    component: lazyScreen(async () => (await import('./GenericErrorState')).GenericErrorState),
    fromOutside: false,
  },
};
