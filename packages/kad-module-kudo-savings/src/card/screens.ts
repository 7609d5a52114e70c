import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface CardRoutes {
  StopLinkedCard: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, CardRoutes> {}
}

export const screens: ScreenRows<CardRoutes> = {
  StopLinkedCard: {
    component: lazyScreen(async () => (await import('./StopLinkedCard')).StopLinkedCard),
    fromOutside: true,
    options: { title: 'Manage My Cards', header: screenHeader() },
  },
};
