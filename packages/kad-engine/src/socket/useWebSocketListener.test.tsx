import { render } from '@testing-library/react-native';
import { memo } from 'react';
import { FakeSocket } from './fakeSocket';
import { useWebSocketListener } from './useWebSocketListener';
import { webSocketManager } from './webSocketManager';

const Listener = memo(function Listener({ onMessage }: { onMessage: () => void }) {
  useWebSocketListener({ codes: [{ code: 'order' }], onMessage });
  return null;
});

test('a memo component hears through its latest handler, until it unmounts', () => {
  FakeSocket.install();
  webSocketManager.connect('wss://shop/events');
  FakeSocket.latest.open();
  const [first, latest] = [jest.fn(), jest.fn()];
  const { rerender, unmount } = render(<Listener onMessage={first} />);
  rerender(<Listener onMessage={latest} />);

  FakeSocket.latest.receive('{"code":"order"}');
  unmount();
  FakeSocket.latest.receive('{"code":"order"}');
  webSocketManager.disconnect();
  expect([first.mock.calls.length, latest.mock.calls.length]).toEqual([0, 1]);
});
