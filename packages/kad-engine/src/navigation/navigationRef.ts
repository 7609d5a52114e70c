import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The app's one navigation, for code that holds none of its own. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

// For code that asks for the current screen and can't import the engine.
Object.assign(globalThis, { __NAVIGATION_REF__: navigationRef });
