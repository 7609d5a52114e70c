import type { IStoreState } from '../store/model';

const tail = (token?: string) => token?.slice(-5);

/** The part of the state that is attached to a crash report. */
export function sanitizeStateForSentry(state: IStoreState | null | undefined) {
  if (!state) return state;
  const { auth, appInfo, appConfig, deviceInfo, remoteConfig, serviceTicket } = state;
  const { featureFlags, accessToken, refreshToken } = auth.userProfile;
  return {
    auth: {
      userProfile: { featureFlags, accessToken: tail(accessToken), refreshToken: tail(refreshToken) },
      isAuthenticated: auth.isAuthenticated,
    },
    appInfo,
    appConfig: appConfig && {
      data: {
        featureFlags: appConfig.data?.featureFlags ?? [],
        callCenterNumbers: appConfig.data?.callCenterNumbers,
      },
    },
    deviceInfo,
    remoteConfig,
    serviceTicket,
  };
}
