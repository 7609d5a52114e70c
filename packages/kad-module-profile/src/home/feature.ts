/*
 * Registers the profile home with the app: its screens, its bottom tab, its component under the
 * module's id, and a link for rating the app.
 */
import { BottomTabId, type Feature, generateTestId, ProfileAccordionId, requestInAppReview } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { ProfileTabIcon } from './ProfileTabIcon';
import { Home, screens } from './screens';

/**
 * Merges the component's type into the registry, so looking it up by this id is typed.
 */
declare module 'kad-engine/registry' {
  interface RegistryComponents {
    [MODULE_ID]: typeof Home;
  }
}

export const homeFeature: Feature = {
  screens,
  tabs: [{ id: BottomTabId.Profile, title: 'My Profile', icon: ProfileTabIcon, position: 4 }],
  components: { [MODULE_ID]: Home },
  profileNavLinks: [
    {
      title: 'Rate Us',
      icon: null,
      destinationScreen: null,
      onPress: requestInAppReview,
      accordionId: ProfileAccordionId.MoreFromBrindle,
      testID: generateTestId('moduleRateUs'),
    },
  ],
};
