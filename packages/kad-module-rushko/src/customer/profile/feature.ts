import { type Feature, generateTestId, lazyView } from 'kad-engine';
import { userStoreState } from './slice';

export const customerFeature: Feature = {
  slices: { userStoreState },
  widgets: [
    {
      title: 'WhatsApp Delivery Updates',
      description: 'Get live updates on late orders.',
      component: lazyView(async () => (await import('./WhatsappDeliveryUpdates')).WhatsappDeliveryUpdates),
      screenID: 'module-profile.Preferences',
      testID: generateTestId('modulePreference'),
    },
  ],
};
