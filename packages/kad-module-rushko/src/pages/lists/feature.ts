import { BottomTabId, type Feature } from 'kad-engine';
import { myListStoreState } from '../../customer/lists/slice';
import { MyShopIcon } from '../../icons/tabIcons';
import { MyShopTabButton } from './MyShopTabButton';
import { screens } from './screens';

export const listsFeature: Feature = {
  screens,
  slices: { myListStoreState },
  tabs: [
    { id: BottomTabId.MyShop, title: BottomTabId.MyShop, icon: MyShopIcon, position: 3, component: MyShopTabButton },
  ],
};
