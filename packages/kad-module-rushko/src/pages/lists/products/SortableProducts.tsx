import { CouldNotLoad } from 'kad-engine';
import { type ReactNode, useState } from 'react';
import type { ProductListParams } from '../../../shop/catalogue/filters/listParams';
import { ProductGrid, type ProductGridProps } from '../../product-cards/grid/ProductGrid';
import { FilterModal } from '../../search/filters/FilterModal';
import { SortAndFilterHeader } from '../../search/filters/SortAndFilterHeader';
import { SortModal } from '../../search/filters/SortModal';
import { loadMoreOf, type ProductList, resultsText } from './paging';

interface SortableProductsProps extends Partial<ProductGridProps> {
  list: ProductList;
  /** What the list shows, and all that each of its requests carries. */
  source: ProductListParams;
  /** Goes into the analytics event of an applied filter. */
  filterJourney: string;
  /** Shown in place of the list's own count. */
  productCount?: number;
  /** Above the count and the two buttons. */
  banner?: ReactNode;
  /** Under the count and the two buttons. */
  heading?: ReactNode;
  /** Called when a sort or a filter starts the list anew. */
  onReplace?: () => void;
}

/** A grid with "Sort" and "Filter". Its screen asks for the first page; all later requests are made here. */
export function SortableProducts(props: SortableProductsProps) {
  const { list, source, filterJourney, productCount, banner, heading, onReplace, noDataComponent, ...grid } = props;
  const { activeParams, error, loading } = list;
  const count = productCount ?? list.totalCount;
  const [openSheet, setOpenSheet] = useState<'sort' | 'filter'>();
  const closeSheet = () => setOpenSheet(undefined);

  function sort(choice: ProductListParams) {
    onReplace?.();
    list.resetProductsFilterData();
    list.handleSort({ ...choice, ...source });
  }

  function filter(change: ProductListParams) {
    onReplace?.();
    list.handleFilter({ ...change, ...source, page: 0 });
  }

  return (
    <>
      <ProductGrid
        products={list.products}
        loading={loading}
        loadProducts={() => loadMoreOf(list)}
        loadFailed={!!error}
        onRetry={list.retry}
        removedProductsCount={list.removedProductsCount}
        headerComponent={() => (
          <>
            {banner}
            <SortAndFilterHeader
              heading={loading || (error && !count) ? ' ' : resultsText(count)}
              sortIsActive={list.sortIsActive}
              filterIsActive={list.filterIsActive}
              onSortButtonPressed={() => setOpenSheet('sort')}
              onFilterButtonPressed={() => setOpenSheet('filter')}
            />
            {heading}
          </>
        )}
        noDataComponent={error ? () => <CouldNotLoad onRetry={list.retry} /> : noDataComponent}
        {...grid}
      />
      <SortModal
        visible={openSheet === 'sort'}
        onCloseButtonPressed={closeSheet}
        handleSort={sort}
        activeParams={activeParams}
      />
      {openSheet === 'filter' && (
        <FilterModal
          {...source}
          visible
          onCloseButtonPressed={closeSheet}
          handleFilter={filter}
          activeParams={activeParams}
          productCount={count}
          isLoading={loading}
          journey={filterJourney}
        />
      )}
    </>
  );
}
