/*
 * Shows one saved list with its products, and lets the customer edit it, invite friends or add
 * everything to the basket. The list comes from the route's params; its product ids are sent to
 * the products filter, whose state feeds the count, the grid and the basket button. The request
 * starts once per mounting of the inner component, so its `key` is what brings a changed list to a
 * new request.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { MyList } from 'kad-contracts/lists';
import { CouldNotLoad, MessagePage, type ScreenProps, safeNavigate, trackAnalyticsEvent } from 'kad-engine';
import { bagLine } from 'kad-ui-library/artwork';
import { useEffect, useEffectEvent } from 'react';
import { AddToBasketJourney, AddToBasketType, AnalyticsEventTypes } from '../../../analytics/constants';
import { customerOfEvent } from '../../../analytics/identity';
import { getInvitedFriends } from '../../../customer/lists/listActions';
import { productIdsOf } from '../../../customer/lists/rules';
import { PRODUCT_LIST_PAGE_PATH } from '../../../shop/catalogue/api';
import { useProductsFilter } from '../../../shop/catalogue/filters/useProductsFilter';
import type { Product } from '../../../shop/catalogue/product';
import { getSmallestWeightRange } from '../../../shop/catalogue/weights';
import { deliveryActions } from '../../../store';
import { ProductGrid } from '../../product-cards/grid/ProductGrid';
import { AddAllToBasket } from '../products/AddAllToBasket';
import { loadMoreOf } from '../products/paging';
import { ShopPage } from '../ui/ShopPage';
import { EditMyListHeader, InviteAndEditHeader } from './headers';

export function ViewMyList({ route }: ScreenProps<'kad-module-rushko-ViewMyList'>) {
  const { myList } = route.params;
  // Tied to focus and not to mounting, since a page can stay mounted under another one and be
  // returned to.
  useFocusEffect(() => {
    deliveryActions().myList.discardWorkingCopy();
  });
  return (
    <ShopPage>
      <EditMyListHeader myList={myList} />
      {/* A toast can return to this page with another list, or with one more product. */}
      <ViewMyListProducts key={[myList.id, ...productIdsOf(myList)].join()} myList={myList} />
    </ShopPage>
  );
}

/**
 * Remounted when its key changes. A list "a" with products 1 and 2 has the key "a,1,2"; with
 * product 3 added it becomes "a,1,2,3", and a fresh component loads the products anew. Without the
 * key the old products would stay.
 */
function ViewMyListProducts({ myList }: { myList: MyList }) {
  const list = useProductsFilter();
  // A list without product ids does not wait, so the grid is not held in its loading state for it.
  // `error` is used twice below: as the grid's `loadFailed`, and to choose between a retry and the
  // empty-list message when there is nothing to show.
  const { products, error } = list;
  // A list is not called empty while its products are on their way. The first request follows the first drawing.
  const isWaiting = productIdsOf(myList).length > 0 && (list.loading || !list.activeParams);

  // An effect event reads the values of the latest render, which lets the effect below keep an
  // empty dependency list and run on mounting alone.
  const open = useEffectEvent(async () => {
    getInvitedFriends(myList);
    // Set before the request, so that the mapping is in place when the first products arrive.
    list.setPostFetchMapFuncRef(withSmallestWeight);
    await list.handleGetProductsFilter({
      productIds: productIdsOf(myList),
      url: PRODUCT_LIST_PAGE_PATH,
      showNotRangedProducts: true,
      showAllDisplayVariants: true,
    });
    // Sent after the request has settled, not when the page opens; a rejected request would skip
    // it.
    trackAnalyticsEvent(AnalyticsEventTypes.LIST_VIEW, { uuid: customerOfEvent().uuid, list_name: myList.Name ?? '' });
  });
  // `void` drops the promise, because React takes what an effect returns for its clean-up
  // function.
  useEffect(() => void open(), []);

  return (
    <>
      <InviteAndEditHeader
        productCount={list.totalCount}
        onEditButtonPressed={() => safeNavigate('kad-module-rushko-EditMyList')}
        onInviteButtonPressed={() => safeNavigate('kad-module-rushko-InviteFriendsScreen', { myList })}
      />
      <ProductGrid
        isViewMyList
        products={products}
        loading={isWaiting}
        loadProducts={() => loadMoreOf(list)}
        loadFailed={!!error}
        onRetry={list.retry}
        activityIndicatorSize="large"
        addToBasketJourney={AddToBasketJourney.MyShopMyLists}
        noDataComponent={() =>
          error ? (
            <CouldNotLoad onRetry={list.retry} />
          ) : (
            <MessagePage
              drawing={bagLine}
              title="No Products Yet. You Can Edit Your List To Add New Products!"
              titleTransform="uppercase"
            />
          )
        }
      />
      <AddAllToBasket
        disabled={products.length === 0}
        lines={products.map((product) => ({ product, quantity: 1 }))}
        event={AnalyticsEventTypes.ADD_ALL_TO_CART_MY_LIST}
        section="List"
        addToBasketType={AddToBasketType.AddAllToBasket}
      />
    </>
  );
}

/**
 * Preselects the smallest range for a product sold by variable weight, in a copy, so the fetched
 * object is not altered. A product with missing or empty options is returned as it is.
 */
const withSmallestWeight = (product: Product): Product =>
  product.variableWeightOptions?.length
    ? { ...product, selectedWeightRange: getSmallestWeightRange(product.variableWeightOptions) }
    : product;
