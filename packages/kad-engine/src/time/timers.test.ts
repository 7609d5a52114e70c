import { clearTimeoutByKey, setTimeoutByKey } from './timers';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

test('a key has one timer: the latest, until it fires or is cleared', () => {
  const fired: string[] = [];
  setTimeoutByKey('pay', () => fired.push('first'), 100);
  jest.advanceTimersByTime(60);
  setTimeoutByKey('pay', () => setTimeoutByKey('pay', () => fired.push('again'), 100), 100);
  jest.advanceTimersByTime(199);
  expect(fired).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(fired).toEqual(['again']);

  setTimeoutByKey('pay', () => fired.push('cleared'), 100);
  clearTimeoutByKey('pay');
  jest.runAllTimers();
  expect(fired).toEqual(['again']);
});
