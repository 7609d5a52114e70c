import type { ProductCardVariant } from './productCardEnums';

/** What the card tells each of its parts. */
export interface CardPartProps {
  variant: ProductCardVariant;
  baseTestId: string;
  /** The card's own label has said it already. */
  isSilent: boolean;
}
