/** The service's standard sizes; any other is a text such as "764x400". */
export const BannerSize = {
  BANNER: 'BANNER',
  LARGE_BANNER: 'LARGE_BANNER',
  MEDIUM_RECTANGLE: 'MEDIUM_RECTANGLE',
} as const;

interface AdRequestOptions {
  requestNonPersonalizedAdsOnly?: boolean;
  customTargeting?: Record<string, string>;
}

/** What a creative asks of the app. */
export interface AdEvent {
  name: string;
  data?: string;
}

export interface BannerAdProps {
  unitId?: string;
  sizes: string[];
  requestOptions?: AdRequestOptions;
  onAdLoaded?: (size: { width: number; height: number }) => void;
  onAdFailedToLoad?: (error: Error) => void;
  onAppEvent?: (event: AdEvent) => void;
}
