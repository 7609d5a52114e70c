/*
 * Stacks a card's banners from top to bottom in the order of the given types. Each type goes one
 * of two ways: wide flags are drawn flush with the left edge, and the others pass through an inset
 * to a square badge. The variant sets the size on both ways.
 */
import { StyleSheet, View } from 'react-native';
import { CuravoShieldShaded } from '../icons/pharmacy';
import { addPrefix } from '../testIds';
import { ForYouBanner, HealthRewardsBadge, OnlineOnlyBanner, PetStoreBadge } from './badges';
import type { CardPartProps } from './cardPart';
import {
  getProductCardBannerIconSize,
  getProductCardSquareBannerIconSize,
  getProductCardVitalityIconSize,
} from './cardSizes';
import { ProductCardBannerType, type ProductCardVariant } from './productCardEnums';

/** Badges down the left edge; the wide ones come out of it. */
export function TopLeftBanners({
  types,
  isAriaHidden,
  variant,
  baseTestId,
}: CardPartProps & { types: ProductCardBannerType[] }) {
  // The column can be hidden from screen readers as a whole. The place serves as key, so a type
  // that occurs twice does not clash.
  return (
    <View aria-hidden={isAriaHidden} testID={addPrefix('top-left-banners-container', baseTestId)} style={styles.column}>
      {types.map((type, place) => (
        <Banner key={place} type={type} variant={variant} />
      ))}
    </View>
  );
}

function Banner({ type, variant }: { type: ProductCardBannerType; variant: ProductCardVariant }) {
  // Width and height are both handed on, since a flag is not square.
  const wide = getProductCardBannerIconSize(variant);
  if (type === ProductCardBannerType.KsForYou) return <ForYouBanner {...wide} />;
  if (type === ProductCardBannerType.OnlineOnly) return <OnlineOnlyBanner {...wide} />;
  return (
    <View style={styles.inset}>
      <SquareBadge type={type} variant={variant} />
    </View>
  );
}

function SquareBadge({ type, variant }: { type: ProductCardBannerType; variant: ProductCardVariant }) {
  // A square badge needs one side, so the width stands for both. The DiscoverVitality badge has a
  // size function of its own.
  const { width: size } = getProductCardSquareBannerIconSize(variant);
  switch (type) {
    case ProductCardBannerType.DiscoverVitality:
      return <HealthRewardsBadge size={getProductCardVitalityIconSize(variant).width} />;
    case ProductCardBannerType.Pawlab:
      return <PetStoreBadge size={size} />;
    case ProductCardBannerType.Curavo:
      return <CuravoShieldShaded size={size} />;
    default:
      return null;
  }
}

/**
 * The column starts at 0 for the sake of the flags; the inset moves square badges 10 to the right.
 * It floats over its parent and takes no room in the layout.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', top: 14, left: 0, zIndex: 10, gap: 5 },
  inset: { marginLeft: 10 },
});
