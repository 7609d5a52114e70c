import { lazyScreen, type RoutesOf, type ScreenRows, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface ChatRoutes {
  NimbiChat: { startNewChat?: boolean; searchTerm?: string } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ChatRoutes> {}
}

export const screens: ScreenRows<ChatRoutes> = {
  NimbiChat: { component: lazyScreen(() => unbuilt('chat/NimbiChat')), fromOutside: true },
};
