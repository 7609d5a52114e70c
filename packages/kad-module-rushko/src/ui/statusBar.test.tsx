import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { screenHeader } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { type ComponentProps, useState } from 'react';
import { StatusBar } from 'react-native';
import { ScreenContainer } from './ScreenContainer';

const { white, charcoalbase: dark } = theme.colors;

function Page({ container, options }: PageProps) {
  const [Stack] = useState(() => createNativeStackNavigator());
  return (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Page" options={options}>
          {() => container && <ScreenContainer {...container} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
}

interface PageProps {
  container?: ComponentProps<typeof ScreenContainer>;
  options?: NativeStackNavigationOptions;
}

test.each<[string, PageProps, string]>([
  ['a white page', { container: { backgroundColour: white } }, 'dark-content'],
  ['a page without a colour', { container: {} }, 'dark-content'],
  ['a dark page', { container: { backgroundColour: dark } }, 'light-content'],
  ['a white page with dark edges', { container: { backgroundColour: white, bottomColour: dark } }, 'light-content'],
  ['a dark page under a white band', { container: { backgroundColour: dark, topColour: white } }, 'dark-content'],
  ['a dark header', { options: { headerShown: true, header: screenHeader() } }, 'light-content'],
  ['a light header', { options: { headerShown: true, header: screenHeader({ variant: 'light' }) } }, 'dark-content'],
])('the clock can be read on %s', (_place, page, barStyle) => {
  render(<Page {...page} />);
  expect(screen.UNSAFE_getByType(StatusBar).props.barStyle).toBe(barStyle);
});
