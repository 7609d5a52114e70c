import { INACTIVE_APP_THRESHOLD_HOURS } from '../../constants';

const HOUR_MS = 3_600_000;

export interface SessionTask {
  actioned: boolean;
  lastActionedAt: number | null;
}

const hasExceededThresholdTime = (timestamp: number | null | undefined, hours: number) =>
  !!timestamp && Date.now() - timestamp > hours * HOUR_MS;

/** The invitation comes once, and again only after the app has since been left for long. */
export function isPromptDue({ actioned, lastActionedAt }: SessionTask, wentInactiveAt: number | null) {
  if (!actioned) return true;
  const wasLeftSince = (wentInactiveAt ?? 0) > (lastActionedAt ?? 0);
  return wasLeftSince && hasExceededThresholdTime(wentInactiveAt, INACTIVE_APP_THRESHOLD_HOURS);
}
