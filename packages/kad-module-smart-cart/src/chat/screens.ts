import { lazyScreen, Markdown, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface ChatRoutes {
  /** The search box hands its `searchTerm` over; the chat does not read it. */
  NimbiChat: { startNewChat?: boolean; resumedChatHistoryPayload?: object; searchTerm?: string } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ChatRoutes> {}
}

export const screens: ScreenRows<ChatRoutes> = {
  NimbiChat: {
    component: lazyScreen(async () => {
      // Answers are markdown. Without its parser their texts would come after their pills and products, and push them down.
      const [{ NimbiChat }] = await Promise.all([import('./NimbiChat'), Markdown.load()]);
      return NimbiChat;
    }),
    fromOutside: true,
    isForm: true,
  },
};
