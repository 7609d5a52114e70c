/*
 * Lets the customer pick from products that were handed over by the opening screen, or fetches
 * them if there were none. The handed products stand in front of the pages loaded later, until a
 * sort or a filter replaces them. Requests go by a named source, such as a search term, or else by
 * product ids.
 */
import { pluralize, type ScreenProps } from 'kad-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import { AddToBasketJourney } from '../../../analytics/constants';
import { DEFAULT_PRODUCTS_LIST_COUNT } from '../../../constants';
import { getProductListSource } from '../../../shop/catalogue/filters/listParams';
import { useProductsFilter } from '../../../shop/catalogue/filters/useProductsFilter';
import { Heading } from '../../../ui/text/Heading';
import type { MyShopProductListParams } from '../screens';
import { ShopPage } from '../ui/ShopPage';
import { loadMoreOf } from './paging';
import { SortableProducts } from './SortableProducts';

/** All products of a rail or of a voice search, to pick for a list. */
export function MyShopProductListScreen({
  route: { params },
}: ScreenProps<'kad-module-rushko-MyShopProductListScreen'>) {
  const { searchTerm, isMyListAddProduct, isEditMyList } = params;
  // The key makes a new search term mount a fresh component, which drops the handed products and
  // the filter state of the earlier term.
  return (
    <ShopPage searchTerm={searchTerm} isMyListAddProduct={isMyListAddProduct} isEditMyList={isEditMyList}>
      <Products key={searchTerm} {...params} />
    </ShopPage>
  );
}

function Products(params: MyShopProductListParams) {
  const { products = [], productCount = 0, searchTerm, productFilterId, productListId, displayCategory } = params;
  const { heading, addToBasketJourney, component, originalProduct, isMyListAddProduct, isEditMyList } = params;
  const list = useProductsFilter();
  // They count as the first page, until a sort or a filter asks for that anew.
  const [handedIn, setHandedIn] = useState(products);
  // Product ids are used only if none of these names a source; they then come from the route or,
  // failing that, from the products handed in.
  const named = { searchTerm, productFilterId, productListId, displayCategory };
  const source = getProductListSource(named)
    ? named
    : { productIds: params.productIds ?? products.map(({ id }) => id) };
  // With 20 products handed in out of 60, the count is 60 while the list has no total; after a
  // request the list's own total takes over.
  const count = handedIn.length > 0 && !list.totalCount ? productCount : list.totalCount;

  const loadPage = (page: number) => list.handleGetProductsFilter({ ...source, page });
  // Asks for page 0 only if nothing was handed in, and only at mount, as the effect has no
  // dependencies.
  const start = useEffectEvent(() => void (products.length === 0 && loadPage(0)));
  useEffect(() => start(), []);

  // Before the first own request the handed products stand for page 0, so page 1 comes next,
  // provided that the total exceeds one page. After that the list knows its own page and
  // `loadMoreOf` goes on from there.
  function loadMore() {
    if (list.activeParams) loadMoreOf(list);
    else if (productCount > DEFAULT_PRODUCTS_LIST_COUNT) loadPage(1);
  }

  return (
    <SortableProducts
      list={list}
      source={source}
      products={handedIn.length > 0 ? [...handedIn, ...list.products] : list.products}
      productCount={count}
      loadProducts={loadMore}
      onReplace={() => setHandedIn([])}
      heading={heading && !list.loading && <Heading text={`${count} ${pluralize('product', count)}`} />}
      filterJourney={AddToBasketJourney.MyShopMyProducts}
      isRadio
      {...{ addToBasketJourney, component, originalProduct, isMyListAddProduct, isEditMyList }}
    />
  );
}
