import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';
import type { ScreenConfiguration, TabConfiguration } from '../contract';
import { TabBar } from './TabBar';

const Tabs = createBottomTabNavigator();

interface TabNavigatorProps {
  tabs: TabConfiguration[];
  stacksForTabs: (screens: ScreenConfiguration[]) => ReactNode;
}

/** A tab's route is named by its title. */
export function TabNavigator({ tabs, stacksForTabs }: TabNavigatorProps) {
  return (
    <Tabs.Navigator tabBar={(bar) => <TabBar {...bar} tabs={tabs} />} screenOptions={{ headerShown: false }}>
      {tabs.map(({ id, title, options, screens }) => (
        <Tabs.Screen key={id} name={title} options={options}>
          {() => stacksForTabs(screens)}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}
