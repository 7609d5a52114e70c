import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface ChatRoutes {
  /** The search box hands its `searchTerm` over; the chat does not read it. */
  NimbiChat: { startNewChat?: boolean; resumedChatHistoryPayload?: object; searchTerm?: string } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ChatRoutes> {}
}

export const screens: ScreenRows<ChatRoutes> = {
  NimbiChat: { component: lazyScreen(async () => (await import('./NimbiChat')).NimbiChat), fromOutside: true },
};
