/*
 * Drives a real Conversation against a mocked service, cart and navigation. The helper collects
 * each streaming request, so that a test can emit server events and end the answer when it likes,
 * and then compare the texts, flags and cart refreshes. Time is faked, so it has to be moved on
 * before typed text can be seen.
 */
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
/**
 * Jest lifts mock factories above the imports and lets them refer to outer variables whose names
 * begin with mock. Tests change this object to change the basket.
 */
const mockCart: { cartLineItems: object[] } = { cartLineItems: [] };
jest.mock('../../delivery/state', () => ({
  getNimbiState: () => ({}),
  deliveryState: () => ({ catalogue: {}, cart: mockCart }),
}));
jest.useFakeTimers();

type Outcome = Awaited<ReturnType<typeof NimbiApi.streamChatCompletion>>;
const DONE: Outcome = { state: 'done', result: '', args: { query: '' } };
const UNKNOWN: Outcome = { state: 'unknown', isMissing: false };
/**
 * Long enough for the short texts here: the typewriter shows two characters every 16 ms, so a
 * second is enough for over a hundred.
 */
const settle = () => jest.advanceTimersByTimeAsync(1000);

/** A conversation whose answers the test writes, event by event. */
function chat() {
  jest.clearAllMocks();
  const calls: { emit(event: string, data?: object): void; end(outcome?: Outcome): Promise<void> }[] = [];
  jest.spyOn(NimbiApi, 'streamChatCompletion').mockImplementation(
    ({ onChunk }) =>
      new Promise((resolve) =>
        calls.push({
          emit: (event, data = {}) => onChunk?.(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`),
          end: (outcome = DONE) => {
            resolve(outcome);
            return settle();
          },
        }),
      ),
  );
  type Carts = Record<'sixtyMinCart' | 'oneDayCart', object | null>;
  const refreshCarts = jest.fn(async (): Promise<Carts> => ({ sixtyMinCart: {}, oneDayCart: {} }));
  const conversation = new Conversation(refreshCarts);
  return {
    conversation,
    refreshCarts,
    texts: () => conversation.get().chatMessages.map(getTextBlockValue),
    ask(question = 'Question') {
      expect(conversation.sendMessage(question)).toBe(true);
      // The newest request is there at once only if sendMessage reaches the service before its
      // first wait.
      return calls.at(-1) as (typeof calls)[number];
    },
  };
}

test('the carts are refreshed once, after the answer, however often it tells of a change', async () => {
  const { conversation, refreshCarts, ask } = chat();
  const call = ask();
  call.emit('update_cart');
  call.emit('update_cart');
  await settle();
  expect([conversation.get().isCartRefreshing, refreshCarts.mock.calls.length]).toEqual([true, 0]);
  await call.end();
  expect([conversation.get().isCartRefreshing, refreshCarts.mock.calls.length]).toEqual([false, 1]);
});

const UNAVAILABLE = 'Nimbi is currently unavailable. Please try again shortly.';
/**
 * Below 500 the outcome is a refusal, and from 500 on it is unknown, which decides about the cart
 * refresh in the table below.
 */
const failed = (status: number, data: object, headers = {}) => ({
  state: status < 500 ? 'refused' : 'unknown',
  isMissing: false,
  error: { message: 'Failed', status, response: { status, data: { ...data }, headers } },
});

// The last column counts cart refreshes. An unknown outcome, such as a lost answer or a 503, needs
// one because the basket may have changed; a refusal or a finished answer without update_cart
// needs none.
test.each<[string, object, string, number]>([
  ['a lost answer', UNKNOWN, APOLOGY, 1],
  ['too many requests', failed(429, {}), UNAVAILABLE, 0],
  ['a server error', failed(503, { detail: 'QUOTA used up' }), UNAVAILABLE, 1],
  ['a refusal with a telling header', failed(400, {}, { 'x-token': '429' }), APOLOGY, 0],
  ['an empty answer', DONE, APOLOGY, 0],
])('after %s the waiting ends with a word', async (_name, outcome, text, refreshes) => {
  const { conversation, refreshCarts, ask, texts } = chat();
  // The mocked basket is the same before and after, so the lost answer gets the plain apology and
  // no basket warning.
  await ask().end(outcome as Outcome);
  expect(texts()).toEqual(['Question', text]);
  expect(refreshCarts).toHaveBeenCalledTimes(refreshes);
  expect(conversation.get().isAwaitingStream).toBe(false);
});

test.each([
  ['has changed', { sixtyMinCart: {}, oneDayCart: {} }, /your basket has changed/],
  ['cannot be loaded', { sixtyMinCart: null, oneDayCart: null }, /check your basket before you ask again/],
])('nobody is invited to ask again when the answer is lost and the basket %s', async (_what, carts, text) => {
  const { refreshCarts, ask, texts } = chat();
  refreshCarts.mockImplementation(async () => {
    if (carts.sixtyMinCart) mockCart.cartLineItems = [{ productId: 'milk', quantity: 1 }];
    return carts;
  });
  await ask('Put milk in my basket').end(UNKNOWN);
  // Emptied before the check, since later tests share it and a failing check would skip this line.
  mockCart.cartLineItems = [];
  expect(texts()[1]).toMatch(text);
});

test('an answer that the customer has left writes nothing more, but its change of the cart still arrives', async () => {
  const { conversation, refreshCarts, ask, texts } = chat();
  const first = ask('First');
  first.emit('stream', { text: 'Begun' });
  await settle();
  expect(conversation.sendMessage('Too early')).toBe(false);

  conversation.blur();
  // The first request is still open here. Its text is dropped because blur gave up its turn, while
  // the cart callback does not depend on the turn.
  ask('Second');
  first.emit('stream', { text: ' and ended' });
  first.emit('update_cart');
  await first.end();
  expect(texts()).toEqual(['First', 'Begun', 'Second', '']);
  expect(conversation.get().isAwaitingStream).toBe(true);
  expect(refreshCarts).toHaveBeenCalledTimes(1);
});

test('a question during the start-up drops the stored conversation', async () => {
  const { conversation, ask, texts } = chat();
  const history = 'event: chat_history\ndata: {"chat_history":[{"humanMessage":"Yesterday"}]}\n\n';
  jest.spyOn(NimbiApi, 'openChat').mockResolvedValue({ ok: true, result: history, error: null, warning: null });
  conversation.loadInitialConversation();
  // Asked before the stored chat resolves, which outdates the start-up request; otherwise
  // Yesterday would replace the question.
  ask();
  await settle();
  expect(texts()).toEqual(['Question', '']);
});

test('a newer recipe reaches the open recipe screen, and does not open it again after "Back"', () => {
  const { conversation, ask } = chat();
  const call = ask();
  conversation.viewFullRecipe({ title: 'First', imageUrl: '', summary: [], ingredients: [], method: [] });
  // An opened recipe keeps the turn alive through the blur, so the later events still reach the
  // message.
  conversation.blur();
  jest.mocked(getCurrentRouteName).mockReturnValue('module-smart-cart-ViewFullRecipe');
  call.emit('intermediate_recipe', { recipe: { title: 'Second' } });
  jest.mocked(getCurrentRouteName).mockReturnValue('module-smart-cart-NimbiChat');
  // With the chat in front again, the third recipe only replaces the one in the message.
  call.emit('final_output', { recipe: { title: 'Third' } });

  expect(jest.mocked(safeNavigate).mock.calls).toMatchObject([
    [expect.anything(), { title: 'First' }],
    [expect.anything(), { title: 'Second' }],
  ]);
  expect(conversation.get().chatMessages[1]?.blocks).toMatchObject([{ recipe: { title: 'Third' } }]);
});
