/*
 * Describes Home to the engine: its screens, the Home and Discover tabs, and Home's component in
 * the registry. The key in the registry's type and the one in components are the same and must
 * change together.
 */
import { BottomTabId, type Feature, type ScreenProps } from 'kad-engine';
import type { ComponentType } from 'react';
import { DiscoverIcon, HomeIcon } from '../icons/tabIcons';
import { DiscoverTabButton } from '../search/DiscoverTabButton';
import { screens } from './screens';

declare module 'kad-engine/registry' {
  interface RegistryComponents {
    'kad-module-rushko': ComponentType<ScreenProps<'kad-module-rushko-Home'>>;
  }
}

/**
 * popToTopOnBlur takes Discover back to its first page when the customer leaves the tab.
 */
export const homeFeature: Feature = {
  screens,
  tabs: [
    { id: BottomTabId.Home, title: BottomTabId.Home, icon: HomeIcon, position: 1 },
    {
      id: BottomTabId.Discover,
      title: BottomTabId.Discover,
      icon: DiscoverIcon,
      position: 2,
      options: { popToTopOnBlur: true },
      component: DiscoverTabButton,
    },
  ],
  components: { 'kad-module-rushko': screens.Home.component },
};
