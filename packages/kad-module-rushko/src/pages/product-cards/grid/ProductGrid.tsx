import { ButtonVariant } from 'kad-engine';
import { Button, List, type ListRef, theme } from 'kad-ui-library';
import { type ReactNode, type Ref, useRef, useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { AnalyticsEventTypes, SEARCH_TERM_NOT_FOUND } from '../../../analytics/constants';
import { customerOfEvent } from '../../../analytics/identity';
import { DEFAULT_PRODUCTS_LIST_COUNT } from '../../../constants';
import { returnToList } from '../../../customer/lists/listItems';
import type { Product } from '../../../shop/catalogue/product';
import { handleSearchBehavior, handleSearchEventTracking } from '../../../shop/catalogue/screenEvents';
import { useSponsoredProductImpressionTracking } from '../../../shop/catalogue/sponsored';
import { deliveryActions, deliveryState } from '../../../store';
import { ActiveProductProvider } from '../../../ui/activeProduct';
import { type OpenSheet, ProductSheets } from '../card/ProductSheets';
import { GridSkeleton } from '../PageSkeleton';
import { CouldNotLoadMore } from './CouldNotLoadMore';
import { GridCard, type GridOptions } from './GridCard';
import { GridCell } from './GridCell';

const { colors } = theme;

export interface ProductGridProps extends GridOptions {
  products: Product[];
  loading?: boolean;
  /** Asks for the next page. */
  loadProducts: () => void;
  /** The next page did not come. "Retry" calls `onRetry`, or else `loadProducts`. */
  loadFailed?: boolean;
  onRetry?: () => void;
  /** So many were taken out of the list, and are missing from a full page. */
  removedProductsCount?: number;
  headerComponent?: () => ReactNode;
  noDataComponent?: () => ReactNode;
  activityIndicatorSize?: 'small' | 'large';
  productGridRef?: Ref<ListRef<Product>>;
  /** Reports what the customer does with the results of `searchTerm`. */
  isProductSearch?: boolean;
}

/** Products in two columns. The screen owns the list and its paging; the grid, what happens on the cards. */
export function ProductGrid({
  products,
  loading,
  loadProducts,
  loadFailed,
  onRetry,
  removedProductsCount = 0,
  headerComponent,
  noDataComponent,
  activityIndicatorSize = 'small',
  productGridRef,
  isProductSearch,
  ...options
}: ProductGridProps) {
  const { searchTerm } = options;
  const [sheet, setSheet] = useState<OpenSheet>();
  const { onViewableItemsChanged, impressionViewabilityConfig } = useSponsoredProductImpressionTracking();
  const lastExtended = useRef<Product[]>(undefined);
  const isListMarked = useRef(false);

  /** A page that brings nothing leaves the list as it is, which ends the asking. */
  function askForMore() {
    const hasFullPage = products.length >= Math.max(DEFAULT_PRODUCTS_LIST_COUNT - removedProductsCount, 1);
    if (loading || !hasFullPage || lastExtended.current === products) return;
    lastExtended.current = products;
    loadProducts();
  }

  function markListAsEdited() {
    if (!isListMarked.current) deliveryActions().myList.updateIsUnsavedChangedForListAction(true);
    isListMarked.current = true;
  }

  function trackSearchBehaviour(event: AnalyticsEventTypes, product?: Product) {
    if (!isProductSearch) return;
    const isReported = deliveryState().analytics.hasSearchBehaviourEventTriggered;
    handleSearchBehavior(products, isReported, event, searchTerm, product?.position, product?.id);
  }

  function startDrag() {
    Keyboard.dismiss();
    if (!isProductSearch) return;
    trackSearchBehaviour(AnalyticsEventTypes.SEARCH_BEHAVIOUR_ABANDONED_TAP_SCROLL);
    handleSearchEventTracking(AnalyticsEventTypes.SCROLL_SEARCH_EVENT, {
      ...customerOfEvent(),
      searchTerm: searchTerm || SEARCH_TERM_NOT_FOUND,
    });
  }

  const isEmpty = products.length === 0 && !loading;
  return (
    <View style={styles.grid}>
      <ActiveProductProvider>
        {isEmpty ? (
          <>
            {headerComponent?.()}
            <View style={styles.empty}>{noDataComponent?.()}</View>
          </>
        ) : (
          <List
            ref={productGridRef}
            data={products}
            numColumns={2}
            keyExtractor={({ id }, index) => `${index}-${id}`}
            renderItem={({ item, index }) => (
              <GridCell index={index} productId={item.id}>
                <GridCard
                  {...options}
                  item={item}
                  position={index}
                  onOpenSheet={setSheet}
                  onTouched={markListAsEdited}
                  onSearchBehaviour={trackSearchBehaviour}
                />
              </GridCell>
            )}
            ListHeaderComponent={<View>{headerComponent?.()}</View>}
            ListFooterComponent={
              products.length === 0 ? (
                <GridSkeleton />
              ) : (
                <View style={styles.footer}>
                  {loading && (
                    <ActivityIndicator
                      size={activityIndicatorSize}
                      color={colors.greyLight}
                      accessibilityLabel="Loading"
                    />
                  )}
                  {!loading && loadFailed && <CouldNotLoadMore onRetry={onRetry ?? loadProducts} />}
                </View>
              )
            }
            onEndReached={askForMore}
            onEndReachedThreshold={0.6}
            onScrollBeginDrag={startDrag}
            onScrollEndDrag={Keyboard.dismiss}
            viewabilityConfig={impressionViewabilityConfig}
            onViewableItemsChanged={onViewableItemsChanged}
          />
        )}
      </ActiveProductProvider>
      {options.isMyListAddProduct && (
        <View style={styles.returnToList}>
          <Button
            title="Return to List"
            variant={ButtonVariant.PrimaryAction}
            onPress={() => returnToList(options.isEditMyList)}
          />
        </View>
      )}
      <ProductSheets
        sheet={sheet}
        onChange={setSheet}
        amendOrderGroupId={options.amendOrderGroupId}
        trackSelectedMacroFilters={options.trackSelectedMacroFilters}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flex: 1, backgroundColor: colors.skyLight },
  empty: { flex: 1, justifyContent: 'center' },
  footer: { paddingVertical: 30 },
  returnToList: { padding: 15, borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: colors.white },
});
