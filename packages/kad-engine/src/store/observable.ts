import { useSyncExternalStore } from 'react';

export interface Observable<Value> {
  get(): Value;
  subscribe(listener: () => void): () => void;
}

/** A value outside the store that is read and changed at once, without waiting for a render. */
export function createObservable<Value>(value: Value) {
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next: Value) {
      value = next;
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** Renders again when the selected value changes; select a stored value, never a new object. */
export const useObserved = <Value, Selected>(source: Observable<Value>, select: (value: Value) => Selected) =>
  useSyncExternalStore(source.subscribe, () => select(source.get()));
