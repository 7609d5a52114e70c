import { addBreadcrumb, captureException, getErrorMessage } from 'kad-platform/crash-reporting';
import { maskToken } from './maskToken';
import { ReconnectingWebSocket } from './ReconnectingWebSocket';

export interface WebSocketMessage {
  messageId?: string | number;
  code?: string;
  [member: string]: unknown;
}

export interface WebSocketEventSubscription {
  code: string;
  /** Matches every code that begins with `code`. */
  isPrefix?: boolean;
}

export interface WebSocketListener {
  id: string;
  codes: WebSocketEventSubscription[];
  onMessage: (message: WebSocketMessage) => void;
}

/** The one real-time channel: one package opens it, any package listens to the codes it knows. */
class WebSocketManager {
  private ws: ReconnectingWebSocket | undefined;
  private listeners: WebSocketListener[] = [];
  private debug = false;

  get instance() {
    return this.ws;
  }

  get isConnected() {
    return this.ws?.isConnected ?? false;
  }

  setDebug(flag: boolean) {
    this.debug = flag;
  }

  connect(url: string, onConnected?: () => void, options: { debug?: boolean } = {}) {
    if (this.ws?.isConnected && this.ws.url === url) {
      this.log('Already connected — no-op.');
      return;
    }
    this.ws?.close();
    this.debug = options.debug ?? this.debug;
    this.log(`Connecting to ${maskToken(url)}`);
    const onOpen = () => {
      this.log('Connection established.');
      onConnected?.();
    };
    this.ws = new ReconnectingWebSocket(url, this.handleMessage, onOpen, { debug: this.debug });
  }

  disconnect() {
    this.log('Disconnecting.');
    this.ws?.close();
    this.ws = undefined;
  }

  /** Replaces a listener of the same id. Returns the function that removes this listener. */
  registerListener(listener: WebSocketListener) {
    this.listeners = [...this.listeners.filter(({ id }) => id !== listener.id), listener];
    const codes = listener.codes.map(({ code, isPrefix }) => (isPrefix ? `${code} (prefix)` : code));
    this.log(`Registered listener "${listener.id}" for codes: ${codes.join(', ')}`);
    return () => {
      if (!this.listeners.includes(listener)) return;
      this.listeners = this.listeners.filter((registered) => registered !== listener);
      this.log(`Deregistered listener "${listener.id}".`);
    };
  }

  private readonly handleMessage = ({ data }: MessageEvent) => {
    try {
      const message: WebSocketMessage = JSON.parse(data);
      this.log(`Received: code="${message.code ?? 'none'}", messageId="${message.messageId ?? 'none'}"`);
      this.acknowledge(message.messageId);
      this.dispatch(message);
    } catch (error) {
      this.reportError(error, `[WSM] Parse failure: ${getErrorMessage(error)}`);
    }
  };

  private acknowledge(messageId: WebSocketMessage['messageId']) {
    if (!messageId) return;
    this.log(`Sending ACK for: ${messageId}`);
    this.ws?.send(JSON.stringify({ messageId, type: 'ack' }));
  }

  private dispatch(message: WebSocketMessage) {
    const { code } = message;
    const concerned = this.listeners.filter((listener) => matches(listener, code));
    for (const listener of concerned) {
      try {
        listener.onMessage(message);
        this.log(`Listener "${listener.id}" handled "${code}" successfully.`);
      } catch (error) {
        this.reportError(error, `[WSM] Listener "${listener.id}" threw on "${code}"`);
      }
    }
    if (concerned.length > 0) return;
    this.log(`Unhandled event code: ${code}`);
    addBreadcrumb('Unhandled WS event code', 'websocket', { code: code || 'missing' });
  }

  private log(text: string) {
    if (this.debug) console.log(`[WSM] ${text}`);
  }

  private reportError(error: unknown, context: string) {
    if (this.debug) console.error(`[WSM] ${context}:`, error);
    else captureException(error instanceof Error ? error : new Error(context));
  }
}

function matches({ codes }: WebSocketListener, code: unknown) {
  if (typeof code !== 'string' || !code) return false;
  return codes.some((entry) => (entry.isPrefix ? code.startsWith(entry.code) : code === entry.code));
}

export const webSocketManager = new WebSocketManager();
