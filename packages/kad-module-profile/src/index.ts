import { BottomTabId, type IModuleContract, type ScreenConfiguration, type TabConfiguration } from 'kad-engine';
import { ProfileHome } from './account/ProfileHome';
import { ProfileTabIcon } from './account/ProfileTabIcon';

const MODULE_ID = 'module-profile';

export class ProfileModule implements IModuleContract {
  prefix = () => MODULE_ID;

  screens = (): ScreenConfiguration[] => [
    {
      id: `${MODULE_ID}.Home`,
      name: `${MODULE_ID}-Home`,
      testID: 'moduleHome',
      component: ProfileHome,
      options: { title: 'My Profile', headerShown: false },
      bottomTabId: BottomTabId.Profile,
    },
  ];

  tabs = (): TabConfiguration[] => [
    {
      id: BottomTabId.Profile,
      title: 'My Profile',
      icon: ProfileTabIcon,
      position: 4,
      options: { headerShown: false },
      screens: [],
    },
  ];

  globalStoreConfiguration = () => ({
    moduleId: MODULE_ID,
    permissions: { modulesWithWriteAccess: [MODULE_ID] },
    data: {},
  });
}
