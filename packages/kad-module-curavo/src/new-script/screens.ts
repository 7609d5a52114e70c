import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface NewScriptRoutes {
  'Add New Script': undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, NewScriptRoutes> {}
}

export const screens: ScreenRows<NewScriptRoutes> = {
  'Add New Script': {
    component: lazyScreen(async () => (await import('./AddNewScript')).AddNewScript),
    fromOutside: true,
    options: { title: 'Add New Script' },
    isForm: true,
  },
};
