import { maskToken } from './maskToken';
import { webSocketStatus } from './status';

type MessageHandler = (event: MessageEvent) => void;

interface ReconnectingWebSocketOptions {
  debug?: boolean;
  maxRetryAttempts?: number;
}

/** Caps the history, which driver positions would otherwise fill for hours. */
const HISTORY_LIMIT = 500;

/** One socket that opens itself again after every loss, waiting longer each time, until it is closed for good. */
export class ReconnectingWebSocket {
  /** A socket closed with this code, by either side, stays closed. */
  static readonly CLOSE_CODE = 4060;
  static readonly DEFAULT_RECONNECTION_DELAY = 2000;

  private readonly DEBUG: boolean;
  private readonly MAX_RETRY_ATTEMPTS: number;
  private reconnectionDelay = ReconnectingWebSocket.DEFAULT_RECONNECTION_DELAY;
  private currentRetryAttempt = 0;
  private closed = false;
  private messageQueue: string[] = [];
  private readonly messages: string[] = [];
  private webSocket: WebSocket;
  private reconnection: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly wsUrl: string,
    private readonly wsOnMessage: MessageHandler,
    private readonly wsOnOpenHandler: () => void,
    options: ReconnectingWebSocketOptions = {},
  ) {
    this.DEBUG = options.debug ?? false;
    this.MAX_RETRY_ATTEMPTS = options.maxRetryAttempts ?? 20;
    this.webSocket = this.connect();
  }

  get isConnected() {
    return this.readyState === WebSocket.OPEN;
  }

  get readyState() {
    return this.webSocket.readyState;
  }

  get url() {
    return this.wsUrl;
  }

  get messageHistory(): readonly string[] {
    return this.messages;
  }

  /** Waits in the queue while no socket is open; a text that waits already is not queued again. */
  send(text: string) {
    if (this.isConnected) {
      this.log(`sending ${text}`);
      this.webSocket.send(text);
      return;
    }
    this.log(`queueing message ${text}`);
    if (!this.messageQueue.includes(text)) this.messageQueue.push(text);
  }

  close() {
    if (!this.closed) webSocketStatus.setConnected(false);
    this.closed = true;
    clearTimeout(this.reconnection);
    // Phones hand over what still arrives before the server has closed too.
    this.webSocket.removeEventListener('message', this.wsOnMessage);
    this.webSocket.close(ReconnectingWebSocket.CLOSE_CODE);
  }

  /** Listens to the current socket only: the next one starts without this handler. */
  addEventListener(handler: MessageHandler) {
    this.log('setting event listeners');
    this.webSocket.addEventListener('message', handler);
  }

  removeEventListener(handler: MessageHandler) {
    this.log('removing event listener');
    this.webSocket.removeEventListener('message', handler);
  }

  private connect() {
    clearTimeout(this.reconnection);
    this.log(`connecting to ${maskToken(this.wsUrl)}`);
    this.webSocket = new WebSocket(this.wsUrl);
    this.webSocket.addEventListener('open', this.onOpen);
    this.webSocket.addEventListener('close', this.onClose);
    this.webSocket.addEventListener('error', this.onError);
    this.webSocket.addEventListener('message', this.onMessage);
    return this.webSocket;
  }

  private readonly onOpen = () => {
    // Android does not close a socket that is still connecting: it opens after all.
    if (this.closed) {
      this.webSocket.close(ReconnectingWebSocket.CLOSE_CODE);
      return;
    }
    this.log('connected', true);
    webSocketStatus.setConnected(true);
    this.wsOnOpenHandler();
    clearTimeout(this.reconnection);
    this.reconnectionDelay = ReconnectingWebSocket.DEFAULT_RECONNECTION_DELAY;
    this.currentRetryAttempt = 0;
    for (const text of this.messageQueue) this.send(text);
    this.messageQueue = [];
    this.addEventListener(this.wsOnMessage);
  };

  private readonly onClose = ({ code, reason }: CloseEvent) => {
    this.log(`closed connection due to ${code} ${reason}`, true);
    this.reportLoss();
    this.clear();
    if (code === ReconnectingWebSocket.CLOSE_CODE) this.log('not reconnecting due to manual close');
    else this.reconnect();
  };

  private readonly onError = ({ type }: Event) => {
    this.log(`connection failed ${type}`, true);
    this.reportLoss();
    this.clear();
    this.reconnect();
  };

  private readonly onMessage = ({ data }: MessageEvent) => this.remember(data);

  /** A socket that was replaced may end after its successor has opened. */
  private reportLoss() {
    if (this.closed) return;
    webSocketStatus.setConnected(false);
    if (this.currentRetryAttempt > 0) webSocketStatus.reportFailedReconnection();
  }

  /** The close event that follows an error must not start a second reconnection. */
  private clear() {
    clearTimeout(this.reconnection);
    this.webSocket.removeEventListener('open', this.onOpen);
    this.webSocket.removeEventListener('close', this.onClose);
    this.webSocket.removeEventListener('error', this.onError);
    this.webSocket.removeEventListener('message', this.onMessage);
  }

  private reconnect() {
    if (this.closed) return;
    this.remember('--> Reconnecting');
    this.reconnection = setTimeout(() => {
      this.currentRetryAttempt += 1;
      if (this.currentRetryAttempt >= this.MAX_RETRY_ATTEMPTS) {
        this.close();
        return;
      }
      this.log(`reconnection delayed by ${this.reconnectionDelay}`);
      this.connect();
      this.reconnectionDelay *= 1.3;
    }, this.reconnectionDelay);
  }

  private log(text: string, force = false) {
    this.remember(`--> ${text}`);
    if (!this.closed && (this.DEBUG || force)) console.log(`EWS ${text}`);
  }

  private remember(line: string) {
    this.messages.push(line);
    if (this.messages.length > HISTORY_LIMIT) this.messages.shift();
  }
}
