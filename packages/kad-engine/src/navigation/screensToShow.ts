import type { ScreenConfiguration } from '../contract';
import { initialRoutesFirst } from '../core/screenAssembly';

interface ShownScreens {
  before: ScreenConfiguration[];
  hasTabs: boolean;
  after: ScreenConfiguration[];
}

/** The sign-in screens while nobody is signed in, else the app's own around its tabs. The first one opens. */
export function screensToShow(screens: ScreenConfiguration[], tabCount: number, isSignedIn: boolean): ShownScreens {
  const signIn = screens.filter(({ usedForAuthentication }) => usedForAuthentication === true);
  const others = screens.filter(({ usedForAuthentication }) => !usedForAuthentication);
  if (!isSignedIn && signIn.length) return { before: signIn, hasTabs: false, after: [] };

  const hasTabs = tabCount > 0;
  if (!hasTabs && !isSignedIn) return { before: [], hasTabs, after: [] };
  return others.some(({ isInitialRoute }) => isInitialRoute)
    ? { before: initialRoutesFirst(others), hasTabs, after: [] }
    : { before: [], hasTabs, after: others };
}
