import { ProductCardVariant } from '../../../shop/catalogue/constants';

/** Any other variant, such as the design system's "small", is drawn as regular. */
export const isLarge = (variant?: string) => variant === ProductCardVariant.Large;

export const getCardWidth = (variant?: string) => (isLarge(variant) ? 275 : 150);

export const getCardMinHeight = (variant?: string) => (isLarge(variant) ? 396 : 260);

export interface PriceSizes {
  normalPriceSize: number;
  oldGreyPriceSize: number;
}

export const GRID_PRICE_SIZES: PriceSizes = { normalPriceSize: 20, oldGreyPriceSize: 14 };

/** A regular card sizes its prices by their digits. */
export const getCardPriceSizes = (variant?: string): PriceSizes | undefined =>
  isLarge(variant) ? { normalPriceSize: 36, oldGreyPriceSize: 26.5 } : undefined;

export const getShippingIndicatorProps = (variant?: string) =>
  isLarge(variant) ? { height: 32, size: 20, fontSize: 12 } : { height: 25, size: 16, fontSize: 10 };

export const GRID_GAP = 8;
export const LEGACY_GRID_EDGE = 12;
const GRID_EDGE = 8;
const MAX_GRID_CARD_WIDTH = 228;

/** Two design-system cards side by side, centred on a wide screen. */
export function getUiLibraryProductCardGridLayout(screenWidth: number) {
  const cardWidth = Math.min(Math.max((screenWidth - 2 * GRID_EDGE - GRID_GAP) / 2, 0), MAX_GRID_CARD_WIDTH);
  return { cardWidth, horizontalPadding: Math.max((screenWidth - 2 * cardWidth - GRID_GAP) / 2, GRID_EDGE) };
}
