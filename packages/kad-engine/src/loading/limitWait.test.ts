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
