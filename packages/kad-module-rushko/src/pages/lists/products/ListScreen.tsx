/*
 * Shows one of two product lists under a banner, chosen by a route parameter. Each branch first
 * needs product ids, taken from completed orders or from the stored favourites, and then lets the
 * product filter hook fetch the products for them. Both end in the same component, which picks
 * between an empty message, a spinner and a sortable grid. As long as the ids are missing, the
 * banner stands above a spinner or a retry.
 */
import { CouldNotLoad, type ScreenProps, useLoad } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { AddToBasketJourney } from '../../../analytics/constants';
import { getCompletedOrders } from '../../../customer/orders/loading/pastOrders';
import { getProductIdsFromCompletedOrders } from '../../../customer/orders/rules/items';
import { PRODUCT_LIST_PAGE_PATH } from '../../../shop/catalogue/api';
import { useProductsFilter } from '../../../shop/catalogue/filters/useProductsFilter';
import { useMissingFavourites } from '../../../shop/catalogue/useFavourites';
import { useDelivery } from '../../../store';
import { EmptySearchResults } from '../../search/results/EmptySearchResults';
import { EmptyScreen } from '../EmptyScreen';
import { HeartIconMyShop } from '../icons';
import { BannerWithImage } from '../ui/BannerWithImage';
import { RegularsPicture, SaveForLaterPicture } from '../ui/pictures';
import { ShopPage } from '../ui/ShopPage';
import { ScreenToShow } from './openListScreen';
import { withOrderedWeight } from './orderedWeight';
import type { ProductList } from './paging';
import { SortableProducts } from './SortableProducts';

const { colors } = theme;

/** The customer's regulars, or the products that were saved for later. */
export function ListScreen({ route }: ScreenProps<'kad-module-rushko-ListScreen'>) {
  // What is left in `texts` is spread into the banner, so any parameter added to the route reaches
  // the banner as a prop too.
  const { screen, headerColor, ...texts } = route.params;
  // Any value other than `MyFavourites` leads to the regulars.
  const isMyFavourites = screen === ScreenToShow.MyFavourites;
  const banner = (
    <BannerWithImage
      {...texts}
      backgroundColor={headerColor}
      backgroundImage={isMyFavourites ? <SaveForLaterPicture isBanner /> : <RegularsPicture isBanner />}
      icon={isMyFavourites && <HeartIconMyShop width={40} height={40} color={colors.white} />}
    />
  );
  return <ShopPage isInTab>{isMyFavourites ? <Favourites banner={banner} /> : <Regulars banner={banner} />}</ShopPage>;
}

/**
 * The ids are derived from the orders twice: in the effect for the request, and in the render to
 * tell an empty history from products that are still to come.
 */
function Regulars({ banner }: { banner: ReactNode }) {
  const list = useProductsFilter();
  const { data, failure, reload } = useLoad(['completed orders'], () => getCompletedOrders(false));
  // Taken out of `list` so that the effect depends on these two functions and not on fields that
  // change with each request, such as `loading`.
  const { setPostFetchMapFuncRef, autoSortProductsByMyRegulars } = list;

  // Also runs before the orders are there; the ids are then empty and nothing is requested.
  useEffect(() => {
    const orders = data?.completedOrders ?? [];
    const ids = getProductIdsFromCompletedOrders(orders);
    // Must be set before the request below, so that the products it brings are given the weight
    // range in which they were ordered.
    setPostFetchMapFuncRef((product) => withOrderedWeight(product, orders));
    if (ids.length > 0) autoSortProductsByMyRegulars(ids);
  }, [data, setPostFetchMapFuncRef, autoSortProductsByMyRegulars]);

  // `failure && reload` hands over a retry only after a failure. Once there are orders, a later
  // failure no longer replaces the products.
  if (!data) return <WithoutProducts banner={banner} onRetry={failure && reload} />;
  return <Products list={list} productIds={getProductIdsFromCompletedOrders(data.completedOrders)} banner={banner} />;
}

