import type { MacroFilterOption } from 'kad-contracts/catalogue';
import { CouldNotLoad, MessagePage, useStoreState } from 'kad-engine';
import { magnifierLine } from 'kad-ui-library/artwork';
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { AddToBasketJourney } from '../../../analytics/constants';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import type { ProductListParams } from '../../../shop/catalogue/filters/listParams';
import { getSelectedMacroFilterIds } from '../../../shop/catalogue/filters/macroFilters';
import { ProductGrid } from '../../product-cards/grid/ProductGrid';
import { FilterModal } from '../filters/FilterModal';
import { SortAndFilterHeaderWithMacroFilters } from '../filters/SortAndFilterHeaderWithMacroFilters';
import { SortModal } from '../filters/SortModal';
import { handleProductsSort } from '../searchParams';
import { type ProductList, withHeaderFilters } from './headerFilters';
import { ResultsTally } from './ResultsTally';

type GridProps = ComponentProps<typeof ProductGrid>;

interface ProductResultsProps extends Omit<GridProps, 'products' | 'loading' | 'loadProducts'> {
  list: ProductList;
  /** What the list shows, without its filters and order. */
  source: ProductListParams;
  /** Under "No results found". */
  emptyHint: string;
}

/** A product list with its sort and filter controls. Its screen asks for the first page; all later requests are made here. */
export function ProductResults({ list, source, emptyHint, ...grid }: ProductResultsProps) {
  const { products, totalCount, activeParams, error } = list;
  const hasUiLibraryCards = useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableUiLibraryProductCard));
  const [openSheet, setOpenSheet] = useState<'sort' | 'filter'>();
  const [macroFilterOptions, setMacroFilterOptions] = useState<MacroFilterOption[]>();
  const isLoading = list.loading || (!activeParams && products.length === 0);

  const gridRef: GridProps['productGridRef'] = useRef(null);
  useEffect(() => {
    if (activeParams?.page === 0) gridRef.current?.scrollToOffset({ offset: 0, animated: true });
  }, [activeParams]);

  const open = (sheet: typeof openSheet) => {
    Keyboard.dismiss();
    setOpenSheet(sheet);
  };
  const closeSheet = () => setOpenSheet(undefined);
  const filter = (params: ProductListParams) => list.handleFilter({ ...params, ...source, page: 0 });

  return (
    <>
      <SortAndFilterHeaderWithMacroFilters
        sortIsActive={list.sortIsActive}
        filterIsActive={list.filterIsActive}
        onSortButtonPressed={() => open('sort')}
        onFilterButtonPressed={() => open('filter')}
        macroFilterOptions={macroFilterOptions}
        selectedMacroFilterIds={getSelectedMacroFilterIds(activeParams?.selectedFilters)}
        onMacroFilterChange={(ids) =>
          filter({ selectedFilters: withHeaderFilters(activeParams?.selectedFilters, ids) })
        }
      />
      {error && products.length === 0 ? (
        <CouldNotLoad onRetry={list.retry} />
      ) : (
        <ProductGrid
          {...grid}
          productGridRef={gridRef}
          products={products}
          loading={isLoading}
          loadProducts={() => activeParams && list.loadNextPage()}
          loadFailed={!!error}
          onRetry={list.retry}
          headerComponent={() => (
            <ResultsTally productCount={totalCount} useUiLibraryProductCard={!!hasUiLibraryCards} />
          )}
          noDataComponent={() =>
            !isLoading && <MessagePage drawing={magnifierLine} title="No results found" text={emptyHint} />
          }
        />
      )}
      <FilterModal
        {...source}
        visible={openSheet === 'filter'}
        onCloseButtonPressed={closeSheet}
        handleFilter={filter}
        activeParams={activeParams}
        productCount={totalCount}
        isLoading={isLoading}
        filterOptions={list.filterOptions}
        journey={AddToBasketJourney.SearchResults}
        onMacroFilterOptionsFetched={setMacroFilterOptions}
      />
      <SortModal
        visible={openSheet === 'sort'}
        onCloseButtonPressed={closeSheet}
        handleSort={(params) => handleProductsSort(params, { ...activeParams, ...source }, list.handleSort)}
        activeParams={activeParams}
      />
    </>
  );
}
