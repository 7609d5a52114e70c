/*
 * Links the preferences screen from the customer's profile, under a feature flag; the destination
 * must match the module's ID and the route name in screens. The icon is imported lazily.
 */
import { type Feature, lazyView, ProfileAccordionId } from 'kad-engine';
import { FeatureFlags } from '../constants';
import { screens } from './screens';

const NimbiIcon = lazyView(async () => (await import('../icons/marks')).NimbiIcon);

export const preferencesFeature: Feature = {
  screens,
  profileNavLinks: [
    {
      title: 'Nimbi',
      icon: <NimbiIcon />,
      destinationScreen: 'module-smart-cart-NimbiPreferences',
      accordionId: ProfileAccordionId.MyShopping,
      featureFlag: FeatureFlags.NIMBI_SMART_SUGGESTIONS,
      featureFlagHide: true,
      position: -1,
    },
  ],
};
