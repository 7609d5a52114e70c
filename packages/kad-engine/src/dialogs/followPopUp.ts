import { openLinkIfAllowed } from '../links/externalLinks';
import { openFromOutside } from '../navigation/openFromOutside';
import type { UniversalPopUp } from '../store/universalPopUps';

/** Opens the place to which a pop-up's main button leads. */
export function followPopUp({ deepLinkType, merchandisingId, superAppScreen, deepLinkUrl, ...popup }: UniversalPopUp) {
  if (deepLinkType === 'merchandising-screen') {
    openFromOutside('kad-module-rushko-PagesScreen', { screenId: merchandisingId });
  } else if (deepLinkType === 'non-merchandising-screen' && superAppScreen) {
    openFromOutside(`kad-module-rushko-${superAppScreen}`);
  } else if (deepLinkType === 'inApp-screen') {
    openFromOutside(`${popup.moduleId}-${popup.screenId}`, popup.params);
  } else if (deepLinkType === 'destination-outside') {
    openLinkIfAllowed(deepLinkUrl);
  }
}
