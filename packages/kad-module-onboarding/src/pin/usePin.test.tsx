import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { StoreProvider } from 'easy-peasy';
import type { TokensResponse } from 'kad-contracts/gateway';
import { type APIResponse, getStore, logger } from 'kad-engine';
import { createTestStore } from 'kad-engine/testing';
import type { ReactNode } from 'react';
import { usePin } from './usePin';

const MINUTE = 60_000;
const refused = (status?: number): APIResponse<TokensResponse> => ({
  ok: false,
  result: null,
  error: { message: 'refused', status, response: status ? { status, data: undefined, headers: {} } : undefined },
});
const timedOut: APIResponse<TokensResponse> = { ok: false, result: null, error: null, warning: 'Slow connection' };
const verified: APIResponse<TokensResponse> = {
  ok: true,
  result: { response: { accessToken: 'access' } },
  error: null,
  warning: null,
};

const check = jest.fn<Promise<APIResponse<TokensResponse>>, []>();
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
        needsTokens: true,
        texts: { requestFailed: 'Otp request failed', wrongPin: (left) => `${left} left` },
        send: async () => ({ ok: true, result: { reference: 'sent' }, error: null, warning: null }),
        check,
        onVerified,
      }),
    { wrapper },
  );
  await act(() => result.current.requestOtp());
  const enter = async (response: APIResponse<TokensResponse>, otp = '1234') => {
    check.mockResolvedValueOnce(response);
    await act(() => result.current.verifyOtp(otp));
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
  expect(await enter(refused(401))).toBe(ourFault);
  expect(await enter({ ...verified, result: {} })).toBe(ourFault);
  expect(onVerified).not.toHaveBeenCalled();
  expect(await enter(timedOut)).toBe('');
  expect(ui()?.toastyNotification.configs[0]?.message).toBe('Slow connection');
  expect(await enter(refused(400), '5678')).toBe('2 left');
  expect(await enter(refused(400), '5678')).toBe('1 left');
  expect(await enter(refused(400), '5678')).toBe('0 left');
  expect(ui()?.modal.config.title).toBe('OTP incorrect');

  check.mockClear();
  getStore()?.getActions().ui.modal.hideModal();
  await enter(verified);
  expect(check).not.toHaveBeenCalled();
  expect(ui()?.modal.config.title).toBe('OTP incorrect');

  check.mockReset();
  await requestOtp();
  await enter(verified);
  expect(onVerified).toHaveBeenCalledWith({ accessToken: 'access' });
  expect(ui()?.loader.isVisible).toBe(false);
});

test('a PIN that is refused after its first answer was lost counts as used up, not as wrong', async () => {
  const { enter } = await open();
  await enter(refused());
  expect(await enter(refused(400))).toBe('');
  expect(ui()?.modal.config.title).toBe('Your OTP has expired');
});

test('a failed check is logged, a verified one is not', async () => {
  const logged = jest.spyOn(logger, 'error').mockImplementation(() => {});
  const { enter } = await open();
  await enter(refused(400));
  await enter(verified);
  expect(logged.mock.calls).toEqual([['OTP verification failed', { category: 'onboarding' }]]);
  logged.mockRestore();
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
