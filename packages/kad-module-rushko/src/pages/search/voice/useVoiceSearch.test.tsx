import { act, renderHook } from '@testing-library/react-native';
import { playServices, signInAs } from 'kad-engine/testing';
import type { SpeechListener } from 'kad-platform/speech';
import { orderCartStoreState } from '../../../customer/orders/amendment/slice';
import { createDeliveryStore } from '../../../testing';
import { useVoiceSearch, VoiceSearchState } from './useVoiceSearch';

let mockMicrophone: SpeechListener | undefined;
jest.mock('kad-platform/speech', () => ({
  listenForSpeech: (_locale: string, listener: SpeechListener) => {
    mockMicrophone = listener;
    return () => {
      mockMicrophone = undefined;
    };
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function listen() {
  playServices({
    '/products/filter': ({ data }) => ({
      data: { products: JSON.stringify(data).includes('milk') ? [{ id: '1', name: 'Milk' }] : [] },
    }),
  });
  createDeliveryStore({ orderCartStoreState });
  await jest.advanceTimersByTimeAsync(0);
  signInAs('naledi');
  const listener = { onPhrase: jest.fn(), onProductsFound: jest.fn() };
  return { ...listener, ...renderHook(() => useVoiceSearch(listener)) };
}

const say = (phrase: string) => act(() => mockMicrophone?.onResult(phrase));
const awaitCheck = () => act(() => jest.advanceTimersByTimeAsync(600));

test.each([
  ['silence', () => say('')],
  ['a refused microphone', () => act(() => mockMicrophone?.onError('not-allowed'))],
  ['a phrase that finds nothing', () => say('unicorn')],
])('after %s, "Try Again" hears the next phrase', async (_name, fail) => {
  const { result, onPhrase, onProductsFound } = await listen();
  fail();
  await awaitCheck();
  expect(result.current.state).toBe(VoiceSearchState.NoResults);

  act(() => result.current.tryAgain());
  say('milk');
  expect(onPhrase).toHaveBeenLastCalledWith('milk');
  expect(onProductsFound).not.toHaveBeenCalled();
  await awaitCheck();
  expect(onProductsFound).toHaveBeenCalledTimes(1);
});

test('closing releases the microphone and ends the check', async () => {
  const { unmount, onProductsFound } = await listen();
  say('milk');
  unmount();
  await awaitCheck();
  expect(mockMicrophone).toBeUndefined();
  expect(onProductsFound).not.toHaveBeenCalled();
});
