import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { StoreProvider } from 'easy-peasy';
import { type APIResponse, getStore } from 'kad-engine';
import { createTestStore } from 'kad-engine/testing';
import type { ReactNode } from 'react';
import { usePin } from './usePin';

const MINUTE = 60_000;
const refused = (status?: number): APIResponse<string> => ({
  ok: false,
  result: null,
  error: { message: 'refused', response: status ? { status, data: undefined, headers: {} } : undefined },
});
const timedOut: APIResponse<string> = { ok: false, result: null, error: null, warning: 'Slow connection' };
const verified: APIResponse<string> = { ok: true, result: 'proof', error: null, warning: null };

const check = jest.fn<Promise<APIResponse<string>>, []>();
const onVerified = jest.fn(async () => {});

async function open() {
  const store = createTestStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={store}>
      <NavigationContainer>{children}</NavigationContainer>
    </StoreProvider>
  );
  const { result } = renderHook(
    () =>
      usePin({
        identifier: '+27820000001',
        texts: { requestFailed: 'Otp request failed', wrongPin: (left) => `${left} left` },
        send: async () => ({ ok: true, result: { reference: 'sent' }, error: null, warning: null }),
        check,
        onVerified,
      }),
    { wrapper },
  );
  await act(() => result.current.requestOtp());
  const enter = async (answer: APIResponse<string>) => {
    check.mockResolvedValueOnce(answer);
    await act(() => result.current.verifyOtp('1234'));
    return result.current.errorMessage;
  };
  return { enter, requestOtp: () => act(() => result.current.requestOtp()) };
}

const ui = () => getStore()?.getState().ui;

beforeEach(() => {
  jest.useFakeTimers();
  check.mockReset();
});
afterEach(() => jest.useRealTimers());

test('only an answer about the PIN costs an attempt, and after three a new PIN is the only way on', async () => {
  const { enter, requestOtp } = await open();
  const ourFault = 'Something went wrong on our side. Please try again in a few moments.';
  expect(await enter(refused(503))).toBe(ourFault);
  expect(await enter(refused())).toBe(ourFault);
  expect(await enter(timedOut)).toBe('');
  expect(ui()?.toastyNotification.configs[0]?.message).toBe('Slow connection');
  expect(await enter(refused(400))).toBe('2 left');
  expect(await enter(refused(400))).toBe('1 left');
  expect(await enter(refused(400))).toBe('0 left');
  expect(ui()?.modal.config.title).toBe('OTP incorrect');

  check.mockClear();
  getStore()?.getActions().ui.modal.hideModal();
  await enter(verified);
  expect(check).not.toHaveBeenCalled();
  expect(ui()?.modal.config.title).toBe('OTP incorrect');

  check.mockReset();
  await requestOtp();
  await enter(verified);
  expect(onVerified).toHaveBeenCalledWith('proof');
  expect(ui()?.loader.isVisible).toBe(false);
});

test('a PIN is good for less than five minutes', async () => {
  const { enter } = await open();
  jest.setSystemTime(Date.now() + 5 * MINUTE - 1000);
  await enter(refused(400));
  expect(check).toHaveBeenCalledTimes(1);
  jest.setSystemTime(Date.now() + 1000);
  await enter(verified);
  expect(check).toHaveBeenCalledTimes(1);
  expect(ui()?.modal.config).toMatchObject({ title: 'Your OTP has expired', dismissable: false });
});
