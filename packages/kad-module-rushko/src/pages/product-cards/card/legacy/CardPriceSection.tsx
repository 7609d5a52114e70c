/*
 * Draws the price row of the package's own card from the figures of getProductCardPricing. The
 * price to pay comes first, and the old one follows it struck through when the deal calls for it.
 * Sizes that are passed in win; without them, the font shrinks with the length of the price.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { priceDigitsLength, removeNonNumericChars } from '../../../../shop/catalogue/prices';
import type { Product } from '../../../../shop/catalogue/product';
import { getProductCardPricing } from '../cardPricing';
import type { PriceSizes } from '../cardSizes';
import { PriceDisplay } from '../PriceDisplay';

/** What the product costs, what it cost before its deal, and its price per kilogram. */
export function CardPriceSection({ product, sizes }: { product: Product; sizes?: PriceSizes }) {
  const { currencySymbol, standardPrice, ...pricing } = getProductCardPricing(product);
  // Only a missing deal price gives way to the standard one; a deal price of 0 is shown as 0.
  const price = pricing.savingsAndPromotionalPrice ?? standardPrice;
  return (
    <View>
      <View style={styles.prices}>
        <PriceDisplay
          price={price}
          currencySymbol={currencySymbol}
          size={sizes?.normalPriceSize ?? 18 - shrinkage(price)}
          color={pricing.savingsAndPromotionalColor}
        />
        {pricing.showStandardPrice && (
          <PriceDisplay
            price={standardPrice}
            currencySymbol={currencySymbol}
            size={sizes?.oldGreyPriceSize ?? 13 - shrinkage(product.price)}
            color={theme.colors.skyDark}
            strikeThrough
            top={30}
          />
        )}
      </View>
      {!!pricing.weightedPriceLabel && <CustomText value={pricing.weightedPriceLabel} style={styles.perKilogram} />}
    </View>
  );
}

/** Prices of a thousand rands and more are set a point smaller for each further digit. */
function shrinkage(price: number) {
  // Two decimals are always counted, so 999.99 has five digits and keeps its size. 1299.00 has six
  // and goes from 18 to 17, 12999.00 has seven and goes to 16. The cap of 2 stops longer prices
  // from becoming smaller still.
  return Math.min(Math.max(priceDigitsLength(removeNonNumericChars(price.toFixed(2))) - 5, 0), 2);
}

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  perKilogram: { fontSize: 10, lineHeight: 12, fontFamily: Fonts.OpenSansBold700, color: theme.colors.greyLightest },
});
