import { handleApiSuccess, useLoad } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { AddToBasketJourney } from '../../../analytics/constants';
import { getRelatedProducts } from '../../../shop/catalogue/lookups';
import type { ProductCardProps } from '../../product-cards/card/ProductCard';
import { CardRow } from '../../product-cards/rails/CardRow';
import { SectionHeading } from '../SectionHeading';

interface RelatedProductsProps
  extends Pick<ProductCardProps, 'onClose' | 'amendOrderGroupId' | 'trackSelectedMacroFilters'> {
  productId: string;
}

export function RelatedProducts({ productId, ...card }: RelatedProductsProps) {
  const { data } = useLoad(['related products', productId], async () =>
    handleApiSuccess(await getRelatedProducts(productId)),
  );
  if (!data?.length) return null;
  return (
    <View style={styles.band}>
      <SectionHeading value="Related Products" style={styles.heading} />
      <CardRow {...card} products={data} addToBasketJourney={AddToBasketJourney.RelatedProducts} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { marginTop: 16, marginHorizontal: -theme.padding, backgroundColor: theme.colors.skyLighter },
  heading: { margin: theme.margin },
});
