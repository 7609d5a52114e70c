/*
 * Answers the assistant's HTTP calls: questions, scores, transcripts, past chats, recipe downloads
 * and dish pictures. A question finds the customer's current conversation, takes its answer from
 * the steering left in that customer's chats or from `answerTo`, is kept there and then goes out
 * as a stream of events. Scores and downloads later look an exchange up by its `chatId`, so the id
 * in the events and the one in the store must agree. Starting or resuming a chat moves
 * `currentId`, which decides where the next question lands.
 */
import type {
  ChatEvent,
  ChatHistoryPayload,
  ConversationsResponse,
  TranscriptionResponse,
} from 'kad-contracts/assistant';
import * as v from 'valibot';
import { svgReply } from '../catalogue/pictures/route';
import { catalogueItems, type Shopper } from '../catalogue/productItem';
import { newObjectId } from '../core/objectId';
import { originOf } from '../core/origin';
import { content, type HttpReply, refuse } from '../core/reply';
import { get, post } from '../core/route';
import { text } from '../core/schemas';
import {
  chatsOf,
  conversationsOf,
  currentConversation,
  historyOf,
  keepExchange,
  listed,
  ownConversation,
  ownExchange,
} from './conversations';
import { eventStream, textEvents } from './eventStream';
import { dishId, dishPicture, dishWithId, recipeOf } from './recipes';
import { type Answer, answerTo, PROMPTS } from './rules';
import { promotionalParameters, shopperFields, shopperOf } from './shopper';

const PAUSE_MS = 45;
const CANNOT_SEE = 'I cannot see photos, so I go by your words.';
const TRANSCRIPT = 'Put milk in my basket';

/**
 * Needs at least one character, and allows `=` only at the end: `QQ==` passes, while a `data:`
 * prefix fails on its colon.
 */
const base64 = v.pipe(text, v.regex(/^[\w+/]+=*$/, 'No Base64'));

const completions = post('/assistant/api/v1/chat/completions', {
  body: v.object({
    ...shopperFields,
    promotionalParameters,
    query: v.string(),
    image: v.optional(v.object({ mime_type: v.pipe(v.string(), v.startsWith('image/')), data: base64 })),
  }),
}).answers<HttpReply>((call) => {
  const { shop, customer, body, headers } = call;
  const { query, image } = body;
  const shopper = shopperOf(call);
  const conversation = currentConversation(shop, customer);
  // A call with neither words nor a photo opens the chat: it repeats the current conversation or
  // greets, and keeps nothing. It returns before the steering is taken, which so waits for a real
  // question. A photo with an empty query goes on as a question.
  if (!query && !image) {
    if (!conversation) return eventStream(greeting(shopper));
    return eventStream([{ event: 'chat_history', data: historyOf(shopper, conversation, originOf(headers)) }]);
  }

  const chats = chatsOf(shop, customer);
  // The steering is spread last, so its `pauseMs` beats the default. Steering without `events`
  // still shapes how the ordinary answer is delivered.
  const { events, ...delivery } = { pauseMs: shop.isAuto ? PAUSE_MS : undefined, ...chats.nextAnswer };
  chats.nextAnswer = undefined;
  const asked = {
    askedAt: shop.now(),
    question: query,
    photo: image && { mimeType: image.mime_type, uploadId: shop.uploads.save(Buffer.from(image.data, 'base64')) },
  };
  if (events) {
    // Kept, so that the steered answer can be liked under the id that it names.
    const named = events.map(({ data }) => data).find((data) => v.is(v.object({ chatId: text }), data));
    keepExchange(shop, customer, { ...asked, chatId: named?.chatId ?? newObjectId(), text: '' });
    return eventStream(events, delivery);
  }

  // Counts the earlier exchanges only, as this one is kept further down: 0 for the first question
  // of a conversation.
  const answer = answerTo(shopper, query, conversation?.exchanges.length ?? 0);
  // Put in front before both keeping and streaming, so that the history repeats what the shopper
  // was told.
  if (image) answer.text = `${CANNOT_SEE}\n\n${answer.text}`;
  const chatId = newObjectId();
  const shown = { productIds: answer.products?.map(({ id }) => id), dishId: answer.dish && dishId(answer.dish) };
  // Kept before the stream starts, so an answer that `breakAfter` cuts short still stands whole in
  // the history.
  keepExchange(shop, customer, { ...asked, ...shown, chatId, text: answer.text });
  return eventStream(eventsOf(shopper, answer, chatId, originOf(headers)), delivery);
});

