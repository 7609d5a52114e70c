/*
 * Draws the price block of a product card: the amount to pay, if asked the struck-through standard
 * price beside it, and a line of text below. Sizes come from the card's variant and the two
 * amounts are drawn by `PriceAmount`. The parts stand in a fragment, so the parent decides how the
 * row and the line are stacked.
 */
import { StyleSheet, View } from 'react-native';
import { Fonts } from '../fonts';
import { addPrefix } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { getCardPriceSizes, getStruckCentsSize, getWeightedPriceLabelTypography } from './cardSizes';
import { PriceAmount } from './PriceAmount';
import type { ProductCardVariant } from './productCardEnums';

/** Amounts are in rands, with the cents as decimals. */
export interface ProductPrice {
  currencySymbol?: string;
  standardPrice: number;
  /** What there is to pay while a deal or promotion runs; 0 is a price too. */
  savingsAndPromotionalPrice?: number;
  /** Shows the standard price struck through as well. */
  showStandardPrice?: boolean;
  primaryColor?: string;
  secondaryColor?: string;
  /**
   * Colours the main amount whenever it is set, even if there is no promotional price.
   */
  savingsAndPromotionalColor?: string;
  /** A line under the prices, such as the price per kilogram. */
  weightedPriceLabel?: string;
}

interface PriceDisplayProps extends ProductPrice {
  variant?: ProductCardVariant;
  baseTestId?: string;
}

/**
 * The main amount falls back with `??`, so a promotional price of 0 is shown as 0.00 and does not
 * turn into the standard price. `showStandardPrice` is a switch of its own: without a promotional
 * price it shows the same amount twice, once plain and once struck through.
 */
export function PriceDisplay({
  currencySymbol,
  standardPrice,
  savingsAndPromotionalPrice,
  showStandardPrice,
  primaryColor = theme.colors.charcoalbase,
  secondaryColor = theme.colors.skyDark,
  savingsAndPromotionalColor,
  weightedPriceLabel,
  variant,
  baseTestId,
}: PriceDisplayProps) {
  // `primary` is the size of the amount to pay, `secondary` that of the struck-through one.
  const { primary, secondary } = getCardPriceSizes(variant);
  return (
    <>
      <View style={styles.prices}>
        <PriceAmount
          price={savingsAndPromotionalPrice ?? standardPrice}
          size={primary}
          color={savingsAndPromotionalColor || primaryColor}
          currencySymbol={currencySymbol}
          testID={addPrefix('price-display-primary', baseTestId)}
        />
        {showStandardPrice ? (
          <PriceAmount
            strikeThrough
            price={standardPrice}
            size={secondary}
            centsSize={getStruckCentsSize(variant)}
            color={secondaryColor}
            currencySymbol={currencySymbol}
            testID={addPrefix('price-display-secondary', baseTestId)}
          />
        ) : null}
      </View>
      {weightedPriceLabel ? (
        <CustomText
          value={weightedPriceLabel}
          testID={addPrefix('price-display-weighted-price-label', baseTestId)}
          style={[styles.weightedPrice, getWeightedPriceLabelTypography(variant)]}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', alignItems: 'flex-end', width: '100%' },
  weightedPrice: { fontFamily: Fonts.OpenSansBold700, color: theme.colors.greyLightest },
});
