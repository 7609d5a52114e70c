import { action, actionOn, type TargetResolver } from 'easy-peasy';
import isEqual from 'fast-deep-equal/es6';
import type { StoreModel } from './model';

/** Changes the slice's data in place, or returns the data that replaces it. */
// biome-ignore lint/suspicious/noConfusingVoidType: a function without `return` must fit too
type Reducer<Data> = (data: Data, payload: never) => Data | void;

type Setters<Data> = Record<string, keyof Data>;
type Reducers<Data> = Record<string, Reducer<Data>>;
type Derivations<Data> = Record<string, (data: Data) => unknown>;
type None = Record<never, never>;

interface SliceDefinition<Data, Fields, Reduce, Derive> {
  data: Data;
  /** The data outlives a launch. */
  isPersisted?: boolean;
  /** Personal data: where it is persisted, it lies in secure storage. */
  isPII?: boolean;
  /** What a sign-out leaves of the data. Unless a slice says otherwise, it begins anew. */
  atSignOut?: (data: Data) => Data;
  /** Actions that only put their payload into a field: `{ updateUser: 'user' }`. */
  setters?: Fields & Setters<NoInfer<Data>>;
  actions?: Reduce & Reducers<NoInfer<Data>>;
  /** Read like fields. A result keeps its identity for as long as its content is the same. */
  computed?: Derive & Derivations<NoInfer<Data>>;
}

/** A package's part of the store, as `defineSlice` makes it. */
export interface Slice<State = unknown, Actions = unknown> {
  data: unknown;
  isPersisted: boolean;
  isPII: boolean;
  /** The values that `computed` names. */
  derive(data: unknown): Record<string, unknown>;
  /** Never set: it carries the types to `packageStore`. */
  types?: { state: State; actions: Actions };
}

type StateOf<Data, Derive> = Data & {
  [Name in keyof Derive]: Derive[Name] extends (data: never) => infer Value ? Value : never;
};

type ActionsOf<Data, Fields, Reduce> = {
  [Name in keyof Fields]: (value: Data[Fields[Name] & keyof Data]) => void;
} & {
  [Name in keyof Reduce]: Reduce[Name] extends (data: never, ...payload: infer Payload) => unknown
    ? (...payload: Payload) => void
    : never;
};

/** For `atSignOut`. */
export const keepData = <Data>(data: Data) => data;

export function defineSlice<Data extends object, const Fields = None, Reduce = None, Derive = None>({
  data,
  isPersisted = false,
  isPII = false,
  atSignOut = () => data,
  ...members
}: SliceDefinition<Data, Fields, Reduce, Derive>): Slice<StateOf<Data, Derive>, ActionsOf<Data, Fields, Reduce>> {
  // The store library's own types cannot follow a generic model.
  const dataOf = (slice: unknown) => (slice as { data: Data }).data;
  const replaceData = (slice: object, next: unknown) => {
    if (next !== undefined) Object.assign(slice, { data: next });
  };

  const model = {
    ...mapValues<keyof Data>(members.setters, (field) =>
      action<object, Data[keyof Data]>((slice, value) => {
        dataOf(slice)[field] = value;
      }),
    ),
    ...mapValues<Reducer<Data>>(members.actions, (reduce) =>
      action<object, never>((slice, payload) => replaceData(slice, reduce(dataOf(slice), payload))),
    ),
    clearStore: actionOn<object, StoreModel, TargetResolver<object, StoreModel>>(
      (_slice, engine) => engine.clearStore,
      (slice) => replaceData(slice, atSignOut(dataOf(slice))),
    ),
  };
  return { ...model, data, isPersisted, isPII, derive: deriveOnce(members.computed ?? {}) };
}

/** The store library's own `computed` would run, and make a stack trace, for each action that changes its slice. */
function deriveOnce<Data>(derivations: Derivations<Data>) {
  const last: Record<string, unknown> = {};
  return (data: unknown) => {
    for (const [name, derive] of Object.entries(derivations)) {
      const value = derive(data as Data);
      if (!isEqual(value, last[name])) last[name] = value;
    }
    return { ...last };
  };
}

function mapValues<Value>(record: Record<string, Value> | undefined, map: (value: Value) => unknown) {
  return Object.fromEntries(Object.entries(record ?? {}).map(([name, value]) => [name, map(value)]));
}
