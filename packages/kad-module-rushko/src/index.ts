import { generateTestId, type IModuleContract, lazyScreen, unbuilt } from 'kad-engine';
import { ActiveProductProvider, useActiveProduct } from './catalogue/activeProduct';
import { MODULE_ID, Screens } from './constants';
import { deepLinksConfig } from './navigation/deepLinks';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';
import { handleSwitchToForeground } from './start-up/handleSwitchToForeground';
import { storeConfiguration } from './store/configuration';
import { tabs } from './tabs';
import { viewOf } from './views';

const WhatsappDeliveryUpdates = lazyScreen(
  async () => (await import('./customer/WhatsappDeliveryUpdates')).WhatsappDeliveryUpdates,
);

/** Shopping and delivery. */
export class RushkoModule implements IModuleContract {
  prefix = () => MODULE_ID;
  screens = screens;
  tabs = tabs;
  profileNavLinks = profileNavLinks;
  globalStoreConfiguration = () => storeConfiguration;
  deepLinks = () => deepLinksConfig;
  onAppSwitchToForeground = handleSwitchToForeground;

  /** Links, pop-ups and push messages wait until the start-up has opened the customer's first page. */
  status = () => ({ id: MODULE_ID, status: 'loading' as const });

  components = () => {
    unbuilt('registry: -Card, -AppScreenView, -SearchInput and -CuravoHeader');
    return [
      { id: MODULE_ID, generator: () => viewOf(Screens.Home) },
      {
        id: `${MODULE_ID}-ScreenContainer`,
        generator: () => lazyScreen(async () => (await import('./ui/ScreenContainer')).ScreenContainer),
      },
      { id: `${MODULE_ID}-ActiveProductProvider`, generator: () => ActiveProductProvider },
    ];
  };

  widgets = () => [
    {
      title: 'WhatsApp Delivery Updates',
      description: 'Get live updates on late orders.',
      component: WhatsappDeliveryUpdates,
      screenID: 'module-profile.Preferences',
      testID: generateTestId('modulePreference'),
    },
  ];

  /** Each gives the function itself, for its caller to call. */
  methods = () => {
    unbuilt('registry: -mapProductResponseItemToProduct, -handleProductResponseMapping, -usePagesScreen and -useCart');
    return [{ id: `${MODULE_ID}-useActiveProduct`, generator: () => () => useActiveProduct }];
  };

  customPopups = () => {
    unbuilt('InAppPopupModal for "pages-in-app-popups"');
    return [];
  };
}
