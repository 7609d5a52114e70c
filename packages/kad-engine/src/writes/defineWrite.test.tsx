import { makeApiCall } from '../calls/makeApiCall';
import { handleApiSuccess, notSent } from '../calls/results';
import { signOut } from '../customer/signOut';
import { getStore } from '../store/holder';
import { createTestStore, playServices, signInAs, slowService, stopClockAt } from '../testing';
import { defineWrite, lookIn } from './defineWrite';
import { restartApp } from './testing';
import { writeCall } from './writeCall';

interface Line {
  product: string;
  quantity: number;
}

type Answer = 'lost' | { status?: number; data?: unknown };

const to = (path: string, method: 'PUT' | 'POST', data: object) => ({
  url: `https://shop.example/${path}`,
  method,
  data,
  moduleId: 'test',
});
function look<Reply>() {
  return makeApiCall<Reply>({ url: 'https://shop.example/look', moduleId: 'test' });
}

const setQuantity = defineWrite({
  subject: ({ product }: Line) => product,
  send: (line) => writeCall(to('lines', 'PUT', line)),
  look: ({ quantity }) => lookIn(look<Line>(), (held) => held.quantity === quantity),
});

interface List {
  id?: string;
  name: string;
}

const listWrite = (mayBeOlder?: true) => ({
  subject: () => 'a list',
  send: (name: string) => writeCall<List>(to('lists', 'POST', { name })),
  list: () => lookIn(look<{ lists: List[] }>(), ({ lists }) => lists),
  find: async (name: string, added: List[]) => handleApiSuccess(added.find((list) => list.name === name)),
  mayBeOlder,
});
const createList = defineWrite({ ...listWrite(), rememberedAs: 'createList' });
const buy = defineWrite({ ...listWrite(true), rememberedAs: 'buy' });

const openAccount = defineWrite({
  subject: () => 'the account',
  send: (owner: string) => writeCall<{ id?: string }>(to('accounts', 'POST', { owner })),
  isComplete: ({ id }) => id,
  rememberedAs: 'openAccount',
  find: () => lookIn(look<{ id?: string }>(), (held) => !!held.id && held),
});

/** Each path gives its answers one after another, the last one for ever. */
function play(answers: { [path: string]: Answer[] }) {
  const routes = Object.entries(answers).map(([path, list]) => [
    path,
    () => (list.length > 1 ? list.shift() : list[0]),
  ]);
  return playServices(Object.fromEntries(routes));
}

const one = { product: 'milk', quantity: 1 };
const two = { product: 'milk', quantity: 2 };

beforeEach(() => {
  createTestStore();
  signInAs('thandi');
});
afterEach(signOut);

test.each<[string, Answer, Answer, object]>([
  ['a refusal', { status: 400 }, { data: one }, { state: 'refused', error: { status: 400 } }],
  ['a refusal in a good answer', { data: { success: false } }, { data: one }, { state: 'refused' }],
  ['a conflict, when it is so', { status: 409 }, { data: one }, { state: 'done' }],
  ['a conflict, when it is not so', { status: 409 }, { data: two }, { state: 'refused' }],
  ['a conflict that cannot be looked into', { status: 409 }, 'lost', { state: 'unknown', isMissing: false }],
  ['a broken service that has it', { status: 502 }, { data: one }, { state: 'done' }],
  ['a broken service that does not have it', { status: 502 }, { data: two }, { state: 'unknown', isMissing: true }],
])('%s', async (_, answer, seen, outcome) => {
  play({ lines: [answer], look: [seen] });
  expect(await setQuantity(one)).toMatchObject(outcome);
});

const NOBODY = { data: {} };
const SOMEBODY = { data: { id: 'thandi' } };
test.each<[string, Answer[], Answer[], string[]]>([
  ['an answer without the id is looked into', [NOBODY], [SOMEBODY], ['done']],
  ["a conflict is somebody else's account", [{ status: 409 }], [SOMEBODY], ['refused']],
  [
    'after a lost call it may be the own one',
    ['lost', { status: 409 }],
    [NOBODY, NOBODY, SOMEBODY],
    ['unknown', 'done'],
  ],
])('%s', async (_, accounts, seen, states) => {
  play({ accounts, look: seen });
  for (const state of states) expect(await openAccount('thandi')).toMatchObject({ state });
});

