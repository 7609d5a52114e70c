/*
 * Checks two pure functions: the mapping of a stored conversation to messages, and the choice of
 * loader and pills under the latest answer.
 */
import type { Product } from '../../delivery/products';
import { mapNimbiChatHistoryToMessages } from './historyMessages';
import type { NimbiChatBlock } from './messages';
import { getNimbiChatRenderState, type TurnProgress } from './renderState';

test('a stored conversation gives a message for each side that has something to show', () => {
  // The spellings are mixed on purpose of coverage, as in `mime_type` beside `Data`. The bare 3
  // among the products is no payload and must not reach `mapProducts`.
  const payload = {
    bonusBuys: [{ id: 'of the payload' }],
    ChatHistory: [
      null,
      { imageThumbnail: { mime_type: 'image/png', Data: 'AA==' }, NimbiMessage: { message: ' Nice. ' } },
      { chatId: 'b', humanMessage: 'Unanswered' },
      { chatId: 'c', nimbiMessage: { Products: [{ id: 'milk' }, 3], recipes: [{ title: 'Soup' }] } },
    ],
  };
  const messages = mapNimbiChatHistoryToMessages({
    payload,
    // Puts the bonus buys it is given on each item, so that the expectation can tell which ones
    // were handed down.
    mapProducts: (items, bonusBuys) => items.map((item) => ({ ...item, bonusBuys }) as Product),
  });
  // Extra properties are ignored, but the array's length counts: `b` may give no answer and `c` no
  // question.
  expect(messages).toMatchObject([
    { id: 'history-0-user', blocks: [], imageUri: 'data:image/png;base64,AA==' },
    { id: 'history-0-nimbi', blocks: [{ text: 'Nice.' }], feedbackChatId: 'history-0' },
    { id: 'b-user', blocks: [{ text: 'Unanswered' }] },
    {
      id: 'c-nimbi',
      blocks: [
        { recipe: { title: 'Soup', bonusBuys: payload.bonusBuys } },
        { products: [{ id: 'milk', bonusBuys: payload.bonusBuys }] },
      ],
    },
  ]);
});

const TEXT: NimbiChatBlock[] = [{ type: 'text', text: 'Hi' }];
const PILLS = ['More'];

// Pills silence the loader, yet show only when the turn is over and streamed cards have reached
// the message. In the fifth row the blocks hold text alone, so neither appears.
test.each<[NimbiChatBlock[], Partial<TurnProgress>, string, string[] | undefined]>([
  [[], { isAwaitingStream: true, isTyping: true }, 'Thinking...', undefined],
  [TEXT, { isAwaitingStream: true, isTyping: true }, 'Writing...', undefined],
  [TEXT, { isAwaitingStream: true }, 'Working on it...', undefined],
  [TEXT, { isTyping: true, streamFollowUpPills: PILLS }, '', undefined],
  [TEXT, { streamFollowUpPills: PILLS, hasStreamedCards: true }, '', undefined],
  [TEXT, { streamFollowUpPills: PILLS }, '', PILLS],
])('under the blocks %j with %j the loader reads %j and the pills are %j', (blocks, progress, label, pills) => {
  const { loadingPhaseLabel, followUpPills } = getNimbiChatRenderState({
    chatMessages: [{ id: 'answer', role: 'nimbi', blocks }],
    isAwaitingStream: false,
    isTyping: false,
    streamFollowUpPills: [],
    hasStreamedCards: false,
    ...progress,
  });
  expect([loadingPhaseLabel, followUpPills]).toEqual([label, pills]);
});
