import type { ProductCardAccessibility } from 'kad-ui-library';
import type { ReactNode } from 'react';
import type { DimensionValue } from 'react-native';
import type { Product } from '../../../shop/catalogue/product';
import type { PriceSizes } from './cardSizes';
import type { CardDelivery } from './useCardDelivery';

/** What both card bodies draw. */
export interface BodyProps {
  product: Product;
  isProductAvailable: boolean;
  isBackupSearch?: boolean;
  delivery: CardDelivery;
  showVitalityIcon: boolean;
  accessibility: ProductCardAccessibility;
  /** At the top right: a stepper or a radio button. */
  action?: ReactNode;
  /** Given in a grid, where the card fills its cell. */
  width?: DimensionValue;
  /** Dims all but the action. */
  showOverlay?: boolean;
  onPressOverlay?: () => void;
  onPress: () => void;
  onLongPress?: () => void;
  onDealPress: () => void;
}

/** What only the package's own body can show. */
export interface CardLook {
  /** "large", or else regular. */
  variant?: string;
  backgroundColor?: string;
  hideFlags?: boolean;
  /** In place of the variant's own. */
  priceSizes?: PriceSizes;
  /** A weighed product shows the price of a kilogram, not that of its first range. */
  pricesByKilogram?: boolean;
  borderColor?: string;
  /** A turning, glowing border in place of `borderColor`. */
  borderGradientColors?: string[];
  /** A chip on the card's top edge. */
  label?: string;
  labelColor?: string;
  chipBackgroundColor?: string;
  chipGradientColors?: string[];
  chipGradientAngle?: number;
  icon?: ReactNode;
}