/**
 * An empty array of favourites passes the check and ends in the empty message; only missing
 * favourites lead to the spinner or the retry.
 */
function Favourites({ banner }: { banner: ReactNode }) {
  const favourites = useDelivery(({ user }) => user.userFavourites);
  const { failure, reload } = useMissingFavourites();
  if (!favourites) return <WithoutProducts banner={banner} onRetry={failure && reload} />;
  return <FavouriteProducts favourites={favourites} banner={banner} />;
}

function FavouriteProducts({ favourites, banner }: { favourites: string[]; banner: ReactNode }) {
  const list = useProductsFilter();
  // The favourites that were last acted on. A ref suffices, as nothing drawn depends on it.
  const askedIds = useRef<string[]>([]);

  // Only a new favourite is worth a request: the catalogue may have failed, or may no longer know all of them.
  const followFavourites = useEffectEvent((ids: string[]) => {
    // After a and b, the ids a, b and c are a gain and start a new request; a alone is none, and
    // `removeProductsFromList` then receives the ids that remain, not the one that went.
    const hasGained = ids.some((id) => !askedIds.current.includes(id));
    // A reset would throw away the customer's filter. Returning before `askedIds` is updated keeps
    // the gain open, so a later run of the effect can still find it.
    if (hasGained && list.filterIsActive) return;
    askedIds.current = ids;
    if (!hasGained) return list.removeProductsFromList(ids);
    list.resetProductsFilterData();
    list.autoSortProductsByMyRegulars(ids);
  });
  // Favourites that change during a request are followed when it ends. That run finds no gain if
  // the ids are still the same, which keeps a finished or failed request from starting the next
  // one.
  useEffect(() => {
    if (!list.loading) followFavourites(favourites);
  }, [favourites, list.loading]);

  return <Products isMyFavourites list={list} productIds={favourites} banner={banner} />;
}

/**
 * `productIds` are the ids that should be shown, while `list` holds the products fetched so far.
 */
interface ProductsProps {
  list: ProductList;
  productIds: string[];
  banner: ReactNode;
  isMyFavourites?: boolean;
}

/**
 * The empty message serves two cases: no ids at all, and a finished request without products. With
 * an active filter the second case shows the empty search results instead.
 */
function Products({ list, productIds, banner, isMyFavourites }: ProductsProps) {
  const empty = (
    <EmptyScreen
      heading="No saved favourites yet"
      body="Products that you have shopped before will display here."
      isMyFavourites={isMyFavourites}
    />
  );
  // Without `activeParams` no request has been made yet. The missing ids are checked first inside,
  // because regulars without ids make no request and would keep the spinner forever.
  if (productIds.length === 0 || !list.activeParams) {
    return (
      <>
        {banner}
        {productIds.length === 0 ? empty : <Spinner />}
      </>
    );
  }
  return (
    <SortableProducts
      list={list}
      source={{ productIds, url: PRODUCT_LIST_PAGE_PATH, showNotRangedProducts: true }}
      banner={banner}
      filterJourney={AddToBasketJourney.MyShopMyOrder}
      addToBasketJourney={AddToBasketJourney.MyShopMyOrder}
      noDataComponent={() => (list.filterIsActive ? <EmptySearchResults /> : empty)}
    />
  );
}

/** `onRetry` is there after a failure only. */
function WithoutProducts({ banner, onRetry }: { banner: ReactNode; onRetry?: () => void }) {
  return (
    <>
      {banner}
      {onRetry ? <CouldNotLoad onRetry={onRetry} /> : <Spinner />}
    </>
  );
}

const Spinner = () => (
  <ActivityIndicator size="large" color={colors.greyLight} aria-label="Loading" style={styles.spinner} />
);

const styles = StyleSheet.create({ spinner: { flex: 1 } });
