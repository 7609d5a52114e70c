export interface PushMessage {
  notification?: { title?: string; body?: string };
  data?: Record<string, unknown>;
}

export type PushPermission = 'authorized' | 'provisional' | 'denied' | 'undetermined';

type Unsubscribe = () => void;

export interface PushService {
  requestPermission(): Promise<PushPermission>;
  /** Reads the permission without asking for it. */
  getPermission(): Promise<PushPermission>;
  isRegistered(): boolean;
  register(): Promise<void>;
  /** Stops the messages until the next `register`, which on an iPhone may give the same token again. */
  unregister(): Promise<void>;
  /** Null when this device gets no push messages. */
  getToken(): Promise<string | null>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  /** Arrived while the app was open. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /** The message that launched the app; handed out once in a launch. */
  getLaunchMessage(): Promise<PushMessage | null>;
  /** Pressed by the customer while the app was in the background. */
  onOpened(listener: (message: PushMessage) => void): Unsubscribe;
  /** Arrived while the app was in the background. */
  setBackgroundHandler(handler: (message: PushMessage) => void): void;
}
