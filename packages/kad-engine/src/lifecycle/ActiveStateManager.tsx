import { subscribeToAppStatus } from 'kad-platform/app-state';
import { useEffect, useEffectEvent } from 'react';
import { handleOpenAppEventTracking } from '../analytics/trackAnalyticsEvent';
import { loadAppConfig } from '../calls/config/loadAppConfig';
import { getCiamAccessToken } from '../calls/tokens/clientToken';
import { ENGINE_MODULE_ID } from '../constants';
import { engine } from '../core/globalEngine';
import { useProfile } from '../customer/useProfile';
import { getStore } from '../store/holder';
import { useStoreActions, useStoreState } from '../store/hooks';

/** What the app refreshes whenever the customer comes back to it. */
export function ActiveStateManager() {
  const isActive = useStoreState((state) => state.appInfo.appStatus === 'active');
  const isSignedIn = useStoreState((state) => state.auth.isAuthenticated);
  const userProfile = useStoreState((state) => state.auth.userProfile);
  const { appInfo, universalPopUps } = useStoreActions((actions) => actions);
  const { getFeatureFlags } = useProfile();

  const handleChange = useEffectEvent((status: string) => {
    if (status === 'active') loadAppConfig();
    appInfo.setAppStatus(status);
    engine.onAppStatusChange?.(status);
    if (status !== 'active') return;

    const { auth, tokens } = getStore()?.getState() ?? {};
    handleOpenAppEventTracking('open_app', { uuid: auth?.uid, externalMemberId: auth?.userProfile.customerId });
    if (auth?.isAuthenticated && tokens) {
      getFeatureFlags({ uid: auth.uid, accessToken: tokens.accessToken, moduleId: ENGINE_MODULE_ID });
    }
  });
  useEffect(() => subscribeToAppStatus((status) => handleChange(status)), []);

  useEffect(() => {
    if (isActive || !userProfile) getCiamAccessToken();
  }, [isActive, userProfile]);

  useEffect(() => {
    if (!isActive) return;
    universalPopUps.clearOutdatePopUps();
    if (isSignedIn) getCiamAccessToken();
    loadAppConfig();
  }, [isActive, isSignedIn, universalPopUps]);

  return null;
}
