/*
 * Wraps an observable so that reading and subscribing are public, while changing is left to
 * subclasses.
 */
import { createObservable, type Observable } from 'kad-engine/slices';

/** State that only its owner changes, and components observe. */
export abstract class ObservableState<State extends object> implements Observable<State> {
  private readonly current;
  readonly subscribe;

  constructor(initial: State) {
    this.current = createObservable(initial);
    this.subscribe = this.current.subscribe;
  }

  readonly get = () => this.current.get();

  /**
   * Merges one level deep: a key given as undefined overwrites the old value.
   */
  protected update(changes: Partial<State>) {
    this.current.set({ ...this.current.get(), ...changes });
  }
}
