/*
 * Hands the engine the cart's screens, its two store slices and the Basket tab, which brings its
 * own tab bar item.
 */
import { BottomTabId, type Feature } from 'kad-engine';
import { BasketIcon } from '../icons/tabIcons';
import { multiCartStoreState } from './multiCartSlice';
import { screens } from './screens';
import { cartStoreState } from './slice';
import { BasketTabBarItem } from './tab/BasketTabBarItem';

export const cartFeature: Feature = {
  screens,
  slices: { cartStoreState, multiCartStoreState },
  tabs: [
    { id: BottomTabId.Basket, title: BottomTabId.Basket, icon: BasketIcon, position: 5, component: BasketTabBarItem },
  ],
};
