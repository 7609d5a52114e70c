import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StoreProvider } from 'easy-peasy';
import { Text } from 'react-native';
import { BottomTabId } from '../constants';
import { engineCore } from '../core/EngineCore';
import { type Feature, FeaturePackage } from '../core/FeaturePackage';
import { initialiseEngine } from '../core/initialiseEngine';
import { initializeStore } from '../store/initializeStore';
import { navigationRef } from './navigationRef';
import { RootNavigator } from './RootNavigator';
import { safeNavigate, safePush } from './safeNavigate';
import type { ScreenRow } from './screenRows';

interface PageParams {
  id?: string;
  note?: string;
}

const page = (
  name: string,
  more: Partial<ScreenRow<PageParams | undefined>> = {},
): ScreenRow<PageParams | undefined> => ({
  component: ({ route, onLogout }) => <Text onPress={onLogout}>{`${name} ${route.params?.id ?? ''}`.trim()}</Text>,
  fromOutside: false,
  ...more,
});

const byId = (params?: PageParams) => params?.id;

const feature: Feature = {
  tabs: [
    { id: BottomTabId.Home, title: 'Home', icon: () => null, position: 1 },
    { id: BottomTabId.Profile, title: 'My Profile', icon: () => null, position: 4 },
  ],
  screens: {
    Welcome: page('Welcome', { usedForAuthentication: true }),
    Home: page('Home', { tab: BottomTabId.Home }),
    Product: page('Product', { tab: BottomTabId.Home }),
    Account: page('Account', { tab: BottomTabId.Profile }),
    Edit: page('Edit', { tab: BottomTabId.Profile }),
    Checkout: page('Checkout'),
    Recipe: page('Recipe', { identity: byId }),
    Leaflet: page('Leaflet', { identity: byId, tab: BottomTabId.Home }),
  },
};

class Shop extends FeaturePackage {
  constructor() {
    super('shop', [feature]);
  }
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

// This shop's routes are not among the app's typed ones.
const go = (to: typeof safeNavigate | typeof safePush, name: string, params?: PageParams) =>
  act(async () => (to as (name: string, params?: object) => void)(`shop-${name}`, params));
const goBack = () => act(async () => navigationRef.goBack());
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
  await goBack();
  expect(shown()).toBe('Product 1');
  await goBack();
  expect(shown()).toBe('Home');

  await go(safePush, 'Edit');
  expect(shown()).toBe('Edit');
  await goBack();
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

test('a tab is reached by its route name, also from a page over the tabs', async () => {
  const store = await openApp();
  await act(async () => store.getActions().auth.setIsAuthenticated(true));

  await go(safeNavigate, 'Checkout');
  await act(async () => safeNavigate('My Profile'));
  expect(shown()).toBe('Account');
});

test.each(['Recipe', 'Leaflet'])(
  '%s pages of different identities stack up, and an open one is returned to',
  async (name) => {
    const store = await openApp();
    await act(async () => store.getActions().auth.setIsAuthenticated(true));

    for (const id of ['1', '2', '3']) await go(safeNavigate, name, { id });
    await go(safeNavigate, 'Checkout');
    await go(safeNavigate, name, { id: '2', note: 'again' });
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ id: '2', note: 'again' });

    await go(safePush, name, { id: '1' });
    const wayBack = [];
    for (let page = 0; page < 3; page++) {
      wayBack.push(shown());
      await goBack();
    }
    expect(wayBack).toEqual([`${name} 1`, `${name} 2`, `${name} 1`]);
    expect(shown()).toBe('Home');
  },
);
