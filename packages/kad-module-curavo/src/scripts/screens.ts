import { lazyScreen, type RoutesOf, requiredText, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface ScriptRoutes {
  'My Scripts': { previousPageName?: string } | undefined;
  'Script Details': { scriptId: string; fromScreenName?: string };
  'Script Education': undefined;
  'Script History': undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ScriptRoutes> {}
}

export const screens: ScreenRows<ScriptRoutes> = {
  'My Scripts': {
    component: lazyScreen(async () => (await import('./Scripts')).Scripts),
    fromOutside: true,
    options: { title: 'My Scripts' },
  },
  'Script Details': {
    component: lazyScreen(async () => (await import('./details/ScriptDetails')).ScriptDetails),
    fromOutside: { scriptId: requiredText },
    options: { title: 'Script Details' },
  },
  'Script Education': {
    component: lazyScreen(async () => (await import('./ScriptEducation')).ScriptEducation),
    fromOutside: true,
    options: { title: 'Script Education' },
  },
  'Script History': {
    component: lazyScreen(async () => (await import('./ScriptHistory')).ScriptHistory),
    fromOutside: true,
    options: { title: 'Script History' },
  },
};
