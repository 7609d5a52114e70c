import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScreenFrame } from '../navigation/ScreenFrame';
import { createTestStore, inStore } from '../testing';
import { lazyScreen } from './lazyScreen';

test('code that did not come is asked for once, and again when the customer presses "Retry"', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const load = jest.fn();
  load.mockRejectedValueOnce(new Error('No network')).mockResolvedValue(() => <Text>Basket</Text>);
  const Basket = lazyScreen(load);

  render(
    <ScreenFrame>
      <Basket />
    </ScreenFrame>,
    { wrapper: inStore(createTestStore()) },
  );
  const retry = await screen.findByText('Retry');
  expect(load).toHaveBeenCalledTimes(1);

  fireEvent.press(retry);
  expect(await screen.findByText('Basket')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(2);
});

test('a preloaded screen shows with the first drawing', async () => {
  const load = jest.fn(async () => () => <Text>Basket</Text>);
  const Basket = lazyScreen(load);
  Basket.preload();
  await waitFor(() => expect(load).toHaveBeenCalled());
  render(<Basket />);
  expect(screen.getByText('Basket')).toBeOnTheScreen();
});
