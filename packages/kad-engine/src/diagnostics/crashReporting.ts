import { startCrashReporting } from 'kad-platform/crash-reporting';
import type { CrashReportingSettings } from 'kad-platform/crash-reporting/types';
import { scrubSentryBreadcrumb, scrubSentryEvent, scrubSentryLog } from './scrub';

export const builtInCrashReporting: CrashReportingSettings = {
  enabled: true,
  sampleRate: 0.5,
  tracesSampleRate: 0.01,
  profilesSampleRate: 0.1,
  ignoreErrors: [],
  ignoreTransactions: [],
};

/** Starts crash reporting, or starts it again with other settings. Every record is scrubbed before it leaves. */
export function initialiseSentry(settings: CrashReportingSettings = builtInCrashReporting) {
  startCrashReporting(settings, {
    beforeEvent: scrubSentryEvent,
    beforeBreadcrumb: scrubSentryBreadcrumb,
    beforeLog: scrubSentryLog,
  });
}
