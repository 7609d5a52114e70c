import { record } from '../recorder';
import type {
  Breadcrumb,
  CrashEvent,
  CrashReportingHooks,
  CrashReportingSettings,
  LogLevel,
  LogRecord,
  LogTemplate,
} from './types';

/** No service is connected yet: what it would receive goes to the recorder. */
const send = (name: string, data: unknown) => record('crash-reporting', name, data);

let hooks: CrashReportingHooks | undefined;
let enabled = false;
let user: CrashEvent['user'];
let snapshot: (() => unknown) | undefined;
let navigation: NavigationContainer | undefined;

interface NavigationContainer {
  isReady(): boolean;
  getCurrentRoute(): { name: string } | undefined;
}

/** Nothing leaves before the first start, since the hooks that mask personal data come with it. */
export function startCrashReporting(settings: CrashReportingSettings, maskingHooks: CrashReportingHooks) {
  hooks = maskingHooks;
  enabled = settings.enabled;
  send('start', settings);
}

export function setCrashReportingUser(id: string | undefined) {
  user = id ? { id } : undefined;
}

/** The function is called for every event, and its result is attached to the event. */
export function setStateSnapshot(take: () => unknown) {
  snapshot = take;
}

/** From now on every event names the screen that was open. */
export function registerNavigationContainer(container: NavigationContainer) {
  navigation = container;
}

export function captureException(exception: unknown) {
  if (!enabled || !hooks) return;
  // Asked for its route while it is unmounted, the navigator logs an error of its own.
  const screen = navigation?.isReady() ? navigation.getCurrentRoute()?.name : undefined;
  const event: CrashEvent = { exception, user, screen, state: snapshot?.() };
  send('event', hooks.beforeEvent(event));
}

export function addBreadcrumb(message: string, category?: string, data?: Record<string, unknown>) {
  const breadcrumb: Breadcrumb = { message, category, data };
  if (enabled && hooks) send('breadcrumb', hooks.beforeBreadcrumb(breadcrumb));
}

/** Measures how long the task takes; its result is handed on unchanged, a pending one included. */
export function withSpan<Result>(name: string, task: () => Result): Result {
  const start = performance.now();
  const end = () => enabled && send('span', { name, milliseconds: performance.now() - start });
  let result: Result | undefined;
  try {
    result = task();
    return result;
  } finally {
    if (result instanceof Promise) result.then(end, end);
    else end();
  }
}

const logAt = (level: LogLevel) => (message: string | LogTemplate, attributes?: Record<string, unknown>) => {
  const log: LogRecord = { level, message, attributes };
  if (enabled && hooks) send('log', hooks.beforeLog(log));
};

export const crashLog = {
  trace: logAt('trace'),
  debug: logAt('debug'),
  info: logAt('info'),
  warn: logAt('warn'),
  error: logAt('error'),
  fatal: logAt('fatal'),
};

export const formatLog = (pieces: TemplateStringsArray, ...values: unknown[]): LogTemplate => ({
  template: pieces.join('%s'),
  values,
});

/** The text of anything that was thrown. */
export function getErrorMessage(thrown: unknown, fallback = 'Unknown error'): string {
  if (typeof thrown === 'string' && thrown) return thrown;
  const message = (thrown as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' && message ? message : fallback;
}
