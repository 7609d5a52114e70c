/*
 * Joins the assistant's chat, steering and suggestion routes into one service and gives it its
 * slice of the shop's state. Both parts of that slice are keyed by customer. Chats are seeded,
 * while suggestions start empty, because suggestionsOf creates a customer's entry on first use.
 */
import { defineService } from '../core/service';
import type { ByUid } from '../core/stored';
import { chatRoutes } from './chatRoutes';
import { seedChats } from './chatSeed';
import { chatSteering } from './chatSteering';
import { type Chats, chatsOf, conversationsOf, listed } from './conversations';
import { suggestionRoutes } from './suggestionRoutes';
import { type Suggestions, suggestionsOf } from './suggestions';

declare module '../core/shop' {
  interface State {
    assistant: { chats: ByUid<Chats>; suggestions: ByUid<Suggestions> };
  }
}

export const assistantService = defineService({
  name: 'assistant',
  routes: [...chatRoutes, ...chatSteering, ...suggestionRoutes],
  seed: (shop) => ({ chats: seedChats(shop), suggestions: {} }),
  account: (shop, customer) => ({
    assistant: {
      conversations: conversationsOf(shop, customer).map(listed),
      evaluations: chatsOf(shop, customer).evaluations,
      interactions: suggestionsOf(shop, customer).interactions,
    },
  }),
});
