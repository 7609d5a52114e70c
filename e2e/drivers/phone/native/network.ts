/*
 * Runs React Native's JavaScript for requests and sockets over Node by replacing the native
 * modules beneath it, then makes the resulting classes global. Requests leave through `node:http`
 * and sockets through `ws`; their progress returns as the events that the classes listen for.
 * `launch.runningCalls` counts the `XMLHttpRequest` calls under way, and `phone.isOnline` decides
 * whether a new connection may succeed. The launch's 'quit' event ends whatever is still open.
 */
import { EventEmitter } from 'node:events';
import { type ClientRequest, request } from 'node:http';
import type { WebSocket as NodeSocket } from 'ws';
import { SHORT_TIMEOUT } from '../../driver';
import type { Launch } from '../Launch';
import { requireInNode } from '../Phone';

/**
 * Kept before `mockNetwork` replaces the global, or the replacement would call itself.
 */
const nodeFetch = fetch;

/** React Native's own `XMLHttpRequest` and `WebSocket` stay; their native halves run over Node's network. */
export function mockNetwork(launch: Launch) {
  jest.doMock('react-native/Libraries/Network/RCTNetworking', () => ({ __esModule: true, default: http(launch) }));
  jest.doMock('react-native/Libraries/WebSocket/NativeWebSocketModule', () => ({
    __esModule: true,
    default: sockets(launch),
  }));
  // These classes load their native halves when required, so this has to follow the two mocks
  // above.
  Object.assign(globalThis, {
    XMLHttpRequest: require('react-native/Libraries/Network/XMLHttpRequest').default,
    WebSocket: require('react-native/Libraries/WebSocket/WebSocket').default,
    fetch: (...call: Parameters<typeof fetch>) =>
      launch.phone.isOnline ? nodeFetch(...call) : Promise.reject(new TypeError('Network request failed')),
  });
}

function http(launch: Launch) {
  const { phone } = launch;
  // Requests add listeners of their own, and zero lifts the limit at which Node warns of a leak.
  const events = new EventEmitter().setMaxListeners(0);
  const calls = new Map<number, ClientRequest>();
  let lastId = 0;

  // Listeners go first, so the failures of the destroyed calls no longer reach the app.
  launch.events.once('quit', () => {
    events.removeAllListeners();
    for (const call of calls.values()) call.destroy();
  });

  return {
    addListener(event: string, listener: () => void) {
      events.on(event, listener);
      return { remove: () => events.off(event, listener) };
    },
    abortRequest: (id: number) => calls.get(id)?.destroy(),

    sendRequest(
      method: string,
      _trackingName: string,
      url: string,
      headers: Record<string, string>,
      body: string | null | undefined,
      responseType: 'text' | 'base64',
      isIncremental: boolean,
      timeout: number,
      onCreated: (id: number) => void,
    ) {
      // The app learns the id before any event can carry it, since it picks out its own events by
      // that id.
      const id = ++lastId;
      onCreated(id);
      const { pathname } = new URL(url);
      // Chosen once, when the request is sent, and by the path without its query.
      const hold = [...phone.holds].find(({ path }) => path.test(pathname));
      // While the hold is in place, events queue up in their order in `hold.answers`. Once it has
      // left `phone.holds`, later events are delivered directly.
      const emit = (event: string, ...values: unknown[]) => {
        const deliver = () => events.emit(event, [id, ...values]);
        if (hold && phone.holds.has(hold)) hold.answers.push(deliver);
        else deliver();
      };
      // Several paths can end one call, and the first wins: `delete` returns false for the rest,
      // so the count drops once. It drops even when the answer itself is still held.
      const complete = (error = '', isTimeout = false) => {
        if (!calls.delete(id)) return;
        launch.runningCalls--;
        clearTimeout(timer);
        emit('didCompleteNetworkResponse', error, isTimeout);
      };

      // Counted in bytes, not characters: "é" is one character but two bytes in UTF-8.
      const length = body == null ? {} : { 'content-length': Buffer.byteLength(body) };
      const call = request(url, { method, headers: { ...headers, ...length }, agent: false }, (response) => {
        emit('didReceiveNetworkResponse', response.statusCode, response.headers, url);
        const isStreamed = isIncremental && responseType === 'text';
        let text = '';
        // The decoder keeps back a character that is split between two chunks until the rest
        // arrives.
        response.setEncoding(responseType === 'text' ? 'utf8' : 'base64').on('data', (part: string) => {
          text += part;
          if (isStreamed) emit('didReceiveNetworkIncrementalData', part, text.length, -1);
        });
        response.on('error', ({ message }) => complete(message));
        response.on('end', () => {
          // Streamed text has already gone out: parts "ab" and "cd" were sent with running lengths
          // 2 and 4.
          if (!isStreamed) emit('didReceiveNetworkData', text);
          complete();
        });
      });
      calls.set(id, call);
      launch.runningCalls++;

      // The error that `destroy` brings finds the id gone, so the app sees a timeout and nothing
      // more.
      const giveUp = () => {
        complete('The request timed out', true);
        call.destroy();
      };
      // A listed path overrides the app's own timeout. Otherwise a timeout of 0 sets no timer.
      const limit = phone.shortTimeouts.some((path) => path.test(pathname)) ? SHORT_TIMEOUT : timeout;
      const timer = limit ? setTimeout(giveUp, limit) : undefined;
      call.on('error', ({ message }) => complete(message));
      // Offline, the call still fails through its 'error' event, so it is counted and completed
      // like others.
      if (phone.isOnline) call.end(body ?? undefined);
      else call.destroy(new Error('The phone is offline'));
    },
  };
}

function sockets({ phone, events }: Launch) {
  const { WebSocket } = requireInNode('ws') as typeof import('ws');
  const emitter = require('react-native/Libraries/EventEmitter/RCTDeviceEventEmitter').default;
  const open = new Map<number, NodeSocket>();
  const dropAll = () => {
    for (const socket of open.values()) socket.terminate();
  };
  // Coming back online reopens nothing; the app has to connect again.
  events.on('network', () => phone.isOnline || dropAll());
  events.once('quit', () => {
    emitter.removeAllListeners();
    dropAll();
  });

  return {
    addListener() {},
    removeListeners() {},
    connect(url: string, protocols: string[] | null, { headers }: { headers: Record<string, string> }, id: number) {
      const socket = new WebSocket(url, protocols ?? [], { headers });
      open.set(id, socket);
      socket.on('open', () => emitter.emit('websocketOpen', { id, protocol: socket.protocol }));
      socket.on('message', (data) => emitter.emit('websocketMessage', { id, type: 'text', data: String(data) }));
      // A close follows every error.
      socket.on('error', () => {});
      socket.on('close', (code, reason) => {
        open.delete(id);
        // 1006 means that the connection ended without a close frame, as after `terminate`, so it
        // is reported as a failure.
        if (code === 1006) emitter.emit('websocketFailed', { id, message: 'The connection was lost' });
        else emitter.emit('websocketClosed', { id, code, reason: String(reason) });
      });
      // Comes after the handlers are attached, so the app hears of the failure.
      if (!phone.isOnline) socket.terminate();
    },
    send: (text: string, id: number) => open.get(id)?.send(text),
    close: (code: number, reason: string, id: number) => open.get(id)?.close(code, reason),
  };
}
