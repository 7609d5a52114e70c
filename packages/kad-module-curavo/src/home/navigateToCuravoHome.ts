import { BottomTabId, navigationRef, TAB_STACK } from 'kad-engine';
import { MODULE_ID, RUSHKO_MODULE_ID, Screens } from '../constants';

/** Drops every open screen. "Back" from the pharmacy's home then leads to the shop's. */
export function navigateToCuravoHome() {
  if (!navigationRef.isReady()) return;
  const homes = [{ name: `${RUSHKO_MODULE_ID}-Home` }, { name: `${MODULE_ID}-${Screens.Home}` }];
  const homeTab = { name: BottomTabId.Home, state: { index: 1, routes: homes } };
  navigationRef.reset({ index: 0, routes: [{ name: TAB_STACK, state: { routes: [homeTab] } }] });
}
