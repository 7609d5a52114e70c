import { BottomTabId, type Feature } from 'kad-engine';
import { MyShopIcon } from '../icons/tabIcons';
import { MyShopTabButton } from './MyShopTabButton';
import { screens } from './screens';
import { myListStoreState } from './slice';

export const listsFeature: Feature = {
  screens,
  slices: { myListStoreState },
  tabs: [
    { id: BottomTabId.MyShop, title: BottomTabId.MyShop, icon: MyShopIcon, position: 3, component: MyShopTabButton },
  ],
};
