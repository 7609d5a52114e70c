/*
 * Declares the history's one route, which takes no parameters, adds it to the shared route types,
 * and loads its screen by dynamic import.
 */
import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface HistoryRoutes {
  ChatHistory: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, HistoryRoutes> {}
}

export const screens: ScreenRows<HistoryRoutes> = {
  ChatHistory: { component: lazyScreen(async () => (await import('./ChatHistory')).ChatHistory), fromOutside: true },
};
