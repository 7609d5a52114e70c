/** An object from the assistant service. A model wrote it, so a field may have several names and any type. */
export type Payload = Record<string, unknown>;

export const isText = (value: unknown) => typeof value === 'string';

export const isPayload = (value: unknown): value is Payload =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const getObject = (value: unknown) => (isPayload(value) ? value : undefined);

export const valuesAt = (source: unknown, keys: string[]) => keys.map((key) => getObject(source)?.[key]);

/** The first key that holds a text decides, also when that text is empty. */
export const getString = (source: unknown, keys: string[]) => valuesAt(source, keys).find(isText)?.trim();

export const getList = (source: unknown, keys: string[]): unknown[] => valuesAt(source, keys).find(Array.isArray) ?? [];

/** The items of a list, also of one that has arrived as an object keyed by position. */
export function asList(value: unknown): unknown[] | undefined {
  if (Array.isArray(value)) return value;
  const keys = Object.keys(getObject(value) ?? {});
  return keys.length > 0 && keys.every((key) => /^\d+$/.test(key)) ? valuesAt(value, keys) : undefined;
}
