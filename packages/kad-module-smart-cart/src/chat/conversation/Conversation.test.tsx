import { getCurrentRouteName, safeNavigate } from 'kad-engine';
import { NimbiApi } from '../../service/NimbiApi';
import { Conversation } from './Conversation';
import { getTextBlockValue } from './messages';
import { APOLOGY } from './Turn';

jest.mock('kad-engine', () => ({
  ...jest.requireActual('kad-engine'),
  safeNavigate: jest.fn(),
  getCurrentRouteName: jest.fn(),
}));
const mockCart: { cartLineItems: object[] } = { cartLineItems: [] };
jest.mock('../../delivery/state', () => ({
  getNimbiState: () => ({}),
  deliveryState: () => ({ catalogue: {}, cart: mockCart }),
}));
jest.useFakeTimers();

type Response = Awaited<ReturnType<typeof NimbiApi.streamChatCompletion>>;
const OK: Response = { ok: true, result: '', error: null, warning: null };
const failed = (error: Response['error']): Response => ({ ok: false, result: null, error });
const settle = () => jest.advanceTimersByTimeAsync(1000);

/** A conversation whose answers the test writes, event by event. */
function chat() {
  jest.clearAllMocks();
  const calls: { emit(event: string, data?: object): void; end(response?: Response): Promise<void> }[] = [];
  jest.spyOn(NimbiApi, 'streamChatCompletion').mockImplementation(
    (_question, onChunk) =>
      new Promise((resolve) =>
        calls.push({
          emit: (event, data = {}) => onChunk(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`),
          end: (response = OK) => {
            resolve(response);
            return settle();
          },
        }),
      ),
  );
  const refreshCarts = jest.fn(async () => ({ sixtyMinCart: {}, oneDayCart: {} }));
  const conversation = new Conversation(refreshCarts);
  const latestCall = () => calls.at(-1) as (typeof calls)[number];
  return {
    conversation,
    refreshCarts,
    latestCall,
    texts: () => conversation.state.chatMessages.map(getTextBlockValue),
    ask(question = 'Question') {
      expect(conversation.sendMessage(question)).toBe(true);
      return latestCall();
    },
  };
}

test('the carts are refreshed once, after the answer, however often it tells of a change', async () => {
  const { conversation, refreshCarts, ask } = chat();
  const call = ask();
  call.emit('update_cart');
  call.emit('update_cart');
  await settle();
  expect([conversation.state.isCartRefreshing, refreshCarts.mock.calls.length]).toEqual([true, 0]);
  await call.end();
  expect([conversation.state.isCartRefreshing, refreshCarts.mock.calls.length]).toEqual([false, 1]);
});

const UNAVAILABLE = 'Nimbi is currently unavailable. Please try again shortly.';
const refusal = (status: number, data: object, headers = {}) =>
  failed({ message: 'Refused', status, response: { status, data: { ...data }, headers } });

test.each<[string, Response, string, number]>([
  ['a time-out', failed(null), APOLOGY, 1],
  ['a server error', refusal(503, { detail: 'QUOTA used up' }), UNAVAILABLE, 1],
  ['too many requests', refusal(429, {}), UNAVAILABLE, 0],
  ['a refusal with a telling header', refusal(400, {}, { 'x-token': '429' }), APOLOGY, 0],
  ['an empty answer', OK, APOLOGY, 0],
])('after %s the waiting ends with a word', async (_name, response, text, refreshes) => {
  const { conversation, refreshCarts, ask, texts } = chat();
  await ask().end(response);
  expect(texts()).toEqual(['Question', text]);
  expect(refreshCarts).toHaveBeenCalledTimes(refreshes);
  expect(conversation.state.isAwaitingStream).toBe(false);
});

test('an answer that the customer has left writes nothing more, but its change of the cart still arrives', async () => {
  const { conversation, refreshCarts, ask, texts } = chat();
  const first = ask('First');
  first.emit('stream', { text: 'Begun' });
  await settle();
  expect(conversation.sendMessage('Too early')).toBe(false);

  conversation.blur();
  ask('Second');
  first.emit('stream', { text: ' and ended' });
  first.emit('update_cart');
  await first.end();
  expect(texts()).toEqual(['First', 'Begun', 'Second', '']);
  expect(conversation.state.isAwaitingStream).toBe(true);
  expect(refreshCarts).toHaveBeenCalledTimes(1);
});

test('a question during the start-up drops the stored conversation', async () => {
  const { conversation, latestCall, ask, texts } = chat();
  conversation.loadInitialConversation();
  const opening = latestCall();
  ask();
  opening.emit('chat_history', { chat_history: [{ humanMessage: 'Yesterday' }] });
  await opening.end();
  expect(texts()).toEqual(['Question', '']);
});

test('a newer recipe reaches the open recipe screen, and does not open it again after "Back"', () => {
  const { conversation, ask } = chat();
  const call = ask();
  conversation.viewFullRecipe({ title: 'First', imageUrl: '', summary: [], ingredients: [], method: [] });
  conversation.blur();
  jest.mocked(getCurrentRouteName).mockReturnValue('module-smart-cart-ViewFullRecipe');
  call.emit('intermediate_recipe', { recipe: { title: 'Second' } });
  jest.mocked(getCurrentRouteName).mockReturnValue('module-smart-cart-NimbiChat');
  call.emit('final_output', { recipe: { title: 'Third' } });

  expect(jest.mocked(safeNavigate).mock.calls).toMatchObject([
    [expect.anything(), { title: 'First' }],
    [expect.anything(), { title: 'Second' }],
  ]);
  expect(conversation.state.chatMessages[1]?.blocks).toMatchObject([{ recipe: { title: 'Third' } }]);
});
