import { makeApiCall } from 'kad-engine';
import { sendRequest } from 'kad-platform/http';
import { settings } from 'kad-platform/settings';

const url = `${settings.services.content}/api/v1/legal-privacy-policy`;

/** Milliseconds for so many calls through the engine, and for as many through the bare HTTP client. */
export async function timeCalls(count: number) {
  const ways = {
    engine: () => makeApiCall({ url, moduleId: 'measure' }),
    bare: () => sendRequest({ url }),
  };
  const spent = { engine: 0, bare: 0 };
  for (let call = 0; call < count; call++) {
    // Turn by turn, so that a busy machine slows both.
    for (const way of ['engine', 'bare'] as const) {
      const begin = performance.now();
      await ways[way]();
      spent[way] += performance.now() - begin;
    }
  }
  return spent;
}

export type TimeCalls = typeof timeCalls;
