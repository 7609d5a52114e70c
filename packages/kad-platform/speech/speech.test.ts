import { listenForSpeech } from '.';

const mockListeners = new Set<[string, (event?: object) => void]>();
const mockPhone = {
  isRecognitionAvailable: jest.fn(),
  requestPermissionsAsync: jest.fn(),
  start: jest.fn(),
  abort: jest.fn(),
  addListener: (...entry: [string, () => void]) => {
    mockListeners.add(entry);
    return { remove: () => mockListeners.delete(entry) };
  },
};
jest.mock('expo-speech-recognition', () => ({ ExpoSpeechRecognitionModule: mockPhone }));

function emit(name: string, event?: object) {
  for (const [type, listener] of [...mockListeners]) if (type === name) listener(event);
}
const say = (transcript: string, isFinal = true) => emit('result', { results: [{ transcript }], isFinal });

async function listen() {
  const heard: string[] = [];
  const cancel = listenForSpeech('en-ZA', {
    onPartialResult: (text) => heard.push(`partial ${text}`),
    onResult: (text) => heard.push(`result ${text}`),
    onError: (failure) => heard.push(failure),
  });
  await jest.advanceTimersByTimeAsync(0);
  return { heard, cancel };
}

beforeEach(() => {
  jest.useFakeTimers();
  mockPhone.start.mockReset();
  mockPhone.isRecognitionAvailable.mockReturnValue(true);
  mockPhone.requestPermissionsAsync.mockResolvedValue({ granted: true });
});
afterEach(() => jest.runAllTimersAsync());

test.each([
  [
    'a phrase',
    () => [say('mil', false), say('milk'), emit('error', { error: 'aborted' })],
    ['partial mil', 'result milk'],
  ],
  ['an end without a result', () => {}, ['result ']],
  ['silence', () => emit('error', { error: 'no-speech' }), ['result ']],
  ['a lost network', () => emit('error', { error: 'network' }), ['failed']],
])('%s has one outcome, and leaves no listener', async (_name, happen, outcome) => {
  const { heard } = await listen();
  happen();
  emit('end');
  expect(heard).toEqual(outcome);
  expect(mockListeners.size).toBe(0);
});

test.each([
  ['unavailable', () => mockPhone.isRecognitionAvailable.mockReturnValue(false)],
  ['not-allowed', () => mockPhone.requestPermissionsAsync.mockResolvedValue({ granted: false })],
  [
    'failed',
    () =>
      mockPhone.start.mockImplementation(() => {
        throw new Error('busy');
      }),
  ],
])('a start that fails is reported as %s', async (failure, prepare) => {
  prepare();
  expect((await listen()).heard).toEqual([failure]);
});

test.each([
  ['reports its end', () => emit('end')],
  ['never reports its end', () => jest.advanceTimersByTime(1000)],
])('a new attempt waits for the former one, which %s', async (_name, endFormer) => {
  const first = await listen();
  const second = await listen();
  expect(mockPhone.start).toHaveBeenCalledTimes(1);
  emit('error', { error: 'aborted' });
  endFormer();
  await jest.advanceTimersByTimeAsync(0);
  first.cancel();
  say('bread');
  expect([first.heard, second.heard]).toEqual([[], ['result bread']]);
});

test('an attempt that is cancelled during the permission question never opens the microphone', async () => {
  mockPhone.requestPermissionsAsync.mockReturnValue(new Promise((allow) => setTimeout(allow, 500, { granted: true })));
  const { heard, cancel } = await listen();
  cancel();
  await jest.runAllTimersAsync();
  expect([heard, mockPhone.start.mock.calls]).toEqual([[], []]);
});
