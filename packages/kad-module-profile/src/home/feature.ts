import { BottomTabId, type Feature } from 'kad-engine';
import { ProfileTabIcon } from './ProfileTabIcon';
import { screens } from './screens';

export const homeFeature: Feature = {
  screens,
  tabs: [{ id: BottomTabId.Profile, title: 'My Profile', icon: ProfileTabIcon, position: 4 }],
};
