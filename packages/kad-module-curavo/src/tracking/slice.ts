import type { TrackingScript } from 'kad-contracts/pharmacy';
import { defineSlice } from 'kad-engine/slices';

const INITIAL_SCRIPT_TRACKING_STATE: { scripts: TrackingScript[] } = { scripts: [] };

export const scriptTrackingStoreState = defineSlice({
  data: INITIAL_SCRIPT_TRACKING_STATE,
  setters: { setScripts: 'scripts' },
});

const INITIAL_ORDER_TRACKING_STATE = { lastUpdated: 0 };

/** `lastUpdated` only marks that an order has changed: it rises with every event, whatever the clock does. */
export const orderTrackingStoreState = defineSlice({
  data: INITIAL_ORDER_TRACKING_STATE,
  actions: {
    setLastUpdated(data) {
      data.lastUpdated = Math.max(Date.now(), data.lastUpdated + 1);
    },
  },
});

declare module '../store' {
  interface PharmacySlices {
    scriptTrackingStoreState: typeof scriptTrackingStoreState;
    orderTrackingStoreState: typeof orderTrackingStoreState;
  }
}
