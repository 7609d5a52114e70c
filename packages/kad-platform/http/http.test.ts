/** @jest-environment jsdom */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type HttpRequest, sendRequest } from '.';

const received: { method?: string; body: string; headers: IncomingMessage['headers'] }[] = [];

const pages: Record<string, (response: ServerResponse) => void> = {
  '/json': (response) => response.end('{"a":[1]}'),
  '/refused': (response) => response.writeHead(409).end('{"exception":"Taken"}'),
  '/silent': () => {},
  '/dropped': (response) => response.destroy(),
  '/stream': (response) => {
    response.write('one ');
    setTimeout(() => response.end('two'), 50);
  },
};

const server = createServer(async (request, response) => {
  response.setHeader('Access-Control-Allow-Origin', '*').setHeader('Access-Control-Allow-Headers', '*, x-key, channel');
  response.setHeader('Access-Control-Allow-Methods', '*').setHeader('Access-Control-Expose-Headers', '*');
  if (request.method === 'OPTIONS') return response.end();
  let body = '';
  for await (const part of request) body += part;
  received.push({ method: request.method, body, headers: request.headers });
  return pages[request.url ?? '']?.(response);
}).listen(0);

const send = (path: string, request: Omit<HttpRequest, 'url'> = {}) =>
  sendRequest({ url: `http://127.0.0.1:${(server.address() as AddressInfo).port}${path}`, ...request });

// The browser's stand-in reports each lost connection.
jest.spyOn(console, 'error').mockImplementation();

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

test('an object goes out as JSON, with each header once, and JSON comes back read', async () => {
  const headers = { Channel: 'app', channel: 'kiosk', 'x-key': 'š\nkey', none: undefined };
  expect(await send('/json', { method: 'post', data: { b: 2 }, headers })).toMatchObject({
    status: 200,
    data: { a: [1] },
  });
  expect(received.at(-1)).toMatchObject({
    method: 'POST',
    body: '{"b":2}',
    headers: {
      'content-type': 'application/json',
      'cache-control': 'no-cache, no-store',
      channel: 'kiosk',
      'x-key': 'key',
    },
  });
  expect(received.at(-1)?.headers).not.toHaveProperty('none');
});

test('a text comes whole, and piece by piece before that', async () => {
  const pieces: string[] = [];
  const request = {
    responseType: 'text' as const,
    onDownloadProgress: ({ text }: { text: string }) => pieces.push(text),
  };
  expect((await send('/stream', request)).data).toBe('one two');
  expect(pieces[0]).toBe('one ');
  expect((await send('/json', { responseType: 'text' })).data).toBe('{"a":[1]}');
});

test.each([
  ['/refused', { response: { status: 409, data: { exception: 'Taken' } } }],
  ['/dropped', { code: 'ERR_NETWORK', response: undefined }],
  ['/silent', { code: 'ERR_TIMEOUT', message: 'timeout' }],
])('%s', async (path, expected) => {
  await expect(send(path, { timeout: 300, responseType: 'text' })).rejects.toMatchObject(expected);
});

test.each([
  ['reports its own time limit as an error has timed out all the same', 0, 'ERR_TIMEOUT'],
  ['slept for a minute meanwhile has lost the network', 60_000, 'ERR_NETWORK'],
])('a phone that %s', async (_what, sleepMs, code) => {
  jest.spyOn(XMLHttpRequest.prototype, 'send').mockImplementationOnce(function (this: XMLHttpRequest) {
    setTimeout(() => {
      const now = Date.now() + sleepMs;
      jest.spyOn(Date, 'now').mockReturnValueOnce(now);
      this.dispatchEvent(new Event('error'));
    }, this.timeout);
  });
  await expect(send('/json', { timeout: 50 })).rejects.toMatchObject({ code });
});

test('the caller can give up, also before it begins', async () => {
  const controller = new AbortController();
  const answer = send('/silent', { signal: controller.signal });
  controller.abort();
  await expect(answer).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  await expect(send('/json', { signal: controller.signal })).rejects.toMatchObject({ code: 'ERR_CANCELED' });
});
