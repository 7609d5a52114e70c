import { List, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import type { Product } from '../../../shop/catalogue/product';
import { MemoizedProductCard, type ProductCardProps } from '../card/ProductCard';

interface CardRowProps
  extends Pick<
    ProductCardProps,
    'component' | 'onClose' | 'amendOrderGroupId' | 'addToBasketJourney' | 'isInMyShopTab' | 'trackSelectedMacroFilters'
  > {
  products: Product[];
}

/** The cards of a rail. Each reads its own basket line, so a plus renders no other card and not the row. */
export function CardRow({ products, ...card }: CardRowProps) {
  return (
    <List
      horizontal
      data={products.map((product, position) => ({ ...product, position }))}
      keyExtractor={({ id }, index) => `${id}-${index}`}
      renderItem={({ item }) => <MemoizedProductCard key={item.id} {...card} product={item} />}
      ItemSeparatorComponent={ItemSeparator}
      // Two or three cards beyond the edge, and those on screen in one go.
      drawDistance={200}
      overrideProps={{ initialDrawBatchSize: 4 }}
      contentContainerStyle={styles.row}
    />
  );
}

export function ItemSeparator({ separatorWidth = 8 }: { separatorWidth?: number }) {
  return <View style={{ width: separatorWidth }} />;
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: theme.margin, paddingBottom: theme.margin },
});
