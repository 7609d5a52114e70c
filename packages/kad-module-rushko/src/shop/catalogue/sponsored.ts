import { trackSponsoredProductEvent } from 'kad-engine';
import { useRef, useState } from 'react';
import type { Product } from './product';

function report(eventName: string, { isSponsored, sponsoredAdId }: Product) {
  if (isSponsored) trackSponsoredProductEvent({ eventName, adId: sponsoredAdId ?? '' });
}

export const reportSponsoredClick = (product: Product) => report('sponsored_product_click', product);

const reportImpression = (product: Product) => report('sponsored_product_impression', product);

/** A rail reports the sponsored products that it holds when it first comes into view, and never again. */
export function useSponsoredCarouselImpressions(products: Product[]) {
  const isReported = useRef(false);
  function onVisibilityChange(isVisible: boolean) {
    if (!isVisible || isReported.current) return;
    isReported.current = true;
    products.forEach(reportImpression);
  }
  return { onVisibilityChange };
}

const impressionViewabilityConfig = { itemVisiblePercentThreshold: 50 };

/** A grid reports each sponsored product once, when half of its card is in view. */
export function useSponsoredProductImpressionTracking() {
  const [seenIds] = useState(() => new Set<string>());
  function onViewableItemsChanged({ viewableItems }: { viewableItems: { isViewable: boolean; item?: Product }[] }) {
    for (const { isViewable, item: product } of viewableItems) {
      if (!isViewable || !product?.isSponsored || seenIds.has(product.id)) continue;
      seenIds.add(product.id);
      reportImpression(product);
    }
  }
  return { onViewableItemsChanged, impressionViewabilityConfig };
}
