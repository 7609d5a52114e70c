/** Links, push messages, ads and server content can hold anything: a screen's row reads from them what it accepts. */

/** A reader's answer for a value without which the screen must not open. */
const REFUSED = Symbol('refused');

export type ParamReader<Value> = (value: unknown) => Value | typeof REFUSED;

/** A reader for each parameter that may come from outside. Every parameter that the screen needs must have one. */
export type ParamReaders<Params> = { [Name in keyof Params]: ParamReader<Params[Name]> };

/** Push messages carry some ids as numbers. */
export function optionalText(value: unknown): string | undefined {
  return (typeof value === 'string' && value !== '') || typeof value === 'number' ? String(value) : undefined;
}

export const requiredText: ParamReader<string> = (value) => optionalText(value) ?? REFUSED;

/** The parameters that have a reader and a value; nothing when a reader refuses. */
export function readParams(readers: Record<string, ParamReader<unknown> | undefined>, given: unknown) {
  const values = new Map(Object.entries(given ?? {}));
  const entries = Object.entries(readers).map(([name, read]) => [name, read?.(values.get(name))] as const);
  if (entries.some(([, value]) => value === REFUSED)) return undefined;
  return Object.fromEntries(entries.filter(([, value]) => value !== undefined));
}