const greeting = ({ customer }: Shopper): ChatEvent[] => [
  { event: 'greeting', data: { message: `Hi **${customer.firstName}**! What can I help you with today?` } },
  { event: 'prompt_pills', data: { pills: [...PROMPTS] } },
];

/**
 * The order is fixed: a cart change, the text in pieces, the closing event or events, then the
 * pills. A dish takes precedence over products.
 */
function eventsOf(shopper: Shopper, answer: Answer, chatId: string, origin: string): ChatEvent[] {
  const { text, dish, products, pills, hasChangedCart } = answer;
  const events: ChatEvent[] = hasChangedCart ? [{ event: 'update_cart', data: {} }] : [];
  events.push(...textEvents(text));
  if (dish) {
    const data = { chatId, ...recipeOf(shopper, dish, origin) };
    events.push({ event: 'intermediate_recipe', data }, { event: 'final_output', data: { ...data, text } });
  } else if (products) {
    const { items, bonusBuys } = catalogueItems(shopper, products);
    // Carries no text: beside products it travels only in the `stream` events.
    events.push({ event: 'final_product_output', data: { chatId, products: items, bonusBuys } });
  } else events.push({ event: 'final_output', data: { chatId, text } });
  return [...events, { event: 'follow_up_pills', data: { pills } }];
}

export const chatRoutes = [
  completions,

  post('/assistant/api/v1/chat/new', {
    body: v.object({ ...shopperFields, promotionalParameters }),
  }).answers<HttpReply>((call) => {
    const shopper = shopperOf(call);
    // The old conversation stays listed. With no current one, `keepExchange` opens a new one at
    // the next question.
    chatsOf(call.shop, call.customer).currentId = undefined;
    return eventStream(greeting(shopper));
  }),

  post('/assistant/api/v1/chat/evaluation', {
    body: v.object({ chatId: text, score: v.picklist([0, 1]) }),
  }).answers<void>(({ body, ...call }) => {
    const { shop, customer } = shopperOf(call);
    // Called for its refusal: a score for an unknown answer, or for another customer's, must not
    // reach `evaluations`.
    ownExchange(shop, customer, body.chatId);
    // Appended, so a second score for the same answer stands beside the first.
    chatsOf(shop, customer).evaluations.push(body);
  }),

  post('/assistant/api/v1/chat/transcribe', {
    body: v.object({ audioData: base64, audioFormat: v.literal('m4a') }),
  }).answers<TranscriptionResponse>(({ body: _, ...call }) => {
    const { shop, customer } = shopperOf(call);
    const chats = chatsOf(shop, customer);
    const transcript = chats.nextTranscript ?? TRANSCRIPT;
    chats.nextTranscript = undefined;
    return { text: transcript };
  }),

  post('/assistant/api/v1/chat-history', { body: v.object({ userId: text }) }).answers<ConversationsResponse>(
    (call) => {
      const { shop, customer } = shopperOf(call);
      return { conversations: conversationsOf(shop, customer).map(listed) };
    },
  ),

  post('/assistant/api/v1/chat-history/resume', {
    body: v.object({ ...shopperFields, conversationId: text }),
  }).answers<ChatHistoryPayload>((call) => {
    const { shop, customer, body, headers } = call;
    const shopper = shopperOf(call);
    const conversation = ownConversation(shop, customer, body.conversationId);
    // Set only after the lookup, so a refused id leaves the current chat as it was.
    chatsOf(shop, customer).currentId = conversation.conversationId;
    return historyOf(shopper, conversation, originOf(headers));
  }),

  get('/assistant/api/v1/chat/:chatId/recipe-download').answers<HttpReply>((call) => {
    const { shop, customer } = shopperOf(call);
    const exchange = ownExchange(shop, customer, call.params.chatId);
    const dish = dishWithId(exchange.dishId) ?? refuse(404, 'This answer has no recipe');
    // Imported here so that this module needs `pdf-lib` only once a recipe is downloaded.
    return import('./recipePdf').then(async ({ recipePdf }) => content('application/pdf', await recipePdf(dish)));
  }),

  get('/assistant/pictures/:dishId', { access: 'open' }).answers<HttpReply>(({ params }) =>
    svgReply(dishPicture(dishWithId(params.dishId) ?? refuse(404, 'No such picture'))),
  ),
];
