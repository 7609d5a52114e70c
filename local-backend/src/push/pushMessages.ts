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
const REGISTRATION_MS = 1000;

/** Messages reach the devices that a customer registered, now or within half a minute. */
export class PushMessages {
  private listeners = new Set<Listener>();
  private newDevices = new Set<string>();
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

  /** A device that was just registered gets nothing before its app has heard of it, as from any real push service. */
  deliverAfterRegistration(deviceId: string) {
    this.newDevices.add(deviceId);
    const settle = () => {
      this.newDevices.delete(deviceId);
      this.deliver();
    };
    setTimeout(settle, REGISTRATION_MS).unref();
  }

  private deliver() {
    this.waiting = this.waiting.filter(({ mobile, message, until }) => {
      if (until < Date.now()) return false;
      const devices = this.customers().find((customer) => customer.mobile === mobile)?.devices ?? [];
      const reached = [...this.listeners].filter((listener) =>
        devices.some(({ deviceId }) => deviceId === listener.deviceId && !this.newDevices.has(deviceId)),
      );
      for (const listener of reached) listener.send(message);
      return reached.length === 0;
    });
  }

  clear() {
    this.waiting = [];
  }
}
