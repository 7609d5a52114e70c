import type { Feature } from 'kad-engine';
import { orderCartStoreState } from './amendment/slice';
import { screens } from './screens';
import { ordersStoreState } from './slice';

export const ordersFeature: Feature = { screens, slices: { ordersStoreState, orderCartStoreState } };
