import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import { TAB_STACK } from '../constants';
import type { ScreenConfiguration } from '../contract';
import { engineCore } from '../core/EngineCore';
import { navigationRef } from './navigationRef';
import type { ParamList, ParamsArgument, RouteName } from './routes';

/**
 * Goes to a screen, wherever it lives, or to a tab. A screen that is open already is returned to and gets the new
 * parameters; where its row gives it an identity, only a page of the same identity counts as open.
 */
export function safeNavigate<Name extends keyof ParamList>(name: Name, ...[params]: ParamsArgument<Name>) {
  navigateUnchecked(name, params);
}

/** Always opens a new page, also over one of the same screen. */
export function safePush<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  const screen = engineCore.getScreen(name);
  if (screen) push(screen, params);
}

/** `safeNavigate` without its types. Only for what `allowedFromOutside` has let through. */
export function navigateUnchecked(name: string, params?: object) {
  const screen = engineCore.getScreen(name);
  if (screen?.identity) returnToSameIdentityOrPush(screen, params);
  else if (screen) returnToOrOpen(screen, params);
  else if (engineCore.getTabs().some(({ title }) => title === name)) enterTab(name, params);
  else goTo(name, params);
}

function returnToOrOpen(screen: ScreenConfiguration, params?: object) {
  const tab = tabOf(screen);
  // `initial: false` lays the tab's first screen under the one that opens, so that there is a way back.
  if (tab) enterTab(tab, { screen: screen.name, params, initial: false, pop: true });
  else goTo(screen.name, params);
}

/** The navigator's own `getId` is no use here: with it a push would move an open page to the top, not open a new one. */
function returnToSameIdentityOrPush(screen: ScreenConfiguration, params?: object) {
  const stack = stackOf(screen);
  const identity = screen.identity?.(params);
  const pagesAbove = [...(stack?.routes ?? [])]
    .reverse()
    .findIndex((route) => route.name === screen.name && screen.identity?.(route.params) === identity);
  if (pagesAbove < 0) return push(screen, params);
  if (pagesAbove > 0) navigationRef.dispatch({ ...StackActions.pop(pagesAbove), target: stack?.key });
  returnToOrOpen(screen, params);
}

function push(screen: ScreenConfiguration, params?: object) {
  const stack = stackOf(screen);
  if (!stack?.routeNames.includes(screen.name)) return returnToOrOpen(screen, params);
  const tab = tabOf(screen);
  if (tab) enterTab(tab);
  navigationRef.dispatch({ ...StackActions.push(screen.name, params), target: stack.key });
}

const enterTab = (tab: string, target?: object) => goTo(TAB_STACK, { screen: tab, params: target });

/** Does nothing for a route that the root stack lacks: while nobody is signed in, only the sign-in screens exist. */
function goTo(name: string, params?: object) {
  if (rootState()?.routeNames.includes(name)) {
    navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
  }
}

const rootState = (): NavigationState | undefined =>
  navigationRef.isReady() ? navigationRef.getRootState() : undefined;

/** The route name of the tab in which a screen lives; nothing for a screen of the root stack. */
const tabOf = ({ bottomTabId }: ScreenConfiguration) =>
  bottomTabId && engineCore.getTabs().find(({ id }) => id === bottomTabId)?.title;

/** The stack that holds a screen. A tab has none until it has been shown once. */
function stackOf(screen: ScreenConfiguration) {
  const root = rootState();
  const tab = tabOf(screen);
  if (!tab) return root;
  const tabs = root?.routes.find(({ name }) => name === TAB_STACK)?.state;
  return tabs?.routes.find(({ name }) => name === tab)?.state as NavigationState | undefined;
}
