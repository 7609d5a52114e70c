/*
 * Holds one flag in the store, false at the start and changed through the setter named here.
 */
import { defineSlice } from 'kad-engine/slices';

/** Whether the current search has been reported. */
const ANALYTICS_STORE_INITIAL_STATE = { hasSearchBehaviourEventTriggered: false };

export const analyticsStoreState = defineSlice({
  data: ANALYTICS_STORE_INITIAL_STATE,
  setters: {
    updateHasSearchBehaviourEventTriggeredAction: 'hasSearchBehaviourEventTriggered',
  },
});

/**
 * This adds only the type; analyticsFeature hands over the slice itself.
 */
declare module '../store' {
  interface DeliverySlices {
    analyticsStoreState: typeof analyticsStoreState;
  }
}
