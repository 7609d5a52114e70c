// No screen uses this yet.

import { List } from 'kad-ui-library';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { Product } from '../../../shop/catalogue/product';
import { HorizontalLineDivider, StyledDivider } from '../../../ui/dividers';
import { type SortAndFilterButtonsProps, SortAndFilterHeader } from '../filters/SortAndFilterHeader';
import { ProductSearchResultListItem, type ResultRowOptions } from './ProductSearchResultListItem';

interface ListOptions extends ResultRowOptions {
  /** The customer has begun to scroll. */
  addSearchTermToRecentSearches?: () => void;
}

/** Products as compact rows. */
function ProductSearchResultList({
  products,
  addSearchTermToRecentSearches,
  ...row
}: ListOptions & { products: Product[] }) {
  function startDrag() {
    addSearchTermToRecentSearches?.();
    Keyboard.dismiss();
  }
  return (
    <List
      data={products}
      renderItem={({ item, index }) => <ProductSearchResultListItem {...row} product={{ ...item, position: index }} />}
      ItemSeparatorComponent={Separator}
      showsVerticalScrollIndicator={false}
      onScrollBeginDrag={startDrag}
    />
  );
}

const Separator = () => <StyledDivider />;

interface ProductSearchResultSectionProps extends ListOptions, SortAndFilterButtonsProps {
  searchResults: Product[];
  productCount: number;
}

export function ProductSearchResultSection({
  searchResults,
  productCount,
  filterIsActive,
  sortIsActive,
  onSortButtonPressed,
  onFilterButtonPressed,
  ...list
}: ProductSearchResultSectionProps) {
  return (
    <View style={styles.section}>
      <SortAndFilterHeader
        productCount={productCount}
        filterIsActive={filterIsActive}
        sortIsActive={sortIsActive}
        onSortButtonPressed={onSortButtonPressed}
        onFilterButtonPressed={onFilterButtonPressed}
      />
      <HorizontalLineDivider />
      <ProductSearchResultList {...list} products={searchResults} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { flex: 1 } });
