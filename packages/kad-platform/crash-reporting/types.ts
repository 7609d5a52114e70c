export interface CrashReportingSettings {
  enabled: boolean;
  /** Sample rates, from 0 to 1. */
  sampleRate: number;
  tracesSampleRate: number;
  profilesSampleRate: number;
  ignoreErrors: string[];
  ignoreTransactions: string[];
}

export interface CrashEvent {
  exception: unknown;
  user?: { id: string };
  /** The route that was open. */
  screen?: string;
  /** What the snapshot function gave at that moment. */
  state?: unknown;
}

export interface Breadcrumb {
  message: string;
  category?: string;
  data?: Record<string, unknown>;
}

export type LogLevel = 'trace' | 'debug' | 'info' | 'warn' | 'error' | 'fatal';

/** Text and values kept apart, so that records of one kind can be counted together. */
export interface LogTemplate {
  template: string;
  values: unknown[];
}

export interface LogRecord {
  level: LogLevel;
  message: string | LogTemplate;
  attributes?: Record<string, unknown>;
}

/** Each sees every record before it leaves the phone and gives what is sent in its place. */
export interface CrashReportingHooks {
  beforeEvent(event: CrashEvent): unknown;
  beforeBreadcrumb(breadcrumb: Breadcrumb): unknown;
  beforeLog(log: LogRecord): unknown;
}
