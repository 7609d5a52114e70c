import { act, render, screen } from '@testing-library/react-native';
import { FakeSocket } from '../socket/fakeSocket';
import { ReconnectingWebSocket } from '../socket/ReconnectingWebSocket';
import { SocketExplorer } from './SocketExplorer';

test('a message shows when it arrives', () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  FakeSocket.install();
  const ws = new ReconnectingWebSocket(
    'ws://orders',
    () => {},
    () => {},
  );
  render(<SocketExplorer ws={ws} showExplorer />);
  expect(screen.getByText('CONNECTING')).toBeOnTheScreen();
  act(() => {
    FakeSocket.latest.open();
    FakeSocket.latest.receive('driver on the way');
  });
  expect(screen.getByText('OPEN')).toBeOnTheScreen();
  expect(screen.getByText('driver on the way')).toBeOnTheScreen();
});
