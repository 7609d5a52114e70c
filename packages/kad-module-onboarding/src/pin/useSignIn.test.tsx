import { act, renderHook } from '@testing-library/react-native';
import { getStore } from 'kad-engine';
import { createTestStore, inStore, playServices } from 'kad-engine/testing';
import { useSignIn } from './useSignIn';

test('a session that ends while the profile loads is told once', async () => {
  const wrapper = inStore(createTestStore());
  const sessionEnded = () => ({ status: 401, data: { exception: 'Token used or expired' } });
  playServices({ '/api/v2/token': sessionEnded, '/users': sessionEnded });
  const { result } = renderHook(useSignIn, { wrapper });
  await act(async () => {
    expect(await result.current({ accessToken: 'old', refreshToken: 'refresh', expiresIn: 3600 })).toBe(false);
  });
  const modal = () => getStore()?.getState().ui.modal.config.title;
  expect(modal()).toBe('Your session has timed out');
  act(() => getStore()?.getActions().ui.modal.hideModal());
  expect(modal()).toBe('');
});
