import { logger } from './diagnostics/logger';

/**
 * Marks what is not built yet, under its final name. Never throws: a call goes on with this failure value, and
 * `lazyScreen` shows a page that says so.
 */
export function unbuilt(what: string) {
  logger.debug(`Not built yet: ${what}`);
  return { ok: false, result: null, error: { message: `Not built yet: ${what}` } } as const;
}

export type Unbuilt = ReturnType<typeof unbuilt>;
