/*
 * Draws a product card as one pressable frame with the overlay, tab, corner component, banners,
 * content and bottom row inside it. It decides centrally which pill shows, how many lines the name
 * gets and what accessibility may reach, then hands the results down. On a phone the frame itself
 * carries the accessibility props; in a browser it leaves the tab order and a `CardLink` over the
 * picture takes that part. The corner component must stay above the overlay, so that it can be
 * used while the rest is dimmed.
 */
import { memo, type ReactNode } from 'react';
import { type DimensionValue, Platform, Pressable, StyleSheet, View } from 'react-native';
import { CardLink } from '../accessibility/CardLink';
import { Fonts } from '../fonts';
import { addPrefix } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { BottomSection } from './BottomSection';
import { hidesInnerContent, type ProductCardAccessibility } from './cardAccessibility';
import { getCardMinHeight, getCardWidth, getImageHeight, lookByVariant } from './cardSizes';
import { MainContent, type ProductCardDetails } from './MainContent';
import type { ProductCardPill } from './ProductCardPill';
import { ProductNameContext } from './ProductNameContext';
import type { ProductRating } from './ProductRating';
import { type ProductCardBannerType, ProductCardVariant } from './productCardEnums';
import type { SavingsPromotionsTagProps } from './SavingsPromotionsTag';
import { TopLeftBanners } from './TopLeftBanners';

export interface ProductCardProps {
  productDetails: ProductCardDetails;
  variant?: ProductCardVariant;
  /** Such as "100%"; otherwise each variant has its own. */
  width?: DimensionValue;
  margins?: { left?: number; top?: number; right?: number; bottom?: number };
  baseTestId?: string;
  isSponsored?: boolean;
  /** Dims all but what lies at the top right. */
  showOverlay?: boolean;
  /**
   * Without it the overlay still dims the card, but is disabled and hidden from accessibility.
   */
  onPressOverlay?: () => void;
  /**
   * Wrapped in a context with the product's name, so that controls inside can say which product
   * they act on.
   */
  TopRightComponent?: ReactNode;
  onCardPress?: () => void;
  onCardLongPress?: () => void;
  topLeftBanners?: ProductCardBannerType[];
  productCardTag?: SavingsPromotionsTagProps;
  bottomLeftPillData?: ProductCardPill;
  /** Takes the place of the pill. */
  showOutOfStock?: boolean;
  maximumQuantity?: number;
  rating?: ProductRating;
  accessibilityConfig?: ProductCardAccessibility;
}

/**
 * Has no `onPress`, so putting it in place of a pill removes the pill's action as well.
 */
const outOfStock: ProductCardPill = { title: 'OUT OF STOCK' };
const isBrowser = Platform.OS === 'web';

/**
 * `memo` compares props shallowly. A caller that builds `productDetails`, `margins`, a handler or
 * the corner component anew on each render makes the card render again.
 */
