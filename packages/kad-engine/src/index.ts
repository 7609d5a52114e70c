export type * from './calls/types';
export * from './constants';
export type * from './contract';
export { useStoreActions, useStoreDispatch, useStoreState } from './store/hooks';
