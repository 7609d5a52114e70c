/*
 * Turns a click event of an ad creative into navigation. The event's data is JSON with a
 * `destination`, which is offered to the three link readers; a link that none of them can place
 * goes to the engine's own routing.
 */
import { captureException, openFromOutside, routeAdDestination } from 'kad-engine';
import type { AdEvent } from 'kad-platform/mobile-ads/types';
import {
  getGamMerchandisedPageNavigationParams,
  getGamProductNavigationParams,
  getGamSearchNavigationParams,
} from './destinations';

export const AD_CLICK = 'ad_click';

/** Opens the destination of a click on a creative. */
export function handleGamAppEvent({ name, data }: AdEvent, openPage?: (params: { screenId: string }) => void) {
  if (name !== AD_CLICK || !data) return;
  // Malformed JSON or a payload of `null` throws here; it is reported, and the tap then does
  // nothing.
  try {
    const destination: unknown = JSON.parse(data).destination;
    if (typeof destination !== 'string' || !destination.trim()) return;
    const product = getGamProductNavigationParams(destination);
    const search = getGamSearchNavigationParams(destination);
    const page = getGamMerchandisedPageNavigationParams(destination);
    // The first match wins: product, then search, then page. Without `openPage`, a page link falls
    // through to the engine as well.
    if (product) openFromOutside('kad-module-rushko-ProductDisplayScreen', product);
    else if (search) openFromOutside('kad-module-rushko-ProductListScreen', search);
    else if (page && openPage) openPage(page);
    else routeAdDestination({ name: 'navigate', data: destination });
  } catch (error) {
    captureException(error instanceof Error ? error : new Error(`Invalid GAM app event payload: ${String(error)}`));
  }
}
