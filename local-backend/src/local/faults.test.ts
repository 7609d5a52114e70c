import { connect } from 'node:net';
import { Readable } from 'node:stream';
import { text } from 'node:stream/consumers';
import { bffService } from '../bff/service';
import { content, type HttpReply } from '../core/reply';
import { post } from '../core/route';
import { defineService } from '../core/service';
import { orderingServices } from '../orderingServices';
import { pushService } from '../push/service';
import { remoteConfigurationService } from '../remote-configuration/service';
import { testBackend } from '../testing';

const carriedOut = jest.fn();

const backend = testBackend(
  bffService,
  ...orderingServices,
  pushService,
  remoteConfigurationService,
  defineService({
    name: 'sample',
    routes: [
      post('/sample/plain', { access: 'open' }).answers<void>(() => carriedOut()),
      post('/sample/streamed', { access: 'open' }).answers<HttpReply>(() =>
        content('text/event-stream', Readable.from(['one', 'two']).on('end', carriedOut)),
      ),
    ],
  }),
);

beforeEach(() => carriedOut.mockClear());

test('a fault answers in place of the service, a delay only makes it late', async () => {
  const send = () => backend.call('POST', '/sample/plain');
  await backend.steer('faults', { path: 'plain$', status: 503, body: { exception: 'Busy' }, times: 1 });
  await backend.steer('faults', { path: 'plain$', delayMs: 50, times: 1 });
  expect(await send()).toMatchObject({ status: 503, body: { exception: 'Busy' } });
  expect(carriedOut).not.toHaveBeenCalled();
  const begin = Date.now();
  await send();
  expect(Date.now() - begin).toBeGreaterThanOrEqual(49);
  expect(carriedOut).toHaveBeenCalled();
  expect((await backend.call('GET', '/local/requests?path=plain')).body).toMatchObject([
    { status: 503 },
    { status: 200 },
  ]);
});

test('a fault answers also where no route does, until it is cleared', async () => {
  await backend.steer('faults', { path: '/sample/', status: 200, body: { items: [] } });
  expect((await backend.call('GET', '/sample/nothing')).body).toEqual({ items: [] });
  await backend.call('DELETE', '/local/faults');
  expect((await backend.call('GET', '/sample/nothing')).status).toBe(404);
});

test.each([
  ['drop', 'plain', 0],
  ['loseAnswer', 'plain', 1],
  ['loseAnswer', 'streamed', 1],
])('%s breaks a %s answer off after one byte; it is carried out %i times', async (fault, path, times) => {
  const { port } = new URL(await backend.server.listen({ port: 0, host: '127.0.0.1' }));
  await backend.steer('faults', { path, [fault]: true });
  const socket = connect(Number(port), '127.0.0.1');
  socket.write(`POST /sample/${path} HTTP/1.1\r\nHost: localhost\r\n\r\n`);
  expect(await text(socket)).toBe('H');
  expect(carriedOut).toHaveBeenCalledTimes(times);
  expect(backend.logged).toEqual([]);
});

test.each(['faults', 'flags', 'configuration', 'remote-configuration', 'push', 'tokens', 'socket'])(
  'a wrong body for %s is refused with the reason',
  async (name) => {
    for (const body of [undefined, {}, '{', '[1]']) {
      expect(await backend.steer(name, body)).toMatchObject({
        status: 400,
        body: { exception: expect.stringMatching(/body/i) },
      });
    }
  },
);
