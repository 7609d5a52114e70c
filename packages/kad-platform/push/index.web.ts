import { getDeviceId } from '../device';
import { settings } from '../settings';
import type { PushMessage, PushService } from './types';

type Listener = (message: PushMessage) => void;

const onMessageListeners = new Set<Listener>();
const onOpenedListeners = new Set<Listener>();
let backgroundHandler: Listener | undefined;
/** Arrived while the page was hidden: a customer who comes back has pressed the last of them. */
let lastHidden: PushMessage | undefined;
let stream: EventSource | undefined;

const isHidden = () => document.visibilityState === 'hidden';

/** The local back end plays the push service. */
async function connect() {
  const address = `${settings.backend}/push/stream?deviceId=${encodeURIComponent(await getDeviceId())}`;
  if (stream) return;
  stream = new EventSource(address);
  stream.addEventListener('message', ({ data }) => receive(data));
  document.addEventListener('visibilitychange', openLastHidden);
}

function receive(text: string) {
  const sent = JSON.parse(text) as { title?: string; message?: string; data?: PushMessage['data'] };
  // Push services always hand over a record, be it empty.
  const { title, message, data = {} } = sent;
  const received: PushMessage = { notification: { title, body: message }, data };
  if (isHidden()) {
    lastHidden = received;
    backgroundHandler?.(received);
  } else {
    for (const listener of onMessageListeners) listener(received);
  }
}

function openLastHidden() {
  if (isHidden() || !lastHidden) return;
  const message = lastHidden;
  lastHidden = undefined;
  for (const listener of onOpenedListeners) listener(message);
}

const listenWith = (listeners: Set<Listener>) => (listener: Listener) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

export const push: PushService = {
  requestPermission: async () => 'authorized',
  getPermission: async () => (globalThis.Notification?.permission === 'denied' ? 'denied' : 'authorized'),
  isRegistered: () => stream !== undefined,
  register: connect,
  unregister: async () => {
    stream?.close();
    stream = undefined;
  },
  getToken: async () => `browser-${await getDeviceId()}`,
  onTokenRefresh: () => () => {},
  onMessage: listenWith(onMessageListeners),
  getLaunchMessage: async () => null,
  onOpened: listenWith(onOpenedListeners),
  setBackgroundHandler: (handler) => {
    backgroundHandler = handler;
  },
};
