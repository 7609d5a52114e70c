import { createNavigationContainerRef } from '@react-navigation/native';
import type { ParamList } from './routes';

/** The root navigator, for code outside a screen. To go to a screen use `safeNavigate`, which knows the tabs. */
export const navigationRef = createNavigationContainerRef<ParamList>();

// For code that asks for the current screen and can't import the engine.
Object.assign(globalThis, { __NAVIGATION_REF__: navigationRef });
