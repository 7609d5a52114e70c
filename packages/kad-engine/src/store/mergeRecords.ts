const UNSAFE_NAMES = new Set(['__proto__', 'constructor', 'prototype']);

/** Merges records key by key; lists and plain values are replaced, and what is undefined blanks nothing. */
export function mergeRecords<Stored extends object>(stored: Stored, changes: object): Stored {
  const merged = { ...stored } as Record<string, unknown>;
  for (const [name, value] of Object.entries(changes)) {
    if (value === undefined || UNSAFE_NAMES.has(name)) continue;
    const before = merged[name];
    merged[name] = isRecord(value) ? mergeRecords(isRecord(before) ? before : {}, value) : value;
  }
  return merged as Stored;
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
