import type { NavigationState } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useSyncExternalStore } from 'react';
import { TAB_STACK } from '../constants';
import { engineCore } from '../core/EngineCore';
import { navigationRef } from './navigationRef';

type ShownRoute = NavigationState['routes'][number];

const listeners = new Set<() => void>();

/** For the navigator. Listeners on `navigationRef` would be lost when it is mounted anew after a lost network. */
export function reportRouteChange() {
  for (const listener of listeners) listener();
}

export function subscribeToRoute(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const rootRoutes = () => (navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : []);

/** The focused screen. None without a navigator, nor while the tabs still load: a page opened then would be lost. */
export const getCurrentScreen = () =>
  navigationRef.isReady() ? engineCore.getScreen(navigationRef.getCurrentRoute()?.name) : undefined;

export const getCurrentRouteName = () => getCurrentScreen()?.name;

/** A screen inside one of the tabs has the focus: no page of the root stack lies over them. */
export const areTabsInFront = () => rootRoutes().at(-1)?.name === TAB_STACK && getCurrentScreen() !== undefined;

/** Also true while other screens lie over it: iOS presents those modally too. */
export const hasModalScreen = () => rootRoutes().some(isModal);

/** An iPhone shows it as a card below the status bar: a modal page, or one that was opened over a modal page. */
export function isCardInFront(): boolean {
  const front = rootRoutes().at(-1);
  return !!front && hasModalScreen() && (optionsOf(front).presentation ?? 'modal') === 'modal';
}

/** Also true while other pages lie over it: they belong to its flow, or lead back to it. */
export const hasOpenForm = () => rootRoutes().some(({ name }) => engineCore.getScreen(name)?.isForm);

/** It was presented modally, or came up from below. */
export function isSheetInFront(): boolean {
  const front = rootRoutes().at(-1);
  return !!front && (isModal(front) || optionsOf(front).animation === 'slide_from_bottom');
}

const isModal = (route: ShownRoute) => (optionsOf(route).presentation ?? 'card') !== 'card';

export function optionsOf(route: ShownRoute): NativeStackNavigationOptions {
  const options = engineCore.getScreen(route.name)?.options;
  return (typeof options === 'function' ? options({ route }) : options) ?? {};
}

export const useCurrentRouteName = () => useSyncExternalStore(subscribeToRoute, getCurrentRouteName);
