import type { Customer } from '../customer/customer';

interface PushMessage {
  title?: string;
  message?: string;
  data?: unknown;
}

interface Listener {
  deviceId: string;
  send(message: PushMessage): void;
}

const KEPT_FOR_MS = 30_000;

/** Messages reach the devices that a customer registered, now or within half a minute. */
export class PushMessages {
  private listeners = new Set<Listener>();
  private waiting: { mobile: string; message: PushMessage; until: number }[] = [];

  constructor(private readonly customers: () => Customer[]) {}

  send(mobile: string, message: PushMessage) {
    this.waiting.push({ mobile, message, until: Date.now() + KEPT_FOR_MS });
    this.deliver();
  }

  listen(listener: Listener) {
    this.listeners.add(listener);
    this.deliver();
    return () => this.listeners.delete(listener);
  }

  /** Also called when a customer has registered a device. */
  deliver() {
    this.waiting = this.waiting.filter(({ mobile, message, until }) => {
      if (until < Date.now()) return false;
      const devices = this.customers().find((customer) => customer.mobile === mobile)?.devices ?? [];
      const reached = [...this.listeners].filter((listener) =>
        devices.some(({ deviceId }) => deviceId === listener.deviceId),
      );
      for (const listener of reached) listener.send(message);
      return reached.length === 0;
    });
  }

  clear() {
    this.waiting = [];
  }
}
