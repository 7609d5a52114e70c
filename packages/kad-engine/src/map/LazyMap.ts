import { lazyView } from '../core/lazyScreen';

/** The map's library is large, and so loaded on first use. */
export const LazyMap = lazyView(async () => (await import('./EngineMap')).EngineMap);
