import { startCrashReporting } from 'kad-platform/crash-reporting';
import type { CrashReportingSettings } from 'kad-platform/crash-reporting/types';
import { REDACTED, scrubSentryBreadcrumb, scrubSentryEvent, scrubSentryLog } from './scrub';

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
    beforeEvent: (event) => maskAddresses(scrubSentryEvent(event)),
    beforeBreadcrumb: (breadcrumb) => maskAddresses(scrubSentryBreadcrumb(breadcrumb)),
    beforeLog: (log) => maskAddresses(scrubSentryLog(log)),
  });
}

/** Values that stand in the addresses of some services and that the scrubber leaves alone. */
const PERSONAL_QUERY = /([?&](?:refreshToken|mobileNumber|uid|key)=)[^&#\s"\\]*/gi;

function maskAddresses(scrubbed: unknown): unknown {
  return JSON.parse(JSON.stringify(scrubbed).replace(PERSONAL_QUERY, `$1${REDACTED}`));
}
