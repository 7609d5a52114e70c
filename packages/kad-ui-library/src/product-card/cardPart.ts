import type { ProductCardVariant } from './productCardEnums';

/** The props that the card hands to each of its sections. */
export interface CardPartProps {
  variant: ProductCardVariant;
  baseTestId: string;
  /** Hidden from screen readers, because the card's own label covers it. */
  isAriaHidden: boolean;
}
