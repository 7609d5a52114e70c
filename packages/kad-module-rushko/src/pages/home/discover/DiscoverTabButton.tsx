import { BottomTabId, navigationRef, safeNavigate, TAB_STACK, TabButton, type TabButtonProps } from 'kad-engine';
import { DiscoverIcon } from '../../../icons/tabIcons';

/** Pressed on the search that another page has opened here, it shows Discover itself. */
export function DiscoverTabButton({ isFocused, onPress }: TabButtonProps) {
  const press = () => {
    if (isFocused && wasOpenedOnSearch()) safeNavigate('kad-module-rushko-Discover');
    else onPress();
  };
  return <TabButton title={BottomTabId.Discover} Icon={DiscoverIcon} isFocused={isFocused} onPress={press} />;
}

function wasOpenedOnSearch() {
  const tabs = navigationRef.getRootState()?.routes.find(({ name }) => name === TAB_STACK)?.state;
  const discover = tabs?.routes.find(({ name }) => name === BottomTabId.Discover);
  return (discover?.params as { screen?: string } | undefined)?.screen === 'kad-module-rushko-ProductSearchScreen';
}
