import { act, render } from '@testing-library/react-native';
import { StoreProvider } from 'easy-peasy';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { BottomTabId } from '../constants';
import type { IModuleContract, ScreenConfiguration } from '../contract';
import { engineCore } from '../core/EngineCore';
import { initialiseEngine } from '../core/initialiseEngine';
import { navigationRef } from '../navigation/navigationRef';
import { RootNavigator } from '../navigation/RootNavigator';
import { initializeStore } from '../store/initializeStore';
import { Overlays } from './Overlays';

type Pages = Record<string, Partial<ScreenConfiguration>>;

/**
 * For tests, on fake timers: a signed-in customer on Home, with the real store, navigator and overlays. A page reads as
 * its name unless it brings a component; `beside` stands where the app has its managers.
 */
export async function openTestApp({ pages = {}, beside }: { pages?: Pages; beside?: ReactNode } = {}) {
  jest.useFakeTimers();
  const all: Pages = {
    Welcome: { usedForAuthentication: true },
    'kad-module-rushko-Home': { bottomTabId: BottomTabId.Home },
    ...pages,
  };
  class Shop implements IModuleContract {
    prefix = () => 'shop';
    tabs = () => [{ id: BottomTabId.Home, title: 'Home' as const, icon: () => null, position: 1, screens: [] }];
    screens = () =>
      Object.entries(all).map(([name, page]) => ({
        id: name,
        name,
        testID: name,
        component: () => <Text>{name}</Text>,
        ...page,
      }));
  }
  await engineCore.initEngine({ modules: ['shop'] }, { shop: () => Shop });
  const engine = initialiseEngine();
  const store = initializeStore(engine);
  await pass(0);
  store.getActions().auth.setUid('thandi');
  store.getActions().auth.setIsAuthenticated(true);

  const app = (isOnline: boolean) => (
    <StoreProvider store={store}>
      {isOnline && (
        <Overlays>
          <RootNavigator screens={engine.screens} tabs={engine.tabs} />
          {beside}
        </Overlays>
      )}
    </StoreProvider>
  );
  const { rerender } = render(app(true));
  await pass(0);
  return { store, ui: store.getActions().ui, setOnline: (isOnline: boolean) => after(() => rerender(app(isOnline))) };
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Does something, then lets sheets finish sliding and waiters take their turns. */
export async function after(step: () => unknown) {
  await act(async () => void step());
  for (let ms = 0; ms < 900; ms += 100) await pass(100);
}

export const goTo = (name: string) => after(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name } }));

export const goBack = () => after(() => navigationRef.goBack());
