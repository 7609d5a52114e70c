/*
 * Checks how the client reconnects, queues, closes and keeps its history, without a network.
 * FakeSocket replaces the global WebSocket and records each instance, so the number of sockets
 * tells how often the client connected. A test opens a client, plays the server through
 * FakeSocket.latest and moves the faked clock. The connection status is shared by the whole module
 * and is read as the app would see it.
 */
import { FakeSocket } from './fakeSocket';
import { ReconnectingWebSocket } from './ReconnectingWebSocket';
import { webSocketStatus } from './status';

// Faked timers also move Date.now, which the measuring of waits relies on. Installing empties the
// list of sockets, so counts start at zero in each test.
beforeEach(() => {
  jest.useFakeTimers();
  FakeSocket.install();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

/**
 * The constructor connects at once, so FakeSocket.latest is this client's socket on return, still
 * unopened.
 */
const open = (options?: { maxRetryAttempts?: number }) => {
  const received: string[] = [];
  const onOpen = jest.fn();
  const client = new ReconnectingWebSocket(
    'wss://shop/ws?token=secret&v=3',
    ({ data }) => received.push(data),
    onOpen,
    options,
  );
  return { client, received, onOpen };
};

test('a server that refuses every connection is tried 19 more times, later each time, then left alone', () => {
  const { client } = open();
  const waits: number[] = [];
  // Each round refuses the newest socket and runs the one timer that follows. The round in which
  // no new socket appears is the one in which the client gave up.
  for (let socket = FakeSocket.latest; ; socket = FakeSocket.latest) {
    socket.fail();
    const start = Date.now();
    jest.advanceTimersToNextTimer();
    if (FakeSocket.latest === socket) break;
    waits.push(Date.now() - start);
  }
  // The 20th timer reaches the limit of 20 and closes instead of connecting, which leaves 19
  // waits. Each is 1.3 times the one before: 2000, 2600, 3380, 4394.
  expect(waits).toHaveLength(19);
  expect(waits.slice(0, 4)).toEqual([2000, 2600, 3380, 4394]);
  expect(FakeSocket.latest.closedWith).toBe(4060);
  client.send('too late');
  jest.runAllTimers();
  // The first socket and 19 retries; the late text is only queued and opens nothing.
  expect(FakeSocket.all).toHaveLength(20);
});

test('an open socket starts the waits afresh', () => {
  open();
  FakeSocket.latest.fail();
  jest.advanceTimersByTime(2000);
  FakeSocket.latest.fail();
  jest.advanceTimersByTime(2600);
  // Without the reset on opening, the next wait would be 3380 instead of 2000.
  FakeSocket.latest.open();
  expect(webSocketStatus.isConnected).toBe(true);
  FakeSocket.latest.drop(1006);
  expect(webSocketStatus.isConnected).toBe(false);
  jest.advanceTimersByTime(1999);
  expect(FakeSocket.all).toHaveLength(3);
  jest.advanceTimersByTime(1);
  expect(FakeSocket.all).toHaveLength(4);
});

test('an error and the close event after it lead to one reconnection', () => {
  open();
  FakeSocket.latest.fail();
  // The error handler has already removed the close listener, so this event finds nobody.
  FakeSocket.latest.drop(1006);
  jest.advanceTimersByTime(2500);
  expect(FakeSocket.all).toHaveLength(2);
});

// Each row ends the connection in another way. Running all timers afterwards would bring out a
// reconnection still waiting; in the last row, close has to cancel one.
test.each([
  ['the server closes for good', () => FakeSocket.latest.drop(4060)],
  ['the owner closes', (client: ReconnectingWebSocket) => client.close()],
  [
    'the owner closes while a reconnection waits',
    (client: ReconnectingWebSocket) => {
      FakeSocket.latest.drop(1006);
      client.close();
    },
  ],
])('nothing reconnects when %s', (_case, end) => {
  const { client } = open();
  FakeSocket.latest.open();
  end(client);
  jest.runAllTimers();
  expect(FakeSocket.all).toHaveLength(1);
});

// The number counts calls of the socket's close. Closed before opening, it is closed again when it
// opens after all, which makes 2; closed while open, once is enough.
test.each([
  ['before it is open', ['close', 'open', 'receive'], 2],
  ['while a message is on its way', ['open', 'close', 'receive'], 1],
] as const)('a phone whose socket is closed %s hears nothing of it', (_case, steps, closings) => {
  const { client, received } = open();
  // Unlike a browser's, it goes on until the server has closed too.
  const close = jest.spyOn(FakeSocket.latest, 'close').mockImplementation(() => {});
  const phone = {
    close: () => client.close(),
    open: () => FakeSocket.latest.open(),
    receive: () => FakeSocket.latest.receive('driver on the way'),
  };
  for (const step of steps) phone[step]();
  expect([received, webSocketStatus.isConnected, close.mock.calls.length]).toEqual([[], false, closings]);
});

test('texts wait for the socket, once each, and leave in order', () => {
  const { client, onOpen } = open();
  for (const text of ['a', 'b', 'a']) client.send(text);
  // The handler runs before the queue is sent, so whatever it sends itself goes out ahead of the
  // waiting texts.
  onOpen.mockImplementation(() => expect(FakeSocket.latest.sent).toEqual([]));
  FakeSocket.latest.open();
  expect(onOpen).toHaveBeenCalledTimes(1);
  expect(FakeSocket.latest.sent).toEqual(['a', 'b']);
});

test('the history tells what happened without the token, and forgets the oldest lines', () => {
  const { client, received } = open();
  FakeSocket.latest.open();
  FakeSocket.latest.receive('x');
  expect(received).toEqual(['x']);
  // The listener for the owner is added last on opening, after the queue is sent, hence the order
  // of these lines. Received data is kept without an arrow.
  expect(client.messageHistory).toEqual([
    '--> connecting to wss://shop/ws?token=***&v=3',
    '--> connected',
    '--> setting event listeners',
    'x',
  ]);
  // Only the last 500 lines remain, so the oldest one left is 'driver at 100'.
  for (let position = 0; position < 600; position++) FakeSocket.latest.receive(`driver at ${position}`);
  expect(client.messageHistory).toHaveLength(500);
  expect(client.messageHistory.at(-1)).toBe('driver at 599');
});
