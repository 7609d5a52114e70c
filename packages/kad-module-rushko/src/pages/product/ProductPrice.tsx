import { formatAccessiblePrice } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { getDealFlags, shouldShowOldPrice } from '../../shop/catalogue/bonusBuy';
import type { Product } from '../../shop/catalogue/product';
import { getPromotionColor } from '../../shop/catalogue/promotionColor';
import { PriceDisplay } from '../product-cards/card/PriceDisplay';

/** A large price in the colour of the product's offer, beside the price without its deal. */
export function ProductPrice({ product, price }: { product: Product; price: number }) {
  const { currencySymbol, bonusBuy } = product;
  const { isOnPromotion, hasKudoSavingsPrice } = getDealFlags(product);
  const hasOldPrice = shouldShowOldPrice(bonusBuy);
  const label = formatAccessiblePrice(price) + (hasOldPrice ? `, was ${formatAccessiblePrice(product.price)}` : '');
  return (
    <View accessible role="group" accessibilityLabel={label} style={styles.row}>
      <PriceDisplay
        price={price}
        currencySymbol={currencySymbol}
        size={32}
        color={getPromotionColor(isOnPromotion, hasKudoSavingsPrice)}
      />
      {hasOldPrice && (
        <PriceDisplay
          price={product.price}
          currencySymbol={currencySymbol}
          size={16}
          color={theme.colors.skyDark}
          strikeThrough
          top={23}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' },
});
