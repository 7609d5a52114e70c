import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { StoreProvider } from 'easy-peasy';
import { getStore, logger, signOut } from 'kad-engine';
import { createTestStore, playServices } from 'kad-engine/testing';
import type { ReactNode } from 'react';
import { usePin } from './usePin';

const MINUTE = 60_000;
const RIGHT_PIN = '1234';
type Answer = 'lost' | { status?: number; data?: unknown };
const refused = { status: 400 };
const verified = { data: { response: { accessToken: 'access' } } };

const onVerified = jest.fn(async () => {});

async function open() {
  const store = createTestStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={store}>
      <NavigationContainer>{children}</NavigationContainer>
    </StoreProvider>
  );
  let answer: Answer = 'lost';
  const services = playServices({
    '/token/dsl': () => ({ data: { access_token: 'client' } }),
    '/users/loginbymobile': () => ({ data: { response: { reference: 'sent' } } }),
    '/otp/loginbymobile/verify': () => answer,
  });
  const { result } = renderHook(
    () =>
      usePin({
        road: { purpose: 'signIn', identifier: '+27820000001' },
        texts: { requestFailed: 'Otp request failed', wrongPin: (left) => `${left} left` },
        onVerified,
      }),
    { wrapper },
  );
  await act(() => result.current.requestOtp());
  const enter = async (next: Answer, otp = RIGHT_PIN) => {
    answer = next;
    await act(() => result.current.verifyOtp(otp));
    return result.current.errorMessage;
  };
  return {
    enter,
    requestOtp: () => act(() => result.current.requestOtp()),
    countChecks: () => services.callsTo('/verify').length,
  };
}

const ui = () => getStore()?.getState().ui;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('only an answer about the PIN costs an attempt, and after three a new PIN is the only way on', async () => {
  const { enter, requestOtp, countChecks } = await open();
  const ourFault = 'Something went wrong on our side. Please try again in a few moments.';
  expect(await enter({ status: 503 })).toBe(ourFault);
  expect(await enter({ status: 401 })).toBe(ourFault);
  expect(onVerified).not.toHaveBeenCalled();
  const unconfirmed = "We couldn't confirm this. You may have slow internet connectivity.";
  expect(await enter('lost')).toBe(unconfirmed);
  expect(await enter({ data: {} })).toBe(unconfirmed);
  expect(await enter(refused, '5678')).toBe('2 left');
  expect(await enter(refused, '5678')).toBe('1 left');
  expect(await enter(refused, '5678')).toBe('0 left');
  expect(ui()?.modal.config.title).toBe('OTP incorrect');

  const checks = countChecks();
  getStore()?.getActions().ui.modal.hideModal();
  await enter(verified);
  expect(countChecks()).toBe(checks);
  expect(ui()?.modal.config.title).toBe('OTP incorrect');

  await requestOtp();
  await enter(verified);
  expect(onVerified).toHaveBeenCalledWith({ accessToken: 'access' });
  expect(ui()?.loader.isVisible).toBe(false);
});

test('a PIN that is refused after its first answer was lost counts as used up, not as wrong', async () => {
  const { enter } = await open();
  await enter('lost');
  expect(await enter(refused)).toBe('');
  expect(ui()?.modal.config.title).toBe('Your OTP has expired');
});

test('a PIN whose session has ended is used up', async () => {
  const { enter, countChecks } = await open();
  onVerified.mockImplementationOnce(async () => signOut());
  await enter(verified);
  await enter(verified);
  expect(countChecks()).toBe(1);
  expect(ui()?.modal.config.title).toBe('Your OTP has expired');
});

test('a failed check is logged, a verified one is not', async () => {
  const logged = jest.spyOn(logger, 'error').mockImplementation(() => {});
  const { enter } = await open();
  await enter(refused);
  await enter(verified);
  expect(logged.mock.calls).toEqual([['OTP verification failed', { category: 'onboarding' }]]);
  logged.mockRestore();
});

test('a PIN is good for less than five minutes', async () => {
  const { enter, countChecks } = await open();
  jest.setSystemTime(Date.now() + 5 * MINUTE - 1000);
  await enter(refused);
  expect(countChecks()).toBe(1);
  jest.setSystemTime(Date.now() + 1000);
  await enter(verified);
  expect(countChecks()).toBe(1);
  expect(ui()?.modal.config).toMatchObject({ title: 'Your OTP has expired', dismissable: false });
});