export const ProductCard = memo(function ProductCard({
  productDetails,
  variant = ProductCardVariant.Small,
  width,
  margins,
  baseTestId: givenTestId,
  isSponsored = false,
  showOverlay = false,
  onPressOverlay,
  TopRightComponent,
  onCardPress,
  onCardLongPress,
  topLeftBanners,
  productCardTag,
  bottomLeftPillData,
  showOutOfStock = false,
  maximumQuantity,
  rating,
  accessibilityConfig = {},
}: ProductCardProps) {
  // An id of `milk` gives `milk-product-card`, the base from which the parts derive their own test
  // ids.
  const baseTestId = givenTestId ?? `${productDetails.id}-product-card`;
  // This setting is for the card alone, so it is taken out before the rest is spread onto the
  // `Pressable`.
  const { hideInnerContentFromAccessibility: _, ...accessibilityProps } = accessibilityConfig;
  // Used for parts that merely show something. The content with a pressable deal, and the bottom
  // row with a pressable pill, take the flag for controls instead, or a browser user could not
  // reach their actions.
  const isAriaHidden = hidesInnerContent(accessibilityConfig);
  // Browsers have no accessibility actions, so the card's controls stay reachable.
  const areControlsAriaHidden = isAriaHidden && !isBrowser;
  // A role from the caller wins. Otherwise a card that can be pressed is a button, and one that
  // cannot has no role.
  const role = accessibilityProps.accessibilityRole ?? (onCardPress && 'button');

  const pill = showOutOfStock ? outOfStock : bottomLeftPillData;
  // The default treats a missing `showPrice` as true, for the count of lines below;
  // `productDetails` itself is passed on unchanged.
  const { price, showPrice = true } = productDetails;
  // The card has a fixed height and the bottom row floats over it, so a pill together with a line
  // under the price leaves the name less room. With both it gets 2 lines; without the pill, the
  // price or the label it gets 3.
  const nameLines = pill && showPrice && price?.weightedPriceLabel ? 2 : 3;
  const card = { variant, baseTestId };

  // The handlers are wrapped so that callers do not receive the press event, and stay undefined
  // when there is no action. In the style list later entries win: a given width replaces the
  // variant's, and the sponsored colour replaces the transparent border.
  return (
    <Pressable
      {...(isBrowser ? { accessible: false, tabIndex: -1 } : { ...accessibilityProps, accessibilityRole: role })}
      testID={baseTestId}
      onPress={onCardPress && (() => onCardPress())}
      onLongPress={onCardLongPress && (() => onCardLongPress())}
      // A finger that scrolls the list must not make cards flicker.
      unstable_pressDelay={60}
      style={({ pressed }) => [
        frame(variant),
        width !== undefined && { width },
        margins && marginsOf(margins),
        isSponsored && styles.sponsored,
        pressed && styles.pressed,
      ]}
    >
      {showOverlay ? (
        <Pressable
          accessible={!!onPressOverlay}
          accessibilityRole={onPressOverlay && 'button'}
          accessibilityLabel={onPressOverlay && 'Close'}
          aria-hidden={areControlsAriaHidden || !onPressOverlay}
          disabled={!onPressOverlay}
          testID={addPrefix('overlay', baseTestId)}
          onPress={() => onPressOverlay?.()}
          style={styles.overlay}
        />
      ) : null}
      {isSponsored ? <SponsoredTab {...card} isAriaHidden={isAriaHidden} /> : null}
      {TopRightComponent ? (
        <View
          aria-hidden={areControlsAriaHidden}
          testID={addPrefix('top-right-component-container', baseTestId)}
          style={styles.topRight}
        >
          <ProductNameContext value={productDetails.name}>{TopRightComponent}</ProductNameContext>
        </View>
      ) : null}
      {topLeftBanners?.length ? <TopLeftBanners {...card} types={topLeftBanners} isAriaHidden={isAriaHidden} /> : null}
      <MainContent
        {...card}
        product={productDetails}
        deal={productCardTag}
        maximumQuantity={maximumQuantity}
        nameLines={nameLines}
        isAriaHidden={productCardTag?.onPress ? areControlsAriaHidden : isAriaHidden}
      />
      {pill || rating ? (
        <BottomSection
          {...card}
          pill={pill}
          rating={rating}
          isAriaHidden={pill?.onPress ? areControlsAriaHidden : isAriaHidden}
        />
      ) : null}
      {isBrowser && onCardPress ? (
        <CardLink
          label={accessibilityProps.accessibilityLabel ?? productDetails.name}
          style={{ top: PADDING, left: PADDING, right: PADDING, height: getImageHeight(variant) }}
        />
      ) : null}
    </Pressable>
  );
});

/**
 * The outer view spans the whole top edge, which centres the tab at any card width.
 */
function SponsoredTab({ isAriaHidden, baseTestId }: { isAriaHidden: boolean; baseTestId: string }) {
  return (
    <View aria-hidden={isAriaHidden} testID={addPrefix('sponsored-product-banner', baseTestId)} style={styles.topEdge}>
      <View style={styles.tab}>
        <CustomText value="SPONSORED" style={styles.tabText} />
      </View>
    </View>
  );
}

const { colors } = theme;
const borderRadius = theme.borderRadius;
/**
 * Shared by the frame's padding, the corner layer and the browser's link, so that their insets
 * change together.
 */
const PADDING = 8;

/**
 * The transparent border holds its width in every card, so a sponsored one changes colour without
 * moving its content. The height is set apart from the width, which is why a card of "100%" keeps
 * the height of its variant.
 */
const frame = lookByVariant(
  (variant) =>
    StyleSheet.create({
      card: {
        width: getCardWidth(variant),
        height: getCardMinHeight(variant),
        minHeight: getCardMinHeight(variant),
        padding: PADDING,
        borderWidth: variant === ProductCardVariant.Large ? 2 : 1,
        borderColor: 'transparent',
        borderRadius,
        backgroundColor: colors.white,
        overflow: 'hidden',
      },
    }).card,
);

/**
 * Sides that are not given become 0: `{ left: 8 }` makes a left margin of 8 and none elsewhere.
 */
const marginsOf = ({ left = 0, top = 0, right = 0, bottom = 0 }: NonNullable<ProductCardProps['margins']>) => ({
  marginLeft: left,
  marginTop: top,
  marginRight: right,
  marginBottom: bottom,
});

/**
 * The order of the layers rests on `zIndex`: the overlay at 30 covers the content, and the corner
 * layer at 40 stays above it. The overlay dims by being white at an opacity of 0.6, so the content
 * still shows through.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  sponsored: { borderColor: colors.brindleTeal },
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 30,
    borderRadius,
    backgroundColor: colors.white,
    opacity: 0.6,
  },
  topEdge: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  tab: {
    zIndex: 20,
    paddingVertical: 0.5,
    paddingHorizontal: 7.5,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.brindleTeal,
  },
  tabText: { fontFamily: Fonts.OpenSansExtraBold800, fontSize: 9, lineHeight: 12, color: colors.white },
  topRight: {
    position: 'absolute',
    top: PADDING,
    left: PADDING,
    right: PADDING,
    zIndex: 40,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    // Presses beside the component reach the card or the overlay below.
    pointerEvents: 'box-none',
  },
});
