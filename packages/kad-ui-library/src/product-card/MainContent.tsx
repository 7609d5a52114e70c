/*
 * Stacks the middle of a product card: the picture with its badge, a deal or a blank row of the
 * same role, then the price and the name. `MainContent` unpacks the product and hands each part
 * the fields it needs, along with the card's variant and test id. The number of lines for the name
 * is decided by the caller, which knows what else the card shows.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { addPrefix } from '../testIds';
import type { CardPartProps } from './cardPart';
import { getImageHeight, getImageWidth, lookByVariant } from './cardSizes';
import type { ProductPrice } from './PriceDisplay';
import { ProductImage, type ProductImageProps } from './ProductImage';
import { ProductNameAndPrice } from './ProductNameAndPrice';
import { ProductTagBadge } from './ProductTagBadge';
import type { ProductTag } from './productCardEnums';
import { DEAL_ROW_HEIGHT, SavingsPromotionsTag, type SavingsPromotionsTagProps } from './SavingsPromotionsTag';

export interface ProductCardDetails {
  id: string;
  name?: string;
  /** May be missing when `showPrice` is false. */
  price?: ProductPrice;
  showPrice?: boolean;
  imageUrl?: string;
  /**
   * Replaces `ProductImage` and is given the same source, test id and size.
   */
  ImageRenderer?: ComponentType<ProductImageProps>;
  tag?: ProductTag;
  /**
   * Fades the tag badge too, since both lie in the same view.
   */
  reduceImageOpacity?: boolean;
}

interface MainContentProps extends CardPartProps {
  product: ProductCardDetails;
  deal?: SavingsPromotionsTagProps;
  maximumQuantity?: number;
  nameLines: number;
}

/** The picture, the deal, the price and the name. */
export function MainContent({ product, deal, maximumQuantity, nameLines, isAriaHidden, ...card }: MainContentProps) {
  // A missing `showPrice` is passed on as undefined; no default is set here.
  const { name, price, showPrice, imageUrl, ImageRenderer = ProductImage, tag, reduceImageOpacity } = product;
  // `card` is what remains of the props: the variant and the test id. `isAriaHidden` was taken out
  // because the outer view applies it to everything inside.
  const { variant, baseTestId } = card;
  return (
    <View aria-hidden={isAriaHidden} testID={addPrefix('main-content-container', baseTestId)} style={styles.content}>
      <View style={[styles.image, reduceImageOpacity && styles.faint]}>
        <ImageRenderer
          source={{ uri: imageUrl }}
          testID={addPrefix('product-image', baseTestId)}
          style={pictureSize(variant)}
        />
        <ProductTagBadge {...card} tag={tag} maximumQuantity={maximumQuantity} />
      </View>
      {deal ? <SavingsPromotionsTag {...deal} baseTestId={baseTestId} /> : <View style={styles.noDeal} />}
      <View
        testID={addPrefix('name-and-price-container', baseTestId)}
        style={[styles.nameAndPrice, deal && styles.underDeal]}
      >
        <ProductNameAndPrice {...card} name={name} price={price} showPrice={showPrice} numberOfLines={nameLines} />
      </View>
    </View>
  );
}

/**
 * Made once at module level and then called with the variant on each render.
 */
const pictureSize = lookByVariant((variant) => ({ width: getImageWidth(variant), height: getImageHeight(variant) }));

/**
 * With a deal the name's top margin is 8 instead of 5, because the later style in the list wins.
 */
const styles = StyleSheet.create({
  content: { width: '100%', alignItems: 'center', paddingTop: 10 },
  image: { width: '100%', alignItems: 'center' },
  faint: { opacity: 0.2 },
  // Names and prices line up beside cards with a deal.
  noDeal: { height: DEAL_ROW_HEIGHT },
  nameAndPrice: { width: '100%', marginTop: 5 },
  underDeal: { marginTop: 8 },
});
