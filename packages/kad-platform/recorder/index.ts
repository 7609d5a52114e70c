import { settings } from '../settings';

export interface RecordedCall {
  service: string;
  name: string;
  data?: unknown;
}

const LIMIT = 1000;
const calls: RecordedCall[] = [];

// Lets a journey in the browser read what the app has reported.
if (settings.environment !== 'prod') Object.assign(globalThis, { recordedCalls: calls });

/** Stands in for the services that need an account. The customers' build keeps nothing. */
export function record(service: string, name: string, data?: unknown) {
  if (settings.environment === 'prod') return;
  calls.push({ service, name, data });
  if (calls.length > LIMIT) calls.shift();
}

export const recordedCalls = (service: string) => calls.filter((call) => call.service === service);
