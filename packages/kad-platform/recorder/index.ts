import { settings } from '../settings';

export interface RecordedCall {
  service: string;
  name: string;
  data?: unknown;
}

const LIMIT = 1000;
const calls: RecordedCall[] = [];

declare global {
  /** Set by a journey before the app starts, to hear what it reports. */
  var onRecordedCall: ((call: RecordedCall) => void) | undefined;
}

/** Stands in for the services that need an account. The customers' build keeps nothing. */
export function record(service: string, name: string, data?: unknown) {
  globalThis.onRecordedCall?.({ service, name, data });
  if (settings.environment === 'prod') return;
  calls.push({ service, name, data });
  if (calls.length > LIMIT) calls.shift();
}

export const recordedCalls = (service: string) => calls.filter((call) => call.service === service);
