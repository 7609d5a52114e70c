import { createTypedHooks } from 'easy-peasy';
import type { StoreModel } from './model';

export const { useStoreState, useStoreActions, useStoreDispatch } = createTypedHooks<StoreModel>();