test('nothing is sent again while nobody can tell whether the first one arrived', async () => {
  const { callsTo } = play({ lines: ['lost'], look: ['lost', 'lost', { data: one }] });
  const outcomes = [await setQuantity(one), await setQuantity(one), await setQuantity(one)];
  expect(outcomes).toMatchObject([{ state: 'unknown' }, { state: 'unknown' }, { state: 'done' }]);
  expect(callsTo('lines')).toHaveLength(1);
});

test('a second press is the same write; another value is sent after the first one', async () => {
  const { service, answer } = slowService();
  const { callsTo } = playServices({ lines: service });
  const presses = [setQuantity(one), setQuantity({ ...one }), setQuantity(two)];
  await new Promise(setImmediate);
  expect(callsTo('lines')).toHaveLength(1);
  answer(0, {});
  await presses[0];
  await new Promise(setImmediate);
  answer(1, {});

  expect(await Promise.all(presses)).toMatchObject([{ state: 'done' }, { state: 'done' }, { state: 'done' }]);
  expect(callsTo<Line>('lines').map(({ data }) => data.quantity)).toEqual([1, 2]);
});

/** What the service holds, as "1 Braai"; each list was made in this order. */
const holds = (...lists: string[]): Answer => ({
  data: { lists: lists.map((list) => ({ id: list[0], name: list.slice(2) })) },
});

test.each<[string, typeof buy, Answer[], object]>([
  ['an older one is not what was sent', buy, [holds('1 Braai'), holds('1 Braai')], { isMissing: true }],
  ['a new one is', buy, [holds('1 Braai'), holds('1 Braai', '2 Braai')], { state: 'done', result: { id: '2' } }],
  ['it may be older when nobody knows what was there', buy, ['lost', holds('1 Braai')], { isMissing: false }],
  ['one of its kind is enough', createList, ['lost', holds('1 Braai')], { state: 'done', result: { id: '1' } }],
])('after a lost answer: %s', async (_, write, seen, outcome) => {
  play({ lists: ['lost'], look: seen });
  expect(await write('Braai')).toMatchObject(outcome);
});

test('a list that hangs does not hold a purchase up for long', async () => {
  stopClockAt('2026-03-02T10:00:00Z');
  playServices({ lists: () => ({}), look: () => new Promise(() => {}) });
  const purchase = buy('Braai');
  await jest.advanceTimersByTimeAsync(1500);
  expect(await purchase).toMatchObject({ state: 'done' });
  jest.useRealTimers();
});

test.each<[string, string, string, object, number]>([
  ['a correction belongs to what its form has sent', 'form 1', 'Braai', { args: 'Brai', result: { id: '2' } }, 1],
  ["another form's list is another one", 'form 2', 'Braai', { args: 'Braai', result: {} }, 2],
  ['exactly the same is there already', 'form 2', 'Brai', { args: 'Brai', result: { id: '2' } }, 1],
])('%s', async (_, form, name, outcome, sent) => {
  const { callsTo } = play({ lists: ['lost', {}], look: [holds('1 Old'), 'lost', holds('1 Old', '2 Brai')] });
  await createList('Brai', 'form 1');
  expect(await createList(name, form)).toMatchObject({ state: 'done', ...outcome });
  expect(callsTo('lists')).toHaveLength(sent);
});

test('what the customer has met is no longer in doubt, also after a restart', async () => {
  const { callsTo } = play({ lists: ['lost', {}], look: [holds(), 'lost', holds('1 Braai')] });
  await buy('Braai');
  buy.know(['1']);
  restartApp();
  signInAs('thandi');
  expect(await buy('Braai')).toMatchObject({ state: 'done' });
  expect(callsTo('lists')).toHaveLength(2);
});

test('while the list was down, only a whole list tells what is older', async () => {
  const { callsTo } = play({ lists: ['lost', {}], look: ['lost', 'lost', holds('1 Braai', '2 Picnic')] });
  await buy('Braai');
  buy.know(['2']);
  expect(await buy('Braai')).toMatchObject({ state: 'unknown' });
  buy.know(['1', '2'], true);
  expect(await buy('Braai')).toMatchObject({ state: 'done' });
  expect(callsTo('lists')).toHaveLength(2);
});

