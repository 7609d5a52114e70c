import { logger } from './diagnostics/logger';

/**
 * Marks what a later piece brings, in that piece's own file and under its final name. Never throws and shows nothing:
 * the caller goes on with the failure value of its call.
 */
export function unbuilt(what: string) {
  logger.debug(`Not built yet: ${what}`);
  return { ok: false, result: null, error: { message: `Not built yet: ${what}` } } as const;
}
