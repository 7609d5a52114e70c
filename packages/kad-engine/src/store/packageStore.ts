import { useStore, useStoreState } from 'easy-peasy';
import type { PackageSlices } from '../slices';
import type { Slice } from './defineSlice';
import { getStore } from './holder';

/** `cartStoreState` is read as `cart`. */
type ShortName<Name> = Name extends `${infer Short}StoreState`
  ? Short
  : Name extends `${infer Short}State`
    ? Short
    : Name;
const shortName = (name: string) => name.replace(/(Store)?State$/, '');

type ByShortName<Slices, Kind extends 'state' | 'actions'> = {
  [Name in keyof Slices as ShortName<Name>]: Slices[Name] extends Slice
    ? NonNullable<Slices[Name]['types']>[Kind]
    : never;
};

export type PackageState<Id extends keyof PackageSlices> = ByShortName<PackageSlices[Id], 'state'>;
export type PackageActions<Id extends keyof PackageSlices> = ByShortName<PackageSlices[Id], 'actions'>;

/** Short, typed access to a package's slices: `cart.sixtyMinCart` for `[id].data.cartStoreState.data.sixtyMinCart`. */
export function packageStore<Id extends keyof PackageSlices>(id: Id) {
  const stateIn = (root: object) => stateOfSlices(slicesIn(root, id)) as PackageState<Id>;
  const actionsIn = (root: object) => actionsOfSlices(slicesIn(root, id)) as PackageActions<Id>;

  return {
    /** For code outside components: the state at the time of the call. */
    getState: () => stateIn(createdStore().getState()),
    getActions: () => actionsIn(createdStore().getActions()),

    /** Renders again when the selected value changes. A selector that builds its value needs `isEqual`. */
    useState<Selected>(select: (state: PackageState<Id>) => Selected, isEqual?: (a: Selected, b: Selected) => boolean) {
      return useStoreState((root: object) => select(stateIn(root)), isEqual);
    },
    useActions() {
      return actionsIn(useStore().getActions());
    },
  };
}

function createdStore() {
  const store = getStore();
  if (!store) throw new Error('The store is used before the root has created it.');
  return store;
}

type Slices = Record<string, Slice>;

function slicesIn(root: object, id: string): Slices {
  const entry = (root as Record<string, { data: Slices } | undefined>)[id];
  if (!entry) throw new Error(`The store has no slices of "${id}".`);
  return entry.data;
}

const stateOfSlice = oncePerObject(({ data, derive }: Slice) => Object.assign(derive(data), data));
const stateOfSlices = oncePerObject((slices: Slices) => byShortName(slices, stateOfSlice));
const actionsOfSlices = oncePerObject((slices: Slices) => byShortName(slices, (actions) => actions));

function byShortName(slices: Slices, read: (slice: Slice) => object): unknown {
  return Object.fromEntries(Object.entries(slices).map(([name, slice]) => [shortName(name), read(slice)]));
}

/** State is immutable, so a result holds for as long as its object lives: selectors see the same identity. */
function oncePerObject<Source extends object, Result>(build: (source: Source) => Result) {
  const results = new WeakMap<Source, Result>();
  return (source: Source) => {
    const result = results.get(source) ?? build(source);
    results.set(source, result);
    return result;
  };
}
