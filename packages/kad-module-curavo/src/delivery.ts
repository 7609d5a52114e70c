import { packageStore } from 'kad-engine/slices';
import { RUSHKO_MODULE_ID } from './constants';

/** The delivery package's slices: the basket, the stores and the banner. */
export const {
  useState: useDelivery,
  getState: deliveryState,
  getActions: deliveryActions,
} = packageStore(RUSHKO_MODULE_ID);
