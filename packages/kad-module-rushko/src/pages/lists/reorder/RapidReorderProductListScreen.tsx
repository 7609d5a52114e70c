/*
 * Shows the products of one earlier order and offers to add them all to the basket. The products
 * are fetched by id and combined with the order into lines that carry the ordered weights. The
 * grid draws these lines in the sequence that suits the chosen sort, while the button below takes
 * them as they are.
 */
import type { Order } from 'kad-contracts/orders';
import type { ScreenProps } from 'kad-engine';
import { useEffect } from 'react';
import { AddToBasketJourney, AnalyticsEventTypes } from '../../../analytics/constants';
import { autosetOrderProductsSelectedWeight } from '../../../customer/orders/rules/reorder';
import { useProductsFilter } from '../../../shop/catalogue/filters/useProductsFilter';
import { EmptySearchResults } from '../../search/results/EmptySearchResults';
import { AddAllToBasket } from '../products/AddAllToBasket';
import { SortableProducts } from '../products/SortableProducts';
import { ShopPage } from '../ui/ShopPage';
import { REORDER_REQUEST, REORDER_SOURCE } from './request';

/** One earlier order, to put back into the basket with its quantities and weights. */
export function RapidReorderProductListScreen({
  route,
}: ScreenProps<'kad-module-rushko-RapidReorderProductListScreen'>) {
  // The order's id serves as key below, so another order starts with a fresh list and keeps no
  // sort or filter.
  const { order, productIds = [] } = route.params;
  return (
    <ShopPage isInTab>
      <OrderProducts key={order?.id} order={order} productIds={productIds} />
    </ShopPage>
  );
}

function OrderProducts({ order, productIds }: { order?: Order; productIds: string[] }) {
  const list = useProductsFilter();
  const { handleGetProductsFilter, products, activeParams } = list;
  // The limit equals the number of ids, so the order fits on one page: with 12 ids and a total of
  // 12, `loadMoreOf` finds 12 not below 12 and asks for nothing more.
  useEffect(() => {
    handleGetProductsFilter({ ...REORDER_REQUEST, productIds, limit: productIds.length });
  }, [handleGetProductsFilter, productIds]);

  // The lines come in the order's own sequence, which would undo a sort that the customer has chosen.
  const lines = autosetOrderProductsSelectedWeight(order, products);
  // While the initial sort is in force the order's sequence stays. Otherwise the fetched products
  // lead: for products b, a and lines a, b the result is b, a. A product without a line drops out.
  const shown =
    activeParams?.selectedOption === REORDER_REQUEST.selectedOption
      ? lines
      : products.flatMap(({ id }) => lines.filter(({ product }) => product.id === id));

  // Missing `activeParams` counts as loading, because the first render comes before the effect has
  // made its request and would otherwise pass for an empty result. The button gets `lines` and not
  // `shown`, as the sequence matters only to the grid.
  return (
    <>
      <SortableProducts
        list={list}
        source={{ ...REORDER_SOURCE, productIds, limit: productIds.length }}
        products={shown.map(({ product }) => product)}
        loading={list.loading || !activeParams}
        filterJourney={AddToBasketJourney.MyShopMyOrder}
        addToBasketJourney={AddToBasketJourney.MyShopMyOrder}
        noDataComponent={() => <EmptySearchResults />}
      />
      <AddAllToBasket lines={lines} event={AnalyticsEventTypes.ADD_ALL_TO_CART_RAPID_REORDER} section="Rapid Reorder" />
    </>
  );
}
