import { addBreadcrumb, captureException } from 'kad-platform/crash-reporting';
import { FakeSocket } from './fakeSocket';
import { webSocketManager } from './webSocketManager';

jest.mock('kad-platform/crash-reporting', () => ({
  ...jest.requireActual('kad-platform/crash-reporting'),
  addBreadcrumb: jest.fn(),
  captureException: jest.fn(),
}));

const endings: (() => void)[] = [];
const listen = (id: string, codes: { code: string; isPrefix?: boolean }[], onMessage = jest.fn()) => {
  endings.push(webSocketManager.registerListener({ id, codes, onMessage }));
  return onMessage;
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  FakeSocket.install();
  webSocketManager.connect('wss://shop/ws');
  FakeSocket.latest.open();
});
afterEach(() => {
  for (const end of endings.splice(0)) end();
  webSocketManager.disconnect();
});

test('a message is acknowledged first, then reaches every listener that knows its code', () => {
  const order: string[] = [];
  const note = (name: string) => jest.fn(() => order.push(`${name} after ${FakeSocket.latest.sent.length} sent`));
  const byPrefix = listen('prefix', [{ code: 'alpha.', isPrefix: true }], note('prefix'));
  listen('exact', [{ code: 'alpha.one' }], note('exact'));
  const other = listen('other', [{ code: 'alpha' }, { code: 'ALPHA.ONE' }]);

  FakeSocket.latest.receive('{"messageId":"42","code":"alpha.one","eta":5}');

  expect(FakeSocket.latest.sent).toEqual(['{"messageId":"42","type":"ack"}']);
  expect(order).toEqual(['prefix after 1 sent', 'exact after 1 sent']);
  expect(byPrefix).toHaveBeenCalledWith({ messageId: '42', code: 'alpha.one', eta: 5 });
  expect(other).not.toHaveBeenCalled();
});

test.each([
  ['{"messageId":7,"code":"unknown"}', ['{"messageId":7,"type":"ack"}'], 'unknown'],
  ['{"messageId":"m"}', ['{"messageId":"m","type":"ack"}'], 'missing'],
  ['{"messageId":"","code":"unknown"}', [], 'unknown'],
])('%s, which nobody takes, is acknowledged %j and leaves a trace', (payload, sent, code) => {
  FakeSocket.latest.receive(payload);
  expect(FakeSocket.latest.sent).toEqual(sent);
  expect(addBreadcrumb).toHaveBeenCalledWith('Unhandled WS event code', 'websocket', { code });
});

test('neither a broken payload nor a failing listener stops the channel', () => {
  listen(
    'failing',
    [{ code: 'order' }],
    jest.fn(() => {
      throw new Error('broken');
    }),
  );
  const next = listen('next', [{ code: 'order' }]);
  FakeSocket.latest.receive('not JSON');
  FakeSocket.latest.receive('null');
  FakeSocket.latest.receive('{"code":"order"}');
  expect(captureException).toHaveBeenCalledTimes(3);
  expect(next).toHaveBeenCalledTimes(1);
});

test('a second listener of the same id takes the place of the first, whose ending then does nothing', () => {
  const first = listen('a', [{ code: 'x' }]);
  const second = listen('a', [{ code: 'x' }]);
  endings[0]?.();
  FakeSocket.latest.receive('{"code":"x"}');
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});

test('connecting again keeps an open socket of the same address and replaces any other', () => {
  webSocketManager.connect('wss://shop/ws');
  expect(FakeSocket.all).toHaveLength(1);
  webSocketManager.connect('wss://shop/other');
  expect(FakeSocket.all.map(({ closedWith }) => closedWith)).toEqual([4060, undefined]);
  webSocketManager.connect('wss://shop/other');
  expect(FakeSocket.all).toHaveLength(3);
});
