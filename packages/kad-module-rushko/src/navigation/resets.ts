import { CommonActions } from '@react-navigation/native';
import { BottomTabId, navigationRef, type Route, type RouteName, TAB_STACK } from 'kad-engine';

interface NavigationState {
  index: number;
  routes: { name: string }[];
}

interface Navigation {
  getState(): NavigationState | undefined;
  dispatch(action: CommonActions.Action): void;
}

export const home: Route = { name: TAB_STACK, params: { screen: BottomTabId.Home } };

export const isCurrentRoute = (name: RouteName, state?: NavigationState) => state?.routes[state.index]?.name === name;

/** Home with the given screens over it, the last one in front; nothing when just these are open already. */
export function buildResetNavigationAction(state: NavigationState, routes: Route[]) {
  const target = [home, ...routes];
  const isThere =
    state.routes.length === target.length && target.every(({ name }, at) => state.routes[at]?.name === name);
  return isThere ? undefined : CommonActions.reset({ index: target.length - 1, routes: target });
}

export function dispatchResetNavigationAction(navigation: Navigation, routes: Route[]) {
  const state = navigation.getState();
  const action = state && buildResetNavigationAction(state, routes);
  if (action) navigation.dispatch(action);
}

/** Nothing uses it yet. */
export function resetNavigationToHome(navigation?: Navigation) {
  if (!navigation || isCurrentRoute('kad-module-rushko-Home', navigation.getState())) return;
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: TAB_STACK }] }));
}

/** A link may have opened the page, with nothing behind it. */
export function goBackOrHome(navigation: { canGoBack(): boolean; goBack(): void }) {
  if (navigation.canGoBack()) navigation.goBack();
  else resetToHome();
}

/** For code without a navigation object of its own. */
export function resetToHome() {
  if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [home] });
}
