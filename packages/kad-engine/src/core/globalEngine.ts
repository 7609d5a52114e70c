import type { ModuleRegistry } from './registry';

interface GlobalEngine {
  moduleRegistry?: ModuleRegistry;
  onAppStatusChange?: (appState: string) => void;
}

/** A handle on the running engine that can be imported without importing the engine. Empty before the start. */
export const engine: GlobalEngine = {};
