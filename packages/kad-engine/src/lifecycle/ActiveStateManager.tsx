import { subscribeToAppStatus } from 'kad-platform/app-state';
import { useEffect, useEffectEvent } from 'react';
import { handleOpenAppEventTracking } from '../analytics/trackAnalyticsEvent';
import { loadAppConfig } from '../calls/config/loadAppConfig';
import { ENGINE_MODULE_ID } from '../constants';
import { engine } from '../core/globalEngine';
import { useProfile } from '../customer/useProfile';
import { afterFirstPage } from '../loading/firstPage';
import { retryFailedLoads } from '../loading/withRetries';
import { getStore } from '../store/holder';
import { useStoreActions, useStoreState } from '../store/hooks';

/** What the app refreshes whenever the customer comes back to it. */
export function ActiveStateManager() {
  const isActive = useStoreState((state) => state.appInfo.appStatus === 'active');
  const isSignedIn = useStoreState((state) => state.auth.isAuthenticated);
  const { appInfo, universalPopUps } = useStoreActions((actions) => actions);
  const { getFeatureFlags } = useProfile();

  const handleChange = useEffectEvent((status: string) => {
    appInfo.setAppStatus(status);
    engine.onAppStatusChange?.(status);
    if (status !== 'active') return;
    retryFailedLoads();

    const { auth, tokens } = getStore()?.getState() ?? {};
    handleOpenAppEventTracking('open_app', { uuid: auth?.uid, externalMemberId: auth?.userProfile.customerId });
    if (auth?.isAuthenticated && tokens) {
      getFeatureFlags({ uid: auth.uid, accessToken: tokens.accessToken, moduleId: ENGINE_MODULE_ID });
    }
  });
  useEffect(() => subscribeToAppStatus((status) => handleChange(status)), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-in also drops the pop-ups of earlier days
  useEffect(() => {
    if (!isActive) return;
    universalPopUps.clearOutdatePopUps();
    afterFirstPage(loadAppConfig);
  }, [isActive, isSignedIn, universalPopUps]);

  return null;
}
