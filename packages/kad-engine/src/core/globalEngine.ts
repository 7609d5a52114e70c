import type { ModuleRegistry } from './registry';

interface GlobalEngine {
  moduleRegistry?: ModuleRegistry;
  onAppStatusChange?: (appState: string) => void;
}

/** The running engine, for code that must not import its parts. Empty before the start. */
export const engine: GlobalEngine = {};
