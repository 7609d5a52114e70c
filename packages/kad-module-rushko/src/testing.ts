import { createTestStore } from 'kad-engine/testing';
import { MODULE_ID } from './constants';
import { userStoreState } from './customer/profile/slice';
import { catalogueStoreState } from './shop/catalogue/slice';
import type { DeliverySlices } from './store';

/**
 * The app's store with these slices of this package. Those of the customer and the catalogue are always there: every
 * call reads them. A test that names few starts sooner, and runs only when one of them has changed.
 */
export const createDeliveryStore = (slices: Partial<DeliverySlices> = {}) =>
  createTestStore([
    {
      moduleId: MODULE_ID,
      permissions: { modulesWithWriteAccess: [MODULE_ID] },
      data: { userStoreState, catalogueStoreState, ...slices },
    },
  ]);
