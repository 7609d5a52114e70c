import { useSyncExternalStore } from 'react';

/** State that its owner reads and writes at once, without waiting for a render. */
export class Observable<State extends object> {
  private readonly listeners = new Set<() => void>();

  constructor(private current: State) {}

  get state(): Readonly<State> {
    return this.current;
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  protected update(changes: Partial<State>) {
    this.current = { ...this.current, ...changes };
    for (const listener of this.listeners) listener();
  }
}

/** Renders again when the selected value changes; select a stored value, never a new object. */
export function useObserved<State extends object, Selected>(
  source: Observable<State>,
  select: (state: State) => Selected,
) {
  return useSyncExternalStore(source.subscribe, () => select(source.state));
}
