import { BottomTabId, navigationRef, TAB_STACK } from 'kad-engine';

/** Drops every open screen. "Back" from the pharmacy's home then leads to the shop's. */
export function navigateToCuravoHome() {
  if (!navigationRef.isReady()) return;
  const homes = [{ name: 'kad-module-rushko-Home' }, { name: 'module-curavo-Home' }];
  const homeTab = { name: BottomTabId.Home, state: { index: 1, routes: homes } };
  navigationRef.reset({ index: 0, routes: [{ name: TAB_STACK, state: { routes: [homeTab] } }] });
}
