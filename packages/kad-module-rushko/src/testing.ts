import { createTestStore } from 'kad-engine/testing';
import { RushkoModule } from './index';

/** The app's store with this package's slices. */
export const createDeliveryStore = () => createTestStore([new RushkoModule().globalStoreConfiguration()]);
