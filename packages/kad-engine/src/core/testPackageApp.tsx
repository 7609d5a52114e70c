import { StoreProvider } from 'easy-peasy';
import type { IModuleContract } from '../contract';
import { RootNavigator } from '../navigation/RootNavigator';
import { initializeStore } from '../store/initializeStore';
import { AppEffect } from './AppEffect';
import { engineCore } from './EngineCore';
import { initialiseEngine } from './initialiseEngine';

/** For tests: an app of one package, with its store, its effects and the navigator. */
export async function createPackageApp(Package: new () => IModuleContract) {
  await engineCore.initEngine({ modules: ['package'] }, { package: () => Package });
  const engine = initialiseEngine();
  const store = initializeStore(engine);
  const app = (
    <StoreProvider store={store}>
      {engine.appEffects.map(({ id, hook }) => (
        <AppEffect key={id} id={id} useModuleHook={hook} />
      ))}
      <RootNavigator screens={engine.screens} tabs={engine.tabs} />
    </StoreProvider>
  );
  return { store, app };
}
