/*
 * Turns a card's variant into the measures its sections draw with. Nearly all getters read one
 * table through `sizesOf`, which settles a missing variant as Small, so the sections of one card
 * agree on their scale. The quantity stepper has its own two tables, and the price text is shrunk
 * afterwards by its digit count. `lookByVariant` applies the same fallback to styles that callers
 * derive from these measures.
 */
import { ProductCardVariant } from './productCardEnums';

type Variant = ProductCardVariant;

const square = (side: number) => ({ width: side, height: side });

/** In px. Every measure grows with the card. */
const sizes = {
  [ProductCardVariant.Small]: {
    cardHeight: 260,
    cardWidth: 150,
    image: 104,
    name: { fontSize: 11, lineHeight: 14 },
    price: { primary: 20, secondary: 14 },
    struckCents: 7,
    weightedPrice: { fontSize: 9, lineHeight: 11 },
    wideBanner: { width: 55, height: 24 },
    vitalityBadge: 27,
    squareBanner: 20,
    tagIcon: 20,
    pillIcon: 14,
  },
  [ProductCardVariant.Medium]: {
    cardHeight: 294,
    cardWidth: 187,
    image: 125,
    name: { fontSize: 12, lineHeight: 16 },
    price: { primary: 24, secondary: 14 },
    struckCents: 7,
    weightedPrice: { fontSize: 10, lineHeight: 18 },
    wideBanner: { width: 55, height: 24 },
    vitalityBadge: 39,
    squareBanner: 29,
    tagIcon: 20,
    pillIcon: 14,
  },
  [ProductCardVariant.Large]: {
    cardHeight: 423,
    cardWidth: 304,
    image: 170,
    name: { fontSize: 14, lineHeight: 18 },
    price: { primary: 36, secondary: 20 },
    struckCents: 11,
    weightedPrice: { fontSize: 14, lineHeight: 18 },
    wideBanner: { width: 69, height: 30 },
    vitalityBadge: 46,
    squareBanner: 34,
    tagIcon: 25,
    pillIcon: 19,
  },
};

/**
 * Whatever is not Medium or Large gets the Small measures, so no getter below has to handle a
 * missing variant.
 */
function sizesOf(variant?: Variant) {
  return variant === ProductCardVariant.Medium || variant === ProductCardVariant.Large
    ? sizes[variant]
    : sizes[ProductCardVariant.Small];
}

export const getCardMinHeight = (variant?: Variant) => sizesOf(variant).cardHeight;
export const getCardWidth = (variant?: Variant) => sizesOf(variant).cardWidth;
/**
 * Width and height read the same entry, which keeps the image box square.
 */
export const getImageWidth = (variant?: Variant) => sizesOf(variant).image;
export const getImageHeight = (variant?: Variant) => sizesOf(variant).image;
export const getProductNameFontSize = (variant?: Variant) => sizesOf(variant).name.fontSize;
export const getProductNameLineHeight = (variant?: Variant) => sizesOf(variant).name.lineHeight;
export const getProductCardBannerIconSize = (variant?: Variant) => sizesOf(variant).wideBanner;
export const getProductCardVitalityIconSize = (variant?: Variant) => square(sizesOf(variant).vitalityBadge);
export const getProductCardSquareBannerIconSize = (variant?: Variant) => square(sizesOf(variant).squareBanner);
export const getProductTagIconSize = (variant?: Variant) => square(sizesOf(variant).tagIcon);
export const getServiceOptionPillIconSize = (variant?: Variant) => sizesOf(variant).pillIcon;
/**
 * Hands out the table's own object, not a copy: changing it would change the price sizes of every
 * card of that variant.
 */
export const getCardPriceSizes = (variant?: Variant) => sizesOf(variant).price;
export const getStruckCentsSize = (variant?: Variant) => sizesOf(variant).struckCents;
export const getWeightedPriceLabelTypography = (variant?: Variant) => sizesOf(variant).weightedPrice;

/** Prices with four and five digits before the point are set smaller, so that they fit the narrow card. */
export function determineTextSize(price: number, size: number, keepSize = false): number {
  // Two decimals are always counted and the sign and point are dropped, so 1299 becomes "129900"
  // with 6 digits, and -1299 counts the same. Rounding comes first: 999.999 turns into "1000.00"
  // and is treated as a four-digit price.
  const digits = price.toFixed(2).replace(/\D/g, '').length;
  if (digits === 7) return size - 3;
  if (digits === 6) return size - 2;
  // Covers shorter prices and also those of 8 digits or more: 129999 at size 20 becomes 19.
  // `keepSize` spares only these; 1299 at 14 still shrinks to 12.
  return keepSize ? size : size - 1;
}

const smallStepper = {
  inactiveQuickAddTouchTargetSize: 24,
  inactiveQuickAddBorderRadius: 15,
  inactiveQuickAddIconSize: 33,
  inactiveQuantityTouchTargetSize: 24,
  inactiveQuantityBubbleSize: 24,
  inactiveQuantityBubbleBorderRadius: 24,
  inactiveQuantityTextSize: 16,
  activeContainerBorderRadius: 12,
  activeTouchTargetSize: 24,
  activeIconSize: 33,
  activeQuantityBubbleSize: 24,
  activeQuantityBubbleBorderRadius: 24,
  activeQuantityTextSize: 16,
};

const largeStepper: typeof smallStepper = {
  inactiveQuickAddTouchTargetSize: 32,
  inactiveQuickAddBorderRadius: 15,
  inactiveQuickAddIconSize: 43,
  inactiveQuantityTouchTargetSize: 32,
  inactiveQuantityBubbleSize: 32,
  inactiveQuantityBubbleBorderRadius: 32,
  inactiveQuantityTextSize: 20,
  activeContainerBorderRadius: 15,
  activeTouchTargetSize: 32,
  activeIconSize: 42,
  activeQuantityBubbleSize: 32,
  activeQuantityBubbleBorderRadius: 32,
  activeQuantityTextSize: 20,
};

/**
 * There are just two steppers, so Medium shares the large one with Large.
 */
export function getQuantitySetterSizeConfig(variant: Variant = ProductCardVariant.Small) {
  return variant === ProductCardVariant.Small ? smallStepper : largeStepper;
}

/** A list renders hundreds of cards, so their styles are made once for each variant. */
export function lookByVariant<Look>(lookOf: (variant: Variant) => Look) {
  // All three looks are built right here, so call this once at module level, not during a render.
  // The returned function then hands out the same object each time.
  const small = lookOf(ProductCardVariant.Small);
  const medium = lookOf(ProductCardVariant.Medium);
  const large = lookOf(ProductCardVariant.Large);
  return (variant?: Variant) => {
    if (variant === ProductCardVariant.Medium) return medium;
    return variant === ProductCardVariant.Large ? large : small;
  };
}
