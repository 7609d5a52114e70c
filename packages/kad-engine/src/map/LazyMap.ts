import { lazyView } from '../core/lazyScreen';

/** The map's library is large, and few visits need it. */
export const LazyMap = lazyView(async () => (await import('./EngineMap')).EngineMap);
