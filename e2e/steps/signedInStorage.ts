import type { StoredTexts } from '../drivers/driver';
import type { Session } from './backend';

/** What a sign-in leaves on the phone. */
export function signedInStorage({ user: { uid }, accessToken, refreshToken, expiresIn }: Session): StoredTexts {
  return {
    plain: {
      'store.kad-module-onboarding.data.welcomeState.data': JSON.stringify({ hasIntroBeenViewed: true }),
      // The smart basket has had its daily opening, whatever day a journey sets.
      'store.module-smart-cart.data.smartCartConfigs.data': JSON.stringify({ lastPresentedDate: '9999-12-31' }),
    },
    secure: {
      'store.auth': JSON.stringify({ isAuthenticated: true, uid, isRegisteredForPush: true }),
      'store.tokens': JSON.stringify({ accessToken, refreshToken, expiresIn: Date.now() + expiresIn * 1000 }),
    },
  };
}
