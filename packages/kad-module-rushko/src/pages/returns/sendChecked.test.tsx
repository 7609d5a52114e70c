/*
 * Plays scripted answers to sendChecked and checks both the outcome of each try and the exact
 * order of sends and looks. A row lists the expected calls with their answers, then one ok value
 * per try.
 */
import { type APIResponse, handleApiError, handleApiSuccess } from 'kad-engine';
import { sendChecked } from './sendChecked';

type Response = APIResponse<string | null>;

const done = handleApiSuccess('done');
const notFound = handleApiSuccess(null);
const timedOut = handleApiError(null, 'slow');
const broken = handleApiError({ message: 'broken', status: 502 });
const refused = handleApiError({ message: 'refused', status: 409 });

type Call = ['send' | 'look', Response];

// biome-ignore format: a table
test.each<[string, Call[], boolean[]]>([
  ['a refusal is not looked into', [['send', refused], ['send', done]], [false, true]],
  ['a lost answer is found at once', [['send', timedOut], ['look', done]], [true]],
  ['a slow write is found by the next try', [['send', broken], ['look', notFound], ['look', done]], [false, true]],
  ['a write that never arrived goes again', [['send', broken], ['look', notFound], ['look', notFound], ['send', done]], [false, true]],
  ['nothing is sent while the look fails', [['send', timedOut], ['look', broken], ['look', broken], ['look', done]], [false, false, true]],
])('%s', async (key, expected, outcomes) => {
  // The row's title serves as the key, so a write left in doubt by one row cannot affect another.
  const made: Call[] = [];
  const answer = (kind: Call[0]) => async () => {
    // Answers are handed out by position, whatever was called; a wrong kind of call or a surplus
    // one shows up in the final comparison.
    const response = expected[made.length]?.[1] ?? refused;
    made.push([kind, response]);
    return response;
  };
  for (const ok of outcomes) expect((await sendChecked(key, { send: answer('send'), look: answer('look') })).ok).toBe(ok);
  expect(made).toEqual(expected);
});
