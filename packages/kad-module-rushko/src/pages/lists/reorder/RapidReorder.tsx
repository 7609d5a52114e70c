/*
 * Pages through completed orders and draws each as a carousel headed by its date. The paged load
 * drives the page as a whole: an empty result or a first failure replaces the list, while later
 * loading and failures appear in its footer. Each carousel fetches its own products and keeps its
 * own failure, so one broken order leaves the others in place.
 */
import type { Order } from 'kad-contracts/orders';
import { CouldNotLoad, formatDateAs, usePagedLoad } from 'kad-engine';
import { dismissingByDrag, List, theme } from 'kad-ui-library';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AddToBasketType } from '../../../analytics/constants';
import { getCompletedOrders } from '../../../customer/orders/loading/pastOrders';
import { getCompletedOrderProducts } from '../../../customer/orders/rules/items';
import { autosetOrderProductsSelectedWeight } from '../../../customer/orders/rules/reorder';
import { SectionHeader } from '../../../ui/SectionHeader';
import { CouldNotLoadMore } from '../../product-cards/grid/CouldNotLoadMore';
import { RailSkeleton } from '../../product-cards/PageSkeleton';
import { ProductCarousel } from '../../product-cards/rails/ProductCarousel';
import { EmptyScreen } from '../EmptyScreen';
import { BannerWithImage } from '../ui/BannerWithImage';
import { ReorderPicture } from '../ui/pictures';
import { ShopPage } from '../ui/ShopPage';
import { REORDER_REQUEST } from './request';

/**
 * Small, since each order that is drawn makes a carousel with its own products.
 */
const ORDERS_PER_PAGE = 5;

/** Earlier orders, each as a rail of its products. */
export function RapidReorder() {
  // The paging hook is told how to fetch a page, find the next one and take the orders out of the
  // response; `items` is what the list below draws.
  const { items, isLoading, isLoadingMore, failure, loadMore, retry } = usePagedLoad(
    ['orders to reorder'],
    ({ page }) => getCompletedOrders(false, ORDERS_PER_PAGE, page),
    {
      firstPage: 0,
      // Page 0 with more to come gives 1; without more, `undefined` ends the paging.
      nextPage: ({ hasMorePages }, page) => (hasMorePages ? page + 1 : undefined),
      itemsOf: ({ completedOrders }) => completedOrders,
    },
  );

  const banner = (
    <BannerWithImage
      backgroundImage={<ReorderPicture isBanner />}
      backgroundColor="#1B8E8E"
      headingLineOne="rapid"
      headingLineTwo="reorder"
      body="Quickly reorder previous baskets in just a few simple taps."
    />
  );
  // Only reached without any orders. During the first load `isLoading` skips this branch, so the
  // list below shows the banner with the footer's spinner.
  if (items.length === 0 && !isLoading) {
    return (
      <ShopPage isInTab>
        {banner}
        {failure ? (
          <CouldNotLoad onRetry={retry} />
        ) : (
          <EmptyScreen
            heading="No Completed Orders yet"
            body="Once you have completed your first order, it will display here"
          />
        )}
      </ShopPage>
    );
  }
  // The index is part of the list key, so an order that turns up on two pages still gets distinct
  // keys. The threshold of 0.8 asks for the next page when the end is within 0.8 of a visible
  // length.
  return (
    <ShopPage isInTab>
      <List
        data={items}
        keyExtractor={({ id }, index) => `${index}-${id}`}
        renderItem={({ item }) => <RapidReorderOrderCarousel key={item.id} completedOrder={item} />}
        ListHeaderComponent={<View style={styles.header}>{banner}</View>}
        ListFooterComponent={
          <View style={styles.footer}>
            {(isLoading || isLoadingMore) && <ActivityIndicator color={theme.colors.greyLight} aria-label="Loading" />}
            {failure && <CouldNotLoadMore onRetry={retry} />}
          </View>
        }
        onEndReached={loadMore}
        onEndReachedThreshold={0.8}
        keyboardDismissMode={dismissingByDrag}
      />
    </ShopPage>
  );
}

/**
 * An order without products draws nothing, and that is checked before the failure, so no heading
 * stands alone.
 */
function RapidReorderOrderCarousel({ completedOrder: order }: { completedOrder: Order }) {
  // A failure takes the carousel off the screen. Retrying only resets this flag, which mounts a
  // new carousel that starts over.
  const [hasFailed, setHasFailed] = useState(false);
  const productIds = getCompletedOrderProducts(order);
  const heading = formatDateAs(order.createdOn, 'd MMMM yyyy', '');
  if (productIds.length === 0) return null;
  if (hasFailed) {
    return (
      <>
        <SectionHeader heading={heading} />
        <CouldNotLoadMore message="We couldn't load these products." onRetry={() => setHasFailed(false)} />
      </>
    );
  }
  // The weight ranges come from the order: each fetched product is matched with it, and only the
  // `product` of each resulting line is passed on, without the quantity.
  return (
    <ProductCarousel
      isInMyShopTab
      order={order}
      carouselHeading={heading}
      productIds={productIds}
      numberOfComponentsToShow={4}
      additionalFilterParams={REORDER_REQUEST}
      setWeightRange={(products) => autosetOrderProductsSelectedWeight(order, products).map(({ product }) => product)}
      addToBasketJourney={AddToBasketType.Reorder}
      placeholder={<RailSkeleton />}
      onLoadFailed={() => setHasFailed(true)}
    />
  );
}

const styles = StyleSheet.create({ header: { marginBottom: 16 }, footer: { paddingVertical: 24 } });
