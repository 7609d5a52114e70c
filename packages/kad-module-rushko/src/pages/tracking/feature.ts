import type { Feature } from 'kad-engine';
import { useOrderEventsWebSocket } from './events/useOrderEventsWebSocket';
import { screens } from './screens';
import { deliveredOrderStoreState } from './slice';

export const trackingFeature: Feature = {
  screens,
  slices: { deliveredOrderStoreState },
  appEffects: [{ id: 'order-events', hook: useOrderEventsWebSocket }],
};
