// An entry of its own: slices and their tests need nothing of React Native.
export { defineSlice, keepData, type Slice } from './store/defineSlice';
export { createObservable, type Observable, useObserved } from './store/observable';
export { type PackageActions, type PackageState, packageStore } from './store/packageStore';

/** The slices of each package, under its id. A package adds its row in its `store.ts`. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the packages
export interface PackageSlices {}
