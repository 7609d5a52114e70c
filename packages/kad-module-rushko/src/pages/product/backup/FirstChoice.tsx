import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { isWordedDeal } from '../../../shop/catalogue/bonusBuy';
import { ProductImageListItem } from '../../../shop/catalogue/ProductImageList';
import { getBonusBuyPrice } from '../../../shop/catalogue/prices';
import type { Product } from '../../../shop/catalogue/product';
import { viewBonusBuyDetail } from '../../../shop/catalogue/viewBonusBuyDetail';
import { StyledDivider } from '../../../ui/dividers';
import { SCREEN_HEIGHT } from '../../../ui/screenSize';
import { BonusBuyBadge, getDealBadge } from '../../product-cards/card/badges';
import { ProductPrice } from '../ProductPrice';

const { colors } = theme;

/** On a small phone the picture gives way to the suggestions. */
const PICTURE_SIZE = SCREEN_HEIGHT < 700 ? 90 : 150;

/** The product that needs a backup. An order's item comes without a price. */
export function FirstChoice({ product }: { product: Product }) {
  const badge = getDealBadge(product, true);
  const price = getBonusBuyPrice(product) ?? product.price;
  return (
    <>
      {product.isStockAvailable === false && (
        <CustomText
          value="The product you have selected is out of stock, please choose another product to replace it."
          style={styles.soldOut}
        />
      )}
      <StyledDivider />
      <View style={styles.row}>
        <ProductImageListItem product={product} size={PICTURE_SIZE} />
        <View style={styles.details}>
          <CustomText value={product.name} style={styles.name} />
          {badge && (
            <BonusBuyBadge
              {...badge}
              textSize={14}
              withChevron={isWordedDeal(product.bonusBuy)}
              onPress={() => viewBonusBuyDetail(product)}
            />
          )}
          {price > 0 && <ProductPrice product={product} price={price} />}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  soldOut: { marginHorizontal: theme.margin, marginBottom: 12, fontSize: 14, color: colors.greyLight },
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 8, paddingHorizontal: theme.padding },
  details: { flex: 1, gap: 8 },
  name: { fontSize: 16, fontFamily: Fonts.OpenSansBold700, color: colors.charcoalDark },
});
