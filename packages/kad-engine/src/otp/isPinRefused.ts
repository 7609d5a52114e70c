import type { APIResponse } from '../calls/types';

/** These refuse the app's token or key, or the request itself, before anyone has looked at the PIN. */
const NOT_ABOUT_THE_PIN = [401, 403, 404, 408, 429];

/** Whether the service has checked the PIN and refused it. No other failure costs the customer an attempt. */
export function isPinRefused({ error }: APIResponse): boolean {
  const status = error?.response?.status ?? 0;
  return status >= 400 && status < 500 && !NOT_ABOUT_THE_PIN.includes(status);
}
