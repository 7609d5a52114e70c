import { BottomTabId, type Feature, lazyView, type ScreenProps } from 'kad-engine';
import type { ComponentType } from 'react';
import { DiscoverIcon, HomeIcon } from '../../icons/tabIcons';
import { PopupIds } from '../../shop/catalogue/merchandising';
import { DiscoverTabButton } from './discover/DiscoverTabButton';
import { screens } from './screens';

const AppScreenView = lazyView(async () => (await import('./pages/AppScreenView')).AppScreenView);
const InAppPopupModal = lazyView(async () => (await import('./pop-ups/InAppPopupModal')).InAppPopupModal);

declare module 'kad-engine/registry' {
  interface RegistryComponents {
    'kad-module-rushko': ComponentType<ScreenProps<'kad-module-rushko-Home'>>;
    'kad-module-rushko-AppScreenView': typeof AppScreenView;
  }
}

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
  components: { 'kad-module-rushko': screens.Home.component, 'kad-module-rushko-AppScreenView': AppScreenView },
  customPopups: [{ popupID: PopupIds.PagesInAppPopupId, component: InAppPopupModal }],
};
