import { lazyScreen, type RoutesOf, requiredText, type ScreenRows, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface ScriptRoutes {
  'My Scripts': { previousPageName?: string } | undefined;
  'Script Details': { scriptId: string; previousPageName?: string };
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ScriptRoutes> {}
}

export const screens: ScreenRows<ScriptRoutes> = {
  'My Scripts': {
    component: lazyScreen(() => unbuilt('scripts/Scripts')),
    fromOutside: true,
    options: { title: 'My Scripts' },
  },
  'Script Details': {
    component: lazyScreen(() => unbuilt('scripts/ScriptDetails')),
    fromOutside: { scriptId: requiredText },
    options: { title: 'Script Details' },
  },
};
