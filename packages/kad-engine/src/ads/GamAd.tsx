/*
 * Wraps the platform's `BannerAd` with the app's defaults: a size for the component type, and
 * `routeAdDestination` for the events that a creative sends. The load handlers leave a breadcrumb
 * first and then call the caller's own.
 */
import { addBreadcrumb } from 'kad-platform/crash-reporting';
import { BannerAd } from 'kad-platform/mobile-ads/BannerAd';
import { type BannerAdProps, BannerSize } from 'kad-platform/mobile-ads/types';
import { routeAdDestination } from './routeAdDestination';

export const GAM_CATEGORY = 'GamAd';

export const SIZE_BY_TYPE = {
  landscape: BannerSize.LARGE_BANNER,
  banner: BannerSize.BANNER,
  portrait: BannerSize.MEDIUM_RECTANGLE,
};

interface GamAdProps extends Omit<BannerAdProps, 'sizes'> {
  componentType?: keyof typeof SIZE_BY_TYPE;
  /** Instead of the size of the component type. */
  sizes?: string[];
}

/** A banner whose creative can open places in the app. */
export function GamAd({
  componentType = 'portrait',
  sizes = [SIZE_BY_TYPE[componentType]],
  onAppEvent = routeAdDestination,
  ...banner
}: GamAdProps) {
  // The spread stands first so that the props after it win. In `requestOptions` it stands last, so
  // there the caller's values replace the default.
  return (
    <BannerAd
      {...banner}
      sizes={sizes}
      onAppEvent={onAppEvent}
      requestOptions={{ requestNonPersonalizedAdsOnly: false, ...banner.requestOptions }}
      onAdLoaded={(size) => {
        addBreadcrumb(`GAM ad loaded (${sizes.join(', ')})`, GAM_CATEGORY);
        banner.onAdLoaded?.(size);
      }}
      onAdFailedToLoad={(error) => {
        addBreadcrumb(`GAM ad failed: ${error.message}`, GAM_CATEGORY);
        banner.onAdFailedToLoad?.(error);
      }}
    />
  );
}
