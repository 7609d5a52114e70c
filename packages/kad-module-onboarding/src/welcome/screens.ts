import type { RoutesOf, ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';
import { WelcomeScreen } from './WelcomeScreen';

interface WelcomeRoutes {
  WelcomeScreen: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, WelcomeRoutes> {}
}

export const screens: ScreenRows<WelcomeRoutes> = {
  WelcomeScreen: {
    component: WelcomeScreen,
    fromOutside: false,
    options: { title: 'WELCOME' },
    usedForAuthentication: true,
  },
};
