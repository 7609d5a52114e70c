import { CITRUS_AD_BASE_URL } from '../calls/endpoints';

const beacons = new Map([
  ['sponsored_product_impression', 'first-i'],
  ['sponsored_product_click', 'second-c'],
]);

/** Tells the ad partner that a sponsored product was seen or pressed. A failure is ignored. */
export function trackSponsoredProductEvent({ eventName, adId }: { eventName: string; adId: string }) {
  const beacon = beacons.get(eventName);
  if (beacon) fetch(`${CITRUS_AD_BASE_URL}/v1/resource/${beacon}/${encodeURIComponent(adId)}`).catch(() => {});
}
