import { EventEmitter } from 'node:events';
import { performance } from 'node:perf_hooks';
import { setTimeout as wait } from 'node:timers/promises';
import { format } from 'node:util';
import type { ComponentType, ReactElement } from 'react';
import { mockDevice } from './native/device';
import { mockNetwork } from './native/network';
import { mockViews } from './native/views';
import { mockWebView } from './native/webView';
import type { Phone } from './Phone';
import type { HostNode } from './screen';

interface Renderer {
  toJSON(): HostNode | HostNode[] | null;
  unmount(): void;
  unstable_flushSync(task: () => void): void;
}

const node = { setTimeout, setInterval, clearTimeout, console };

// React makes an error for every element, and jest keeps 100 frames of each. A story needs no more than these.
Error.stackTraceLimit = 15;

// The preset's clock is a mock that remembers every call. Hermes has neither `crypto` nor `toSorted`.
Object.assign(globalThis, { performance, IS_REACT_ACT_ENVIRONMENT: false });
Reflect.deleteProperty(globalThis, 'crypto');
Reflect.deleteProperty(Array.prototype, 'toSorted');

/** One run of the app, from loading its code until it is closed. Only the native edge is mocked. */
export class Launch {
  /** What the system tells the app: "appState", "link", "network", and "quit" for the mocks. */
  readonly events = new EventEmitter().setMaxListeners(0);
  runningCalls = 0;
  readonly native: typeof import('react-native');
  private readonly renderer: Renderer;
  private readonly ignoredLogs: (string | RegExp)[] = [];

  constructor(
    readonly phone: Phone,
    readonly openedBy: { link?: string; messageData?: object },
  ) {
    jest.resetModules();
    process.env.EXPO_PUBLIC_BACKEND_URL = phone.backendUrl;
    globalThis.onRecordedCall = (call) => phone.recorded.push(call);
    this.watchConsole();
    this.trackTimers();
    mockDevice(this);
    mockNetwork(this);
    mockWebView(this);
    mockViews(this);

    this.native = require('react-native');
    jest.spyOn(this.native.LogBox, 'ignoreLogs').mockImplementation((patterns) => this.ignoredLogs.push(...patterns));
    const register = jest.spyOn(this.native.AppRegistry, 'registerComponent').mockImplementation((name) => name);
    require('../../../app/index');
    const Root = register.mock.calls.findLast(([name]) => name === 'main')?.[1]() as ComponentType;
    const element: ReactElement = require('react').createElement(Root);
    this.renderer = require('react-test-renderer').create(element, { unstable_isConcurrent: true });
  }

  /** The native views as they are now. */
  get views(): HostNode[] {
    return [this.renderer.toJSON() ?? []].flat();
  }

  /** Runs handlers as a touch or a key does: what they change is drawn at once. */
  async dispatch(handlers: () => void) {
    this.renderer.unstable_flushSync(handlers);
    await wait(0);
  }

  async quit() {
    // The store writes a tick after it has changed.
    await wait(20);
    await this.dispatch(() => this.renderer.unmount());
    this.events.emit('quit');
    this.events.removeAllListeners();
    jest.clearAllMocks();
  }

  /** Collects what a debug build would show in its LogBox. */
  private watchConsole() {
    const report = (...parts: unknown[]) => {
      const text = format(...parts);
      const isIgnored = this.ignoredLogs.some((pattern) =>
        typeof pattern === 'string' ? text.includes(pattern) : pattern.test(text),
      );
      if (!isIgnored) this.phone.errors.push(text);
    };
    globalThis.console = Object.assign(Object.create(node.console), { error: report, warn: report });
  }

  private trackTimers() {
    const timers = new Set<NodeJS.Timeout>();
    let isRunning = true;
    const tracked =
      (start: (task: () => void, delay?: number) => NodeJS.Timeout) =>
      (task: (...values: unknown[]) => void, delay?: number, ...values: unknown[]) => {
        const timer = start(() => isRunning && task(...values), delay).unref();
        timers.add(timer);
        return timer;
      };
    const setTimeout = tracked(node.setTimeout);
    const requestAnimationFrame = (draw: (now: number) => void) => setTimeout(() => draw(performance.now()), 16);
    Object.assign(globalThis, { setTimeout, setInterval: tracked(node.setInterval), requestAnimationFrame });
    this.events.once('quit', () => {
      isRunning = false;
      for (const timer of timers) node.clearTimeout(timer);
    });
  }
}