test("what another form has sent stays in doubt when this form's is done", async () => {
  const sendScript = defineWrite({
    subject: () => 'the patient',
    send: (name: string) => writeCall(to('scripts', 'POST', { name })),
    rememberedAs: 'sendScript',
    find: (name) => lookIn(look<{ lists: List[] }>(), ({ lists }) => lists.find((script) => script.name === name)),
  });
  const { callsTo } = play({ scripts: ['lost', {}], look: ['lost', holds('1 First')] });
  await sendScript('First', 'form 1');
  expect(await sendScript('Second', 'form 2')).toMatchObject({ state: 'done' });
  expect(await sendScript('First', 'form 3')).toMatchObject({ state: 'done', isFound: true });
  expect(callsTo('scripts')).toHaveLength(2);
});

test('an older version has stored the time only: the same is not made again', async () => {
  getStore()
    ?.getActions()
    .rehydrate([{ path: ['unansweredWrites'], values: { sentAt: { 'createList a list': Date.now() } } }]);
  const { callsTo } = play({ lists: [{}], look: [holds('1 Braai')] });
  expect(await createList('Braai')).toMatchObject({ state: 'done', result: { id: '1' } });
  expect(callsTo('lists')).toHaveLength(0);
});

test.each([
  ['is looked for at the next press', () => {}, 1],
  ['is another one a day later', () => jest.setSystemTime(new Date('2026-03-03T10:00:00Z')), 2],
  ["is not the next customer's", signOut, 2],
])('what was under way when the app was closed %s', async (_, meanwhile, sent) => {
  stopClockAt('2026-03-02T10:00:00Z');
  const { callsTo } = playServices({
    lists: () => (callsTo('lists').length > 1 ? {} : new Promise(() => {})),
    look: () => (callsTo('lists').length ? holds('1 Braai') : holds()),
  });
  createList('Braai');
  await new Promise(setImmediate);
  meanwhile();
  restartApp();
  signInAs('thandi');
  expect(await createList('Braai')).toMatchObject({ state: 'done' });
  expect(callsTo('lists')).toHaveLength(sent);
  jest.useRealTimers();
});

test('a payment without a form is not remembered by its card', async () => {
  const asked: string[] = [];
  const pay = defineWrite({
    subject: () => 'the order',
    send: (cvv: string) => writeCall(to('payments', 'POST', { cvv })),
    rememberedAs: 'pay',
    find(cvv) {
      asked.push(cvv);
      return lookIn(look(), () => false);
    },
  });
  play({ payments: ['lost'], look: [{}] });
  await pay('739');
  await pay('123');
  expect(asked).toEqual(['739', '123', '123']);
  expect(getStore()?.getState().unansweredWrites).toEqual({
    sentAt: { 'pay the order': expect.any(Number) },
    known: {},
    met: {},
  });
});

test('an obstacle holds a sending back, but not the look at an earlier one', async () => {
  let isFull = false;
  const bookHour = defineWrite({
    subject: (hour: string) => hour,
    prepare: async () => (isFull ? notSent('Full') : undefined),
    send: (hour) => writeCall(to('bookings', 'POST', { hour })),
    rememberedAs: 'bookHour',
    find: (hour) => lookIn(look<{ hour: string }>(), (held) => held.hour === hour),
  });
  const { callsTo } = play({ bookings: ['lost'], look: ['lost', { data: { hour: '9' } }] });
  await bookHour('9');
  isFull = true;
  expect(await bookHour('9')).toMatchObject({ state: 'done' });
  expect(await bookHour('10')).toMatchObject({ state: 'refused', error: { message: 'Full' } });
  expect(callsTo('bookings')).toHaveLength(1);
});

test('after a sign-out nobody is told, nothing more is sent, and the next customer starts afresh', async () => {
  const { service } = slowService();
  const { callsTo } = playServices({ lines: service });
  const presses = [setQuantity(one), setQuantity(two)];
  await new Promise(setImmediate);
  signOut();
  signInAs('sipho');
  expect(await Promise.all(presses)).toEqual(['signed out', 'signed out']);
  expect(callsTo('lines')).toHaveLength(1);

  play({ lines: ['lost'], look: ['lost'] });
  await setQuantity(one);
  signOut();
  signInAs('thandi');
  const next = play({ lines: [{}] });
  expect(await setQuantity(one)).toMatchObject({ state: 'done' });
  expect(next.callsTo('look')).toHaveLength(0);
});
