import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StoreProvider } from 'easy-peasy';
import { Text } from 'react-native';
import { BottomTabId } from '../constants';
import type { IModuleContract, ScreenConfiguration, TabConfiguration } from '../contract';
import { engineCore } from '../core/EngineCore';
import { initialiseEngine } from '../core/initialiseEngine';
import { initializeStore } from '../store/initializeStore';
import { navigationRef } from './navigationRef';
import { RootNavigator } from './RootNavigator';
import { safeNavigate, safePush } from './safeNavigate';

const page = (name: string, more: Partial<ScreenConfiguration> = {}): ScreenConfiguration => ({
  id: `shop.${name}`,
  name: `shop-${name}`,
  testID: name,
  component: ({ route, onLogout }) => <Text onPress={onLogout}>{`${name} ${route.params?.id ?? ''}`.trim()}</Text>,
  options: { headerShown: false },
  ...more,
});
const tab = (id: BottomTabId, position: number): TabConfiguration => ({
  id,
  title: id === BottomTabId.Profile ? 'My Profile' : id,
  icon: () => null,
  position,
  screens: [],
});

class Shop implements IModuleContract {
  prefix = () => 'shop';
  tabs = () => [tab(BottomTabId.Home, 1), tab(BottomTabId.Profile, 4)];
  screens = () => [
    page('Welcome', { usedForAuthentication: true }),
    page('Home', { bottomTabId: BottomTabId.Home }),
    page('Product', { bottomTabId: BottomTabId.Home }),
    page('Account', { bottomTabId: BottomTabId.Profile }),
    page('Edit', { bottomTabId: BottomTabId.Profile }),
    page('Checkout'),
  ];
}

async function openApp() {
  await engineCore.initEngine({ modules: ['shop'] }, { shop: () => Shop });
  const engine = initialiseEngine();
  const store = initializeStore(engine);
  render(
    <StoreProvider store={store}>
      <RootNavigator screens={engine.screens} tabs={engine.tabs} />
    </StoreProvider>,
  );
  await act(async () => {});
  return store;
}

const go = (to: typeof safeNavigate, name: string, params?: object) => act(async () => to(`shop-${name}`, params));
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const shown = () => {
  const route = navigationRef.getCurrentRoute();
  return `${route?.name.replace('shop-', '')} ${(route?.params as { id?: string })?.id ?? ''}`.trim();
};

test('signing in opens the tabs, and signing out from a page closes them', async () => {
  const store = await openApp();
  expect(screen.getByText('Welcome')).toBeOnTheScreen();
  await go(safeNavigate, 'Checkout');
  expect(shown()).toBe('Welcome');

  await act(async () => store.getActions().auth.setIsAuthenticated(true));
  expect(shown()).toBe('Home');
  expect(screen.getByRole('tab', { name: 'My Profile' })).toBeOnTheScreen();

  await go(safeNavigate, 'Checkout');
  await press('Checkout');
  expect(shown()).toBe('Welcome');
});

test('a page is found in its tab; an open one is returned to, unless a new one is asked for', async () => {
  const store = await openApp();
  await act(async () => store.getActions().auth.setIsAuthenticated(true));

  await go(safeNavigate, 'Product', { id: '1' });
  await go(safePush, 'Product', { id: '2' });
  await go(safeNavigate, 'Checkout', { id: '9' });
  expect(shown()).toBe('Checkout 9');
  await go(safeNavigate, 'Product', { id: '3' });
  expect(shown()).toBe('Product 3');
  await act(async () => navigationRef.goBack());
  expect(shown()).toBe('Product 1');
  await act(async () => navigationRef.goBack());
  expect(shown()).toBe('Home');

  await go(safePush, 'Edit');
  expect(shown()).toBe('Edit');
  await act(async () => navigationRef.goBack());
  expect(shown()).toBe('Account');
});

test('Home always opens its first page; another tab keeps its place and goes up when it is pressed again', async () => {
  const store = await openApp();
  await act(async () => store.getActions().auth.setIsAuthenticated(true));

  await go(safeNavigate, 'Product');
  await press('Home');
  expect(shown()).toBe('Home');

  await go(safeNavigate, 'Edit');
  await press('Home');
  await press('My Profile');
  expect(shown()).toBe('Edit');
  await press('My Profile');
  expect(shown()).toBe('Account');
});
