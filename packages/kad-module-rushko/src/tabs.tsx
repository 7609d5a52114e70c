import { BottomTabId, type TabConfiguration } from 'kad-engine';
import { BasketIcon, DiscoverIcon, HomeIcon, MyShopIcon } from './icons/tabIcons';
import { MyShopTabButton } from './lists/MyShopTabButton';
import { DiscoverTabButton } from './search/DiscoverTabButton';

/** A tab's title is also its route name; its screens are those that name it. */
export const tabs = (): TabConfiguration[] => [
  {
    id: BottomTabId.Home,
    title: BottomTabId.Home,
    icon: HomeIcon,
    position: 1,
    options: { headerShown: false },
    screens: [],
  },
  {
    id: BottomTabId.Discover,
    title: BottomTabId.Discover,
    icon: DiscoverIcon,
    position: 2,
    options: { headerShown: false, popToTopOnBlur: true },
    component: DiscoverTabButton,
    screens: [],
  },
  {
    id: BottomTabId.MyShop,
    title: BottomTabId.MyShop,
    icon: MyShopIcon,
    position: 3,
    options: { headerShown: false },
    component: MyShopTabButton,
    screens: [],
  },
  {
    id: BottomTabId.Basket,
    title: BottomTabId.Basket,
    icon: BasketIcon,
    position: 5,
    options: { headerShown: false },
    screens: [],
  },
];
