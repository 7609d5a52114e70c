import { makeApiCall } from '../calls/makeApiCall';
import { notSent } from '../calls/results';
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

const createList = defineWrite({
  subject: ({ draft }: { draft: number; name: string }) => String(draft),
  send: (list) => writeCall<{ name: string }>(to('lists', 'POST', list)),
  rememberedAs: 'createList',
  find: ({ name }) => lookIn(look<{ name: string }>(), (held) => held.name === name && held),
});

const openAccount = defineWrite({
  subject: () => 'the account',
  send: (owner: string) => writeCall<{ id?: string }>(to('accounts', 'POST', { owner })),
  isComplete: ({ id }) => id,
  rememberedAs: 'openAccount',
  find: () => lookIn(look<{ id?: string }>(), (held) => !!held.id && held),
  isRefusalFinal: true,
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

test('what was made unseen is not made again under a corrected name', async () => {
  const { callsTo } = play({ lists: ['lost'], look: ['lost', { data: { name: 'Brai' } }] });
  await createList({ draft: 1, name: 'Brai' });
  const outcome = await createList({ draft: 1, name: 'Braai' });
  expect(outcome).toMatchObject({ state: 'done', result: { name: 'Brai' }, args: { name: 'Brai' } });
  expect(callsTo('lists')).toHaveLength(1);
});

test.each([
  ['is looked for at the next press', () => {}, 1],
  ['is another one a day later', () => jest.setSystemTime(new Date('2026-03-03T10:00:00Z')), 2],
  ["is not the next customer's", signOut, 2],
])('what was under way when the app was closed %s', async (_, meanwhile, sent) => {
  stopClockAt('2026-03-02T10:00:00Z');
  const { callsTo } = playServices({
    lists: () => (callsTo('lists').length > 1 ? {} : new Promise(() => {})),
    look: () => ({ data: { name: 'Braai' } }),
  });
  createList({ draft: 1, name: 'Braai' });
  await new Promise(setImmediate);
  meanwhile();
  restartApp();
  signInAs('thandi');
  expect(await createList({ draft: 1, name: 'Braai' })).toMatchObject({ state: 'done' });
  expect(callsTo('lists')).toHaveLength(sent);
  jest.useRealTimers();
});

test('what is remembered of a payment holds no CVV', async () => {
  const kept: object[] = [];
  const pay = defineWrite({
    subject: () => 'the order',
    send: (card: { number: string; cvv?: string }) => writeCall(to('payments', 'POST', card)),
    rememberedAs: 'pay',
    find(card) {
      kept.push(card);
      return look<true>();
    },
    withoutSecrets: ({ number }) => ({ number }),
  });
  const { callsTo } = play({ payments: ['lost'], look: ['lost'] });
  await pay({ number: '4242', cvv: '739' });
  expect(callsTo('payments')).toMatchObject([{ data: { cvv: '739' } }]);
  expect(kept).toEqual([{ number: '4242' }]);
  expect(getStore()?.getState().unansweredWrites).toEqual({ sentAt: { 'pay the order': expect.any(Number) } });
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
