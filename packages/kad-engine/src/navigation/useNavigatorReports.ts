import { connectBackButton } from 'kad-platform/back-button';
import { reportModalScreen } from 'kad-ui-library';
import { useEffect, useSyncExternalStore } from 'react';
import { hasModalScreen, isSheetInFront, reportRouteChange, subscribeToRoute } from './currentRoute';
import { navigationRef } from './navigationRef';

const backNavigation = {
  canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
  goBack: () => navigationRef.goBack(),
  isSheetInFront,
  subscribe: subscribeToRoute,
};

/** What the root navigator tells the code beside it: the browser's Back, the overlays, the readers of the route. */
export function useNavigatorReports() {
  useEffect(() => connectBackButton(backNavigation), []);

  const presentsModally = useSyncExternalStore(subscribeToRoute, hasModalScreen);
  useEffect(() => {
    if (!presentsModally) return;
    return reportModalScreen();
  }, [presentsModally]);

  // Once the navigator has gone, there is no route.
  useEffect(() => reportRouteChange, []);
}
