import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { loadAppConfig } from '../calls/config/loadAppConfig';
import { createTestStore, inStore } from '../testing';
import { WaitForAppKeys } from './WaitForAppKeys';

jest.mock('../calls/config/loadAppConfig', () => ({
  ...jest.requireActual('../calls/config/loadAppConfig'),
  loadAppConfig: jest.fn(),
}));
jest.mock('../connectivity/useIsConnected', () => ({ useIsConnected: () => true }));
const loads = jest.mocked(loadAppConfig);

// A dialog waits until the one before it has closed.
const pressRetry = async () => {
  const button = await screen.findByText('Retry');
  await act(async () => fireEvent.press(button));
};

test('without application keys the customer can only try again, and the app opens when they come', async () => {
  loads.mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('No network'));
  const store = createTestStore();
  store.getActions().appKeys.clearAppKeys();
  render(
    <WaitForAppKeys>
      <Text>The shop</Text>
    </WaitForAppKeys>,
    { wrapper: inStore(store) },
  );
  await pressRetry();
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  expect(store.getState().ui.loader.isVisible).toBe(false);

  loads.mockImplementationOnce(async () => {
    store.getActions().appKeys.setAppKeys({ TEST_KEY: 'a' });
    return true;
  });
  await pressRetry();
  expect(screen.getByText('The shop')).toBeOnTheScreen();
  expect(store.getState().ui).toMatchObject({ loader: { isVisible: false }, modal: { config: { isVisible: false } } });
});
