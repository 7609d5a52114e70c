import { limitWait } from './limitWait';

test('a service that hangs holds the customer up once, until it answers in time again', async () => {
  jest.useFakeTimers();
  const waitFor = limitWait();
  const answerAfter = (ms: number) => new Promise<string>((resolve) => setTimeout(resolve, ms, 'answer'));
  const waitedFor = async (load: Promise<string>) => {
    const startedAt = Date.now();
    const wait = waitFor(load).then((result) => [result, Date.now() - startedAt]);
    await jest.advanceTimersByTimeAsync(30_000);
    return wait;
  };
  expect(await waitedFor(answerAfter(8000))).toEqual([undefined, 5000]);
  expect(await waitedFor(answerAfter(30_000))).toEqual([undefined, 0]);
  await waitedFor(answerAfter(100));
  expect(await waitedFor(answerAfter(4000))).toEqual(['answer', 4000]);
});

test('what is slow but has not hung is waited for anew', async () => {
  jest.useFakeTimers();
  const waitFor = limitWait(10_000, 20_000);
  const waits: Promise<number>[] = [];
  for (const _visit of ['first', 'second', 'third', 'last']) {
    const startedAt = Date.now();
    waits.push(waitFor(new Promise(() => {})).then(() => Date.now() - startedAt));
    await jest.advanceTimersByTimeAsync(7000);
  }
  expect(await Promise.all(waits)).toEqual([10_000, 10_000, 6000, 0]);
});
