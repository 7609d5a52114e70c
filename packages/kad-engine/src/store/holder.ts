import type { Store } from 'easy-peasy';
import type { StoreModel } from './model';

let store: Store<StoreModel> | undefined;

export function setStore(created: Store<StoreModel>) {
  store = created;
}

/** The one store, for code outside views. Nothing before the root has drawn. */
export function getStore(): Store<StoreModel> | undefined {
  return store;
}
