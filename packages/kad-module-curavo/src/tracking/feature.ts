import { type Feature, lazyView } from 'kad-engine';
import type { ComponentType } from 'react';
import { orderTrackingStoreState, scriptTrackingStoreState } from './slice';
import { REALTIME_ID, useCuravoBackground } from './useCuravoBackground';

declare module 'kad-engine/registry' {
  interface RegistryComponents {
    'module-curavo-ScriptTrackingBars': ComponentType;
  }
}

const ScriptTrackingBars = lazyView<object>(async () => (await import('./ScriptTrackingBars')).ScriptTrackingBars);

export const trackingFeature: Feature = {
  slices: { orderTrackingStoreState, scriptTrackingStoreState },
  appEffects: [{ id: REALTIME_ID, hook: useCuravoBackground }],
  components: { 'module-curavo-ScriptTrackingBars': ScriptTrackingBars },
};
