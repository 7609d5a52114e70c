/*
 * Builds the picture area of a product page: a carousel, or one fallback picture, with flags, an
 * age mark and a zoom button laid over it. One media list feeds both the carousel and the zoom
 * screen, so an index means the same item in both. The index is kept here because zooming has to
 * start at the item in view.
 */
import { safeNavigate, useStoreState } from 'kad-engine';
import { ForYouBanner, OnlineOnlyBanner } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AgeRestrictionIcon } from '../../../icons/cardIcons';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { BonusBuyChannelIndicator, isPersonalOffer } from '../../../shop/catalogue/bonusBuy';
import type { Product } from '../../../shop/catalogue/product';
import { PDP_IMAGE_SECTION_MIN_HEIGHT } from '../../../shop/catalogue/sizes';
import { VitalityProductBadge } from '../../product-cards/card/badges';
import { ZoomIcon } from '../icons';
import { ProductImage, ProductImageCarousel } from './ProductImageCarousel';
import { getProductMedia } from './productMedia';

const FLAG = { width: 73, height: 30 };

/** A product's pictures and videos, under its flags. */
export function ProductImageSection({ product }: { product: Product }) {
  const hideVitalityIcon = useStoreState(selectUserFeatureFlag(FeatureFlagKey.HideVitalityIcon));
  const [index, setIndex] = useState(0);
  // May be empty for a product that has a video: without any image, a video lacking a thumbnail of
  // its own is dropped.
  const productMedia = getProductMedia(product);
  // True for videos alone as well, whereas the zoom button further down also needs an image id.
  const hasMedia = productMedia.length > 0;

  // Hands over the index as a starting point. The zoom screen then keeps its own, so swiping there
  // does not move the carousel here.
  function zoom() {
    if (hasMedia) safeNavigate('kad-module-rushko-ZoomImageScreen', { productMedia, initialMediaIndex: index });
  }

  return (
    <View style={styles.section}>
      {hasMedia ? (
        <ProductImageCarousel mediaItems={productMedia} index={index} setIndex={setIndex} onPress={zoom} />
      ) : (
        <ProductImage uri={product.productOfferImagePDP || product.imagePDPURL} />
      )}
      <View style={styles.flags}>
        {isPersonalOffer(product.bonusBuy) && <ForYouBanner {...FLAG} />}
        {product.isStockAvailable && product.bonusBuy?.channelIndicator === BonusBuyChannelIndicator.OnlineOnly && (
          <OnlineOnlyBanner {...FLAG} />
        )}
        {!hideVitalityIcon && <VitalityProductBadge attributes={product.attributes} size={40} />}
      </View>
      {product.forOver18 && (
        <View accessible role="img" accessibilityLabel="Not for sale to persons under 18" style={styles.age}>
          <AgeRestrictionIcon size={40} />
        </View>
      )}
      {!!product.imageIds?.length && (
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="Zoom" onPress={zoom} style={styles.zoom}>
          <ZoomIcon />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The overlays are placed against the section and take no room in its layout. The flags let
 * touches through, so a press or swipe that starts on them still reaches the picture; the zoom
 * button must not do the same.
 */
const styles = StyleSheet.create({
  section: {
    minHeight: PDP_IMAGE_SECTION_MIN_HEIGHT,
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  flags: { position: 'absolute', top: 16, left: 0, gap: 4, pointerEvents: 'none' },
  age: { position: 'absolute', right: 32, bottom: 16 },
  zoom: { position: 'absolute', left: 20, bottom: 16 },
});
