import { useNavigation } from '@react-navigation/native';
import type { MerchandisedComponent } from 'kad-contracts/pages';
import { logger, openFromOutside, openLinkIfAllowed, safePush } from 'kad-engine';
import { ComponentLinkTypes } from '../../shop/catalogue/merchandising';
import { journeyOf } from '../../shop/catalogue/pageSections';

export function useComponentNavigation() {
  const navigation = useNavigation();

  /** What a tile on "View All" opens lies over the page itself, so that "back" leads there. */
  function leaveViewAll() {
    const routes = navigation.getState()?.routes ?? [];
    if (routes.some(({ name }) => name === 'kad-module-rushko-ViewAllComponentsScreen')) navigation.goBack();
  }

  function goToScreen(component: MerchandisedComponent) {
    leaveViewAll();
    followLink(component);
  }

  return { goToScreen, leaveViewAll };
}

function followLink(component: MerchandisedComponent) {
  const { link, displayName } = component;
  const list = {
    addToBasketJourney: `${journeyOf(component)}_view_all`,
    component,
    macroFilterIds: component.macroFilterIds ?? [],
  };

  switch (link?.linkType) {
    case ComponentLinkTypes.DynamicProductQuery:
      return safePush('kad-module-rushko-ProductListScreen', { ...list, productFilterId: link.productFilterId });
    case ComponentLinkTypes.ManualProductSelection:
      return safePush('kad-module-rushko-ProductListScreen', { ...list, productListId: link.productListId });
    case ComponentLinkTypes.DeepLinkManual:
      return void openLinkIfAllowed(link.webUrl);
    case ComponentLinkTypes.DeepLinkSuperApp:
      return openFromOutside(`${link.moduleId}-${link.superAppScreenId}`);
    case ComponentLinkTypes.Screen:
    case ComponentLinkTypes.ScreenWithMacroFilter:
      if (!link.screenId) return;
      return safePush('kad-module-rushko-PagesScreen', {
        screenId: link.screenId,
        screenName: displayName,
        screenImageId: component.imageId,
        screenType: component.componentTypeId,
        displayNameFontColor: component.displayNameFontColor,
        previousPageName: 'Home',
      });
    default:
      logger.debug('error, unhandled link type');
  }
}
