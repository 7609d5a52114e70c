/*
 * Keeps each customer's chats in the shop's state and reads them back. A customer's own chats are
 * read through `conversationsOf`, which leaves out those quiet for seven days but hands on the
 * stored objects themselves, so pushing to a found conversation changes the state. Products,
 * dishes and photos are held as ids, and `historyOf` looks them up again at each reading.
 */
import type { ChatEvaluationRequest, ChatHistoryPayload, Conversation } from 'kad-contracts/assistant';
import { catalogueItems, type Shopper } from '../catalogue/productItem';
import { productsWithIds } from '../catalogue/products';
import { DAY_MS } from '../core/durations';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import { entryOf } from '../core/stored';
import type { Customer } from '../customer/customer';
import type { Delivery } from './eventStream';
import { dishWithId, recipeOf } from './recipes';

const KEPT_FOR_MS = 7 * DAY_MS;

/** Holds only the ids of what an answer showed: prices and stock are those of the day on which it is read. */
export interface Exchange {
  chatId: string;
  askedAt: number;
  question: string;
  photo?: { mimeType: string; uploadId: string };
  text: string;
  productIds?: string[];
  /**
   * Made from the dish's title; if no dish has this id any more, the history shows no recipe.
   */
  dishId?: string;
}

export interface KeptConversation {
  conversationId: string;
  exchanges: Exchange[];
}

export interface Chats {
  conversations: KeptConversation[];
  /** The one that the next question continues. */
  currentId?: string;
  evaluations: ChatEvaluationRequest[];
  /** What `/local/assistant` has asked for; each is used once. */
  nextAnswer?: Delivery & { events?: { event: string; data?: unknown }[] };
  nextTranscript?: string;
}

/**
 * Returns the stored entry and not a copy: callers change its fields in place.
 */
export const chatsOf = (shop: Shop, { uid }: Customer) =>
  entryOf(shop.state.assistant.chats, uid, () => ({ conversations: [], evaluations: [] }));

/**
 * A conversation without exchanges counts as asked at 0, and so as long expired.
 */
const lastAskedAt = ({ exchanges }: KeptConversation) => exchanges.at(-1)?.askedAt ?? 0;

/** The newest first. */
export const conversationsOf = (shop: Shop, customer: Customer) =>
  chatsOf(shop, customer)
    .conversations.filter((conversation) => shop.now() - lastAskedAt(conversation) < KEPT_FOR_MS)
    .toSorted((one, other) => lastAskedAt(other) - lastAskedAt(one));

/**
 * Searches only unexpired chats, so a `currentId` that points to an old one finds nothing and the
 * next question starts afresh.
 */
export const currentConversation = (shop: Shop, customer: Customer) =>
  conversationsOf(shop, customer).find(({ conversationId }) => conversationId === chatsOf(shop, customer).currentId);

export function keepExchange(shop: Shop, customer: Customer, exchange: Exchange) {
  const current = currentConversation(shop, customer);
  if (current) return void current.exchanges.push(exchange);
  const chats = chatsOf(shop, customer);
  chats.currentId = newObjectId();
  // Rebuilt from the unexpired chats, so this is also where old ones are dropped from the state.
  chats.conversations = [
    { conversationId: chats.currentId, exchanges: [exchange] },
    ...conversationsOf(shop, customer),
  ];
}

/** Refuses with 403 what another customer holds, and with 404 what nobody does. */
function own<Found>(shop: Shop, customer: Customer, find: (among: KeptConversation[]) => Found | undefined): Found {
  const found = find(conversationsOf(shop, customer));
  if (found) return found;
  // Looks at the stored lists of the others, expired chats included. The customer's own expired
  // chat is skipped here and ends in the 404.
  const isOthers = Object.entries(shop.state.assistant.chats).some(
    ([uid, chats]) => uid !== customer.uid && find(chats?.conversations ?? []),
  );
  return isOthers ? refuse(403, 'This is the chat of another customer') : refuse(404, 'No such chat');
}

export const ownConversation = (shop: Shop, customer: Customer, id: string) =>
  own(shop, customer, (among) => among.find(({ conversationId }) => conversationId === id));

export const ownExchange = (shop: Shop, customer: Customer, id: string) =>
  own(shop, customer, (among) => among.flatMap(({ exchanges }) => exchanges).find(({ chatId }) => chatId === id));

/**
 * The `||` matters: a photo sent without words has an empty question, which `??` would let through
 * as the preview.
 */
export const listed = ({ conversationId, exchanges }: KeptConversation): Conversation => ({
  conversationId,
  preview: exchanges[0]?.question || 'Photo',
});

export const historyOf = (shopper: Shopper, { exchanges }: KeptConversation, origin: string): ChatHistoryPayload => ({
  chat_history: exchanges.map(({ chatId, question, photo, text, productIds = [], dishId }) => {
    const dish = dishWithId(dishId);
    const cooked = dish && recipeOf(shopper, dish, origin);
    const { items, bonusBuys } = catalogueItems(shopper, productsWithIds(productIds));
    // An upload that is no longer found leaves out the thumbnail, while the rest of the exchange
    // is still shown.
    const data = photo && shopper.shop.uploads.read(photo.uploadId)?.toString('base64');
    return {
      chatId,
      humanMessage: question,
      imageThumbnail: data ? { mimeType: photo.mimeType, data } : undefined,
      nimbiMessage: {
        chatResponse: text,
        products: items,
        recipes: cooked ? [cooked.recipe] : [],
        bonusBuys: cooked?.bonusBuys ?? bonusBuys,
      },
    };
  }),
});
