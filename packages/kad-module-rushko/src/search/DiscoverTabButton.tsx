/*
 * Draws the Discover tab's button and decides at press time, from the navigation state, between
 * the usual tab press and a jump to the Discover screen.
 */
import { BottomTabId, navigationRef, safeNavigate, TabButton, type TabButtonProps } from 'kad-engine';
import { HOME_TAB_STACK, routeOf, Screens } from '../constants';
import { DiscoverIcon } from '../icons/tabIcons';

/** Pressed on the search that another page has opened here, it shows Discover itself. */
export function DiscoverTabButton({ isFocused, onPress }: TabButtonProps) {
  const press = () => {
    if (isFocused && wasOpenedOnSearch()) safeNavigate(routeOf(Screens.Discover));
    else onPress();
  };
  return <TabButton title={BottomTabId.Discover} Icon={DiscoverIcon} isFocused={isFocused} onPress={press} />;
}

function wasOpenedOnSearch() {
  // A missing link in this chain gives `undefined`, which makes the answer false, so the press
  // falls back to `onPress`.
  const tabs = navigationRef.getRootState()?.routes.find(({ name }) => name === HOME_TAB_STACK)?.state;
  const discover = tabs?.routes.find(({ name }) => name === BottomTabId.Discover);
  return (discover?.params as { screen?: string } | undefined)?.screen === routeOf(Screens.ProductSearchScreen);
}
