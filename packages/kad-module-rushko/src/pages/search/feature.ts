/*
 * Bundles the search screens with two components that load on demand, and merges the components'
 * types into the engine's registry. A component added to the map gets its registry type through
 * typeof.
 */
import { type Feature, lazyView } from 'kad-engine';
import { screens } from './screens';

const components = {
  'kad-module-rushko-SearchInput': lazyView(async () => (await import('./header/SearchInput')).SearchInput),
  'kad-module-rushko-CuravoHeader': lazyView<object>(async () => (await import('./header/CuravoHeader')).CuravoHeader),
};

type SearchComponents = typeof components;

declare module 'kad-engine/registry' {
  interface RegistryComponents extends SearchComponents {}
}

export const searchFeature: Feature = { screens, components };
