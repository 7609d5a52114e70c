import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import { engineCore } from '../core/EngineCore';
import { navigationRef } from './navigationRef';

export const TAB_STACK = 'Home-Tab-Stack';

/** Goes to a screen, wherever it lives. One that is open already is returned to and gets the new parameters. */
export function safeNavigate(name: string, params?: object) {
  const tab = tabOf(name);
  // The tab's first screen lies under the one that opens, so that there is a way back.
  if (tab) enterTab(tab, { screen: name, params, initial: false, pop: true });
  else goTo(name, params);
}

/** Always opens a new page, also over one of the same kind: a product reached from a product. */
export function safePush(name: string, params?: object) {
  const tab = tabOf(name);
  const stack = tab ? tabStackOf(rootState(), tab) : rootState();
  if (!stack?.routeNames.includes(name)) return safeNavigate(name, params);
  if (tab) enterTab(tab);
  navigationRef.dispatch({ ...StackActions.push(name, params), target: stack.key });
}

const enterTab = (tab: string, target?: object) => goTo(TAB_STACK, { screen: tab, params: target });

/** While nobody is signed in, only the sign-in screens exist. */
function goTo(name: string, params?: object) {
  if (rootState()?.routeNames.includes(name)) {
    navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
  }
}

/** Nothing before the navigator is ready. */
const rootState = (): NavigationState | undefined =>
  navigationRef.isReady() ? navigationRef.getRootState() : undefined;

/** The route of the tab in which a screen lives, or nothing for a screen of the root stack. */
function tabOf(name: string) {
  const tabId = engineCore.getInitialisedScreens().find((screen) => screen.name === name)?.bottomTabId;
  return tabId && engineCore.getTabs().find(({ id }) => id === tabId)?.title;
}

/** Nothing until the tab has been shown once. */
function tabStackOf(root: NavigationState | undefined, tab: string) {
  const tabs = root?.routes.find(({ name }) => name === TAB_STACK)?.state;
  return tabs?.routes.find(({ name }) => name === tab)?.state as NavigationState | undefined;
}
