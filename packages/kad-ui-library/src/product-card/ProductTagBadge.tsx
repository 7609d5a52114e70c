/*
 * Turns a product's tag into at most one badge: an age sign, a mark for several variants or a
 * maximum quantity. A shared local function gives each the same place and test id, and the tag
 * decides what goes inside.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Fonts } from '../fonts';
import { addPrefix } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { NoUnder18Sign, VariantsIcon } from './badges';
import { getProductTagIconSize } from './cardSizes';
import { type ProductCardVariant, ProductTag } from './productCardEnums';

interface ProductTagBadgeProps {
  tag?: ProductTag;
  /**
   * Read only together with the showMaxQuantity tag; without a number that tag draws nothing.
   */
  maximumQuantity?: number;
  variant?: ProductCardVariant;
  baseTestId?: string;
}

/** Lies on the lower right corner of the picture. */
export function ProductTagBadge({ tag, maximumQuantity, variant, baseTestId }: ProductTagBadgeProps) {
  const { width: size } = getProductTagIconSize(variant);
  // Being absolute, the badge takes no room in the layout of its parent. The white ground is
  // optional, and a false entry in a style list is ignored.
  const badge = (content: ReactNode, isSolid = true) => (
    <View testID={addPrefix('product-tag-container', baseTestId)} style={[styles.badge, isSolid && styles.solid]}>
      {content}
    </View>
  );

  // The sign is a round disc with its own white fill, so it goes without the white box.
  if (tag === ProductTag.NoUnder18) return badge(<NoUnder18Sign size={size} />, false);
  if (tag === ProductTag.VariantProduct) {
    return badge(
      <>
        <VariantsIcon size={size} />
        <CustomText value="MORE" style={styles.more} />
      </>,
    );
  }
  // Testing the type instead of the truth lets 0 through, which shows as "Qty: 0".
  if (tag === ProductTag.showMaxQuantity && typeof maximumQuantity === 'number') {
    return badge(
      <CustomText
        value={`Qty: ${maximumQuantity}`}
        testID={addPrefix('product-tag-maximum-quantity-title', baseTestId)}
        style={styles.quantity}
      />,
    );
  }
  return null;
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    padding: 3,
    borderRadius: 5,
  },
  solid: { backgroundColor: theme.colors.white },
  more: { fontFamily: Fonts.OpenSansBold700, fontSize: 9, lineHeight: 11 },
  quantity: { fontSize: 10, lineHeight: 13, color: theme.colors.greyLighter },
});
