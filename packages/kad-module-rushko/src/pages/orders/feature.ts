import type { Feature } from 'kad-engine';
import { orderCartStoreState } from '../../customer/orders/amendment/slice';
import { ordersStoreState } from '../../customer/orders/slice';
import { useLapsedChange } from './edit/useLapsedChange';
import { screens } from './screens';

export const ordersFeature: Feature = {
  screens,
  slices: { ordersStoreState, orderCartStoreState },
  appEffects: [{ id: 'order-change', hook: useLapsedChange }],
};
