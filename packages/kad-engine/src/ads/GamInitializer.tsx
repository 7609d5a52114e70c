import { addBreadcrumb, captureException } from 'kad-platform/crash-reporting';
import { startMobileAds } from 'kad-platform/mobile-ads';
import { useEffect } from 'react';

/** Starts the ads service whenever the phone has come online. Without it the banners stay empty and the app goes on. */
export function GamInitializer() {
  useEffect(() => {
    startMobileAds().then(() => addBreadcrumb('Google Mobile Ads initialised', 'GamInitializer'), captureException);
  }, []);
  return null;
}
