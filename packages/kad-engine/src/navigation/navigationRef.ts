import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The app's one navigation, for code that holds none of its own. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

// Crash reports name the current screen, and their code can't import the engine.
Object.assign(globalThis, { __NAVIGATION_REF__: navigationRef });
