import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { type NavigationState, StackActions } from '@react-navigation/native';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { BottomTabId } from '../constants';
import type { TabConfiguration } from '../contract';
import { useStoreActions } from '../store/hooks';
import { TabButton } from './TabButton';

export function TabBar({
  state,
  descriptors,
  navigation,
  insets,
  tabs,
}: BottomTabBarProps & { tabs: TabConfiguration[] }) {
  const setTabBarHeight = useStoreActions((actions) => actions.ui.setTabBarHeight);
  const focusedRoute = state.routes[state.index];
  const focusedStyle = focusedRoute && StyleSheet.flatten(descriptors[focusedRoute.key]?.options.tabBarStyle);
  if (focusedStyle && 'display' in focusedStyle && focusedStyle.display === 'none') return null;

  const press = ({ id, title }: TabConfiguration, isFocused: boolean) => {
    const stack = state.routes.find(({ name }) => name === title)?.state as NavigationState | undefined;
    const home = id === BottomTabId.Home && stack?.routes[0];
    if (home) navigation.navigate(title, { screen: home.name, pop: true });
    else if (!isFocused) navigation.navigate(title);
    else if (stack && stack.routes.length > 1) navigation.dispatch({ ...StackActions.popToTop(), target: stack.key });
  };

  return (
    <View
      role="tablist"
      testID="tab-bar-container"
      onLayout={({ nativeEvent }) => setTabBarHeight(nativeEvent.layout.height)}
      style={[styles.bar, { paddingBottom: insets.bottom }]}
    >
      {tabs.map((tab, index) => {
        const isFocused = index === state.index;
        const item = { isFocused, onPress: () => press(tab, isFocused) };
        return (
          <View key={tab.id} style={styles.item}>
            {tab.component ? (
              <tab.component {...item} />
            ) : (
              <TabButton
                {...item}
                title={tab.title}
                Icon={tab.icon}
                accessibilityLabel={tab.options?.tabBarAccessibilityLabel}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: theme.colors.white,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.colors.skyBase,
  },
  item: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
