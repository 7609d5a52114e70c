import { BottomTabId, type Feature } from 'kad-engine';
import { multiCartStoreState } from '../../customer/cart/multiCartSlice';
import { cartStoreState } from '../../customer/cart/slice';
import { BasketIcon } from '../../icons/tabIcons';
import { screens } from './screens';
import { BasketTabBarItem } from './tab/BasketTabBarItem';

export const cartFeature: Feature = {
  screens,
  slices: { cartStoreState, multiCartStoreState },
  tabs: [
    { id: BottomTabId.Basket, title: BottomTabId.Basket, icon: BasketIcon, position: 5, component: BasketTabBarItem },
  ],
};
