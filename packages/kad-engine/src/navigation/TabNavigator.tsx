import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ScreenConfiguration, TabConfiguration } from '../contract';
import { engineCore } from '../core/EngineCore';
import { TabBar } from './TabBar';

const Tabs = createBottomTabNavigator();

interface TabNavigatorProps {
  tabs: TabConfiguration[];
  stacksForTabs: (screens: ScreenConfiguration[]) => ReactNode;
}

/** The first tab's own calls and pictures go before the code of other screens. */
const PRELOAD_AFTER_MS = 3000;

/** A tab's route is named by its title. */
export function TabNavigator({ tabs, stacksForTabs }: TabNavigatorProps) {
  useEffect(() => {
    const preload = () => {
      const next = engineCore.getInitialisedScreens().filter(({ isPreloaded }) => isPreloaded);
      for (const screen of [...tabs.map(({ screens }) => screens[0]), ...next]) screen?.component.preload?.();
    };
    const timer = setTimeout(preload, PRELOAD_AFTER_MS);
    return () => clearTimeout(timer);
  }, [tabs]);

  return (
    <Tabs.Navigator tabBar={(bar) => <TabBar {...bar} tabs={tabs} />} screenOptions={{ headerShown: false }}>
      {tabs.map(({ id, title, options, screens }) => (
        <Tabs.Screen key={id} name={title} options={options}>
          {() => <TabPage>{stacksForTabs(screens)}</TabPage>}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}

/** Phones take the other tabs off the screen. A browser would go on drawing them behind the one that is shown. */
function TabPage({ children }: { children: ReactNode }) {
  const isHidden = !useIsFocused() && Platform.OS === 'web';
  return <View style={[styles.page, isHidden && styles.hidden]}>{children}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // React Native's types do not list this browser style.
  hidden: { visibility: 'hidden' } as ViewStyle,
});
