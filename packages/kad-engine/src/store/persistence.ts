import { captureException } from 'kad-platform/crash-reporting';
import type { ValueStorage } from './storages';

type Values = Record<string, unknown>;

/** A part of the state that outlives a launch. */
export interface PersistedPart {
  path: string[];
  /** Only these; else the whole record. */
  fields?: string[];
  storage: Pick<ValueStorage, 'get' | 'set'>;
}

export interface RestoredPart {
  path: string[];
  values: Values;
}

export const keyOf = ({ path }: Pick<PersistedPart, 'path'>) => `store.${path.join('.')}`;

/** What was stored. A part that can't be read counts as never stored: one bad value must not keep the app shut. */
export async function readParts(parts: PersistedPart[]): Promise<RestoredPart[]> {
  const read = await Promise.all(
    parts.map(async (part) => {
      const values = await part.storage.get(keyOf(part)).catch(captureException);
      return isRecord(values) ? [{ path: part.path, values }] : [];
    }),
  );
  return read.flat();
}

/** Puts stored values into the state, but for those whose kind has changed with a newer version. */
export function restoreParts(state: object, parts: RestoredPart[]) {
  for (const { path, values } of parts) restoreInto(recordAt(state, path), values);
}

/** Records are merged: what a newer version has added to one keeps its initial value. */
function restoreInto(target: Values, values: Values) {
  for (const [name, value] of Object.entries(values)) {
    const initial = target[name];
    if (isRecord(initial) && isRecord(value)) restoreInto(initial, value);
    else if (isSameKind(initial, value)) target[name] = value;
  }
}

interface Source {
  getState(): object;
  subscribe(listener: () => void): unknown;
}

/** Writes each part after it has changed. Changes that come together are written together. */
export function keepParts(store: Source, parts: PersistedPart[]) {
  const valuesOf = ({ path, fields }: PersistedPart) => {
    const record = recordAt(store.getState(), path);
    return fields ? Object.fromEntries(fields.map((name) => [name, record[name]])) : record;
  };
  const written = new Map(parts.map((part) => [part, valuesOf(part)]));
  const hasChanged = (part: PersistedPart) => !hasSameValues(written.get(part), valuesOf(part));

  const write = async (part: PersistedPart) => {
    const values = valuesOf(part);
    written.set(part, values);
    await part.storage.set(keyOf(part), values).catch(captureException);
  };

  let isWriting = false;
  const writeChanged = async () => {
    for (let changed = parts.filter(hasChanged); changed.length; changed = parts.filter(hasChanged)) {
      await Promise.all(changed.map(write));
    }
    isWriting = false;
  };

  store.subscribe(() => {
    if (isWriting) return;
    isWriting = true;
    setTimeout(writeChanged, 0);
  });
}

function recordAt(state: object, path: string[]): Values {
  return path.reduce<Values>((record, name) => record[name] as Values, state as Values);
}

function isRecord(value: unknown): value is Values {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function isSameKind(initial: unknown, stored: unknown) {
  if (initial == null || stored == null) return true;
  return typeof initial === typeof stored && Array.isArray(initial) === Array.isArray(stored);
}

function hasSameValues(before: Values = {}, after: Values) {
  const names = Object.keys(after);
  return names.length === Object.keys(before).length && names.every((name) => before[name] === after[name]);
}
