/*
 * Builds the app's navigation from the configured screens and tabs. `screensToShow` decides from
 * the sign-in state which screens stand before and after the tabs and whether the tabs are there
 * at all, so signing in or out changes the set of routes itself. Each page is drawn inside a
 * ScreenFrame, which catches its errors. Once the container is ready, the splash screen goes and
 * route changes are reported.
 */
import { DefaultTheme, getFocusedRouteNameFromRoute, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerNavigationContainer } from 'kad-platform/crash-reporting';
import { hideSplashScreen } from 'kad-platform/splash-screen';
import { CustomText, theme } from 'kad-ui-library';
import { useEffect } from 'react';
import { TAB_STACK } from '../constants';
import type { ScreenConfiguration, TabConfiguration } from '../contract';
import { lazyScreen } from '../core/lazyScreen';
import { signOut } from '../customer/signOut';
import { useStoreState } from '../store/hooks';
import { reportRouteChange } from './currentRoute';
import { NoModuleFoundScreen } from './NoModuleFoundScreen';
import { navigationRef } from './navigationRef';
import { ScreenFrame } from './ScreenFrame';
import { screensToShow } from './screensToShow';
import { useNavigatorReports } from './useNavigatorReports';

/**
 * The root and the stacks inside the tabs are made from this one set of components, yet each
 * `Stack.Navigator` keeps a history of its own.
 */
const Stack = createNativeStackNavigator();

const TabNavigator = lazyScreen(async () => (await import('./TabNavigator')).TabNavigator);

const NEXT_SCREEN_MS = 300;

interface RootNavigatorProps {
  screens: ScreenConfiguration[];
  tabs: TabConfiguration[];
}

export function RootNavigator({ screens, tabs }: RootNavigatorProps) {
  const isSignedIn = useStoreState((state) => state.auth.isAuthenticated);
  const { before, hasTabs, after } = screensToShow(screens, tabs.length, isSignedIn);
  // With no screens and no tabs a placeholder is registered, since a navigator without any screen
  // throws.
  const isEmpty = !before.length && !hasTabs && !after.length;

  useNavigatorReports();

  // Preload the screens that are likely to open next.
  useEffect(() => {
    if (hasTabs) TabNavigator.preload(NEXT_SCREEN_MS);
    // The plan is worked out a second time as if the customer were signed in, so the first page
    // after sign-in can load while the sign-in screens are still open.
    const [firstAfterSignIn] = screensToShow(screens, tabs.length, true).before;
    // With tabs, only the first screen of the first tab is fetched ahead. Either list may hold
    // undefined, when there is no such screen, and the optional calls below skip it.
    const next = hasTabs ? [tabs[0]?.screens[0]] : [...before, firstAfterSignIn];
    for (const screen of next) screen?.component.preload?.(NEXT_SCREEN_MS);
  }, [hasTabs, screens, tabs, before]);

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={navigationTheme}
      documentTitle={{ formatter: () => 'Brindle' }}
      onReady={handleReady}
      onStateChange={reportRouteChange}
      fallback={<CustomText value="Loading..." />}
    >
      <Stack.Navigator>
        {before.map(stackScreen)}
        {hasTabs && (
          <Stack.Screen
            name={TAB_STACK}
            // The title names the way back from a page over the tabs.
            options={({ route }) => ({ headerShown: false, title: getFocusedRouteNameFromRoute(route) ?? 'Home' })}
          >
            {() => (
              <ScreenFrame>
                <TabNavigator tabs={tabs} stacksForTabs={stackOf} />
              </ScreenFrame>
            )}
          </Stack.Screen>
        )}
        {after.map(stackScreen)}
        {isEmpty && <Stack.Screen name="Home" component={NoModuleFoundScreen} options={{ headerShown: false }} />}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/**
 * The splash screen covers the app until the container is ready. The first route is reported by
 * hand, because `onStateChange` fires on changes only and not for the initial state.
 */
function handleReady() {
  hideSplashScreen();
  reportRouteChange();
  registerNavigationContainer(navigationRef);
}

/**
 * Passed to the tab navigator, so screens inside a tab get the same frame and props as those of
 * the root.
 */
const stackOf = (screens: ScreenConfiguration[]) => <Stack.Navigator>{screens.map(stackScreen)}</Stack.Navigator>;

/**
 * A render callback is used instead of the `component` prop, so that `widget` and `onLogout` can
 * be added to the navigation props. The frame goes around each screen separately, so a failing
 * page does not take the navigator down with it.
 */
const stackScreen = ({ id, name, options, component: Screen, widget }: ScreenConfiguration) => (
  <Stack.Screen key={id} name={name} options={options}>
    {(screenProps) => (
      <ScreenFrame>
        <Screen {...screenProps} widget={widget} onLogout={signOut} />
      </ScreenFrame>
    )}
  </Stack.Screen>
);

/**
 * The defaults are spread first, so that colours and other theme values not named here keep the
 * library's setting.
 */
const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: theme.colors.brindleTeal, background: theme.colors.white },
};
