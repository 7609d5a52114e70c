import { type Feature, lazyView, unbuilt } from 'kad-engine';
import type { ComponentType } from 'react';

declare module 'kad-engine/registry' {
  interface RegistryComponents {
    'module-curavo-ScriptTrackingBars': ComponentType;
  }
}

export const trackingFeature: Feature = {
  components: { 'module-curavo-ScriptTrackingBars': lazyView(() => unbuilt('tracking/ScriptTrackingBars')) },
};
