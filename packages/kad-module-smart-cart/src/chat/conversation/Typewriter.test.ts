/*
 * Checks the typewriter tick by tick with faked time, and then the rule that joins incoming text
 * to what is already there.
 */
import { reconcileIncomingStreamText, Typewriter } from './Typewriter';

jest.useFakeTimers();

function typewriter() {
  const heard: (string | boolean)[] = [];
  // Text and typing flags go into one list, so that their order is checked too.
  const hear = (value: string | boolean) => heard.push(value);
  return { heard, machine: new Typewriter({ onTextChange: hear, onTypingChange: hear }) };
}

test('two whole characters show at each tick, also when more text arrives meanwhile', async () => {
  const { heard, machine } = typewriter();
  machine.queueText('a🍅c');
  jest.advanceTimersByTime(16);
  machine.queueText('a🍅cde');
  machine.waitForDrain().then(() => heard.push('drained'));
  // Two ticks of 16 ms: the first adds cd, the second e. The typing ends one tick later.
  await jest.advanceTimersByTimeAsync(32);
  expect(heard).toEqual([true, 'a🍅', 'a🍅cd', 'a🍅cde']);
  await jest.advanceTimersByTimeAsync(16);
  expect(heard.slice(4)).toEqual([false, 'drained']);
});

test('another text is typed anew, and a reset ends the typing and the waiting', async () => {
  const { heard, machine } = typewriter();
  machine.queueText('abc');
  jest.advanceTimersByTime(16);
  machine.queueText('wxyz');
  jest.advanceTimersByTime(16);
  const drained = machine.waitForDrain();
  machine.reset();
  await drained;
  jest.runAllTimers();
  expect(heard).toEqual([true, 'ab', '', 'wx', false]);
});

// Overlaps are joined, as abc and bcd share bc, while unrelated text replaces the old.
test.each([
  ['Hello', 'Hello there', 'Hello there'],
  ['Hello there', 'there', 'Hello there'],
  ['abc', 'bcd', 'abcd'],
  ['abc', 'xyz', 'xyz'],
  ['Hi', '[DONE]', 'Hi'],
  ['a\r\nb', 'a\nbc', 'a\nbc'],
])('%j followed by %j reads %j', (current, incoming, next) => {
  expect(reconcileIncomingStreamText(current, incoming)).toBe(next);
});
