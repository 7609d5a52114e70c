/*
 * Drives the useOtp hook against played services and a real test store, from asking for a PIN to
 * checking it. Each test queues the answers of the verify service, types PINs, and reads the
 * attempts, messages, dialogs and calls that result. The last group uses fake timers for the
 * countdown and the age of the PIN.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createTestStore, inStore, playServices } from '../testing';
import { useOtp } from './useOtp';

/**
 * Must equal VALID_FOR_MS in useOtp, which is not exported.
 */
const FIVE_MINUTES_MS = 5 * 60 * 1000;
type Answer = { status?: number; data?: unknown };

/**
 * Returns once a PIN has been requested, so the age check and the countdown are already running.
 * Answers are used up in order, one for each verify call; when none are left, a call counts as
 * lost.
 */
async function exchange(answers: (Answer | 'lost')[]) {
  const store = createTestStore();
  const services = playServices({
    '/token/dsl': () => ({ data: { access_token: 'client' } }),
    '/users/loginbymobile': () => ({ data: { response: { reference: 'ref-1' } } }),
    '/otp/loginbymobile/verify': () => answers.shift() ?? 'lost',
  });
  const { result } = renderHook(() => useOtp(300), { wrapper: inStore(store) });
  await act(() => result.current.requestOtp('0820000001', 'test'));
  // Goes through `result.current` each time, because a `verifyOtp` kept from an earlier render
  // would still see the old number of attempts.
  const type = (otp: string) => act(() => result.current.verifyOtp('ref-1', otp, 'test', '0820000001'));
  const ui = () => store.getState().ui;
  return { result, type, services, ui };
}

test('the PIN is asked for and checked under the international number', async () => {
  const response = { accessToken: 'a', refreshToken: 'r' };
  const { result, type, services } = await exchange([{ data: { response } }]);
  await type('123456');
  expect(result.current.verifyOtpResponse).toEqual({ ...response, moduleId: 'test' });
  expect(services.callsTo('/users/loginbymobile')[0]?.url).toMatch(/\?mobileNumber=\+27820000001$/);
  expect(services.callsTo('/verify')[0]?.data).toEqual({
    target: { type: 'SMS', identifier: '+27820000001', reference: 'ref-1' },
    otp: '123456',
  });
});

test('only a refused PIN takes an attempt, and none is sent after the last', async () => {
  const unconfirmed = "We couldn't confirm this. You may have slow internet connectivity.";
  const ourFault = 'Something went wrong on our side. Please try again in a few moments.';
  const steps: [pin: string, answer: Answer | 'lost', left: number, message: string][] = [
    ['000000', { status: 400 }, 2, 'OTP incorrect. You have 2 attempts remaining'],
    ['123456', { status: 401 }, 2, ourFault],
    ['123456', { data: {} }, 2, unconfirmed],
    ['123456', { status: 503 }, 2, ourFault],
    ['123456', { status: 429 }, 2, 'Too many attempts. Please try again later.'],
    ['123456', 'lost', 2, unconfirmed],
    ['111111', { status: 400 }, 1, 'OTP incorrect. You have 1 attempts remaining'],
    ['222222', { status: 400 }, 0, 'OTP incorrect. You have 0 attempts remaining'],
  ];
  const { result, type, services, ui } = await exchange(steps.map(([, answer]) => answer));
  for (const [pin, , left, message] of steps) {
    await type(pin);
    expect([result.current.numberOfRemainingAttempts, result.current.invalidOtpErrorMessage]).toEqual([left, message]);
    expect(ui().loader.isVisible).toBe(false);
  }
  expect(ui().modal.config.title).toBe('OTP incorrect');
  // With 0 attempts left this PIN is stopped before the service, so the calls stay at the 8 of the
  // table.
  await type('000000');
  expect(services.callsTo('/verify')).toHaveLength(8);
});

test('a right PIN whose answer was lost counts as used up, not as wrong, when it is typed again', async () => {
  const { result, type, ui } = await exchange(['lost', { status: 400 }, { status: 400 }]);
  await type('123456');
  // The wrong PIN in between takes the count from 3 to 2 and must not make the hook forget which
  // PIN went unanswered.
  await type('000000');
  await type('123456');
  expect(result.current.numberOfRemainingAttempts).toBe(2);
  expect(ui().modal.config.title).toBe('Your OTP has expired');
});

describe('as time passes', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('a new PIN can be asked for one second after the countdown has reached 0', async () => {
    const { result } = await exchange([]);
    // One `act` for each second, because the next timer is only set by an effect after the render
    // that the last one caused.
    for (let second = 0; second < 300; second++) act(() => jest.advanceTimersByTime(1000));
    expect([result.current.countDownValue, result.current.canResendOtp]).toEqual([0, false]);
    act(() => jest.advanceTimersByTime(1000));
    expect(result.current.canResendOtp).toBe(true);
  });

  test('a PIN is too old after five minutes', async () => {
    const { type, services, ui } = await exchange([{ status: 400 }]);
    // Moves the clock without running timers. At 299 seconds the PIN is still sent; one second
    // later it is exactly five minutes old and is stopped without a call.
    jest.setSystemTime(Date.now() + FIVE_MINUTES_MS - 1000);
    await type('123456');
    jest.setSystemTime(Date.now() + 1000);
    await type('123456');
    expect(services.callsTo('/verify')).toHaveLength(1);
    expect(ui().modal.config.title).toBe('Your OTP has expired');
  });
});
