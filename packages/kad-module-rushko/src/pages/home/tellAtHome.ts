import { navigationRef, safeNavigate, whenScreenIsFree } from 'kad-engine';
import type { HomeRouteParams } from './screens';

/** For the result of something that was sent: Home shows it. A lost network takes Home away, and the result waits. */
export function tellAtHome(result: HomeRouteParams) {
  const open = () => safeNavigate('kad-module-rushko-Home', result);
  if (navigationRef.isReady()) open();
  // Home's new parameters would end an offer to pay again that has yet to open.
  else whenScreenIsFree(open, { onlyOnTabs: true, opensPage: true });
}
