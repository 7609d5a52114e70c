/*
 * Joins the search header, the product results, the recent searches and the voice search into one
 * screen. The term lives in useProductSearch; typing, a chosen recent search and speech each feed
 * it through that hook's functions. Its showsResults flag decides whether the body shows results
 * or recent searches. Route parameters adapt the screen to its caller: a preset term, an immediate
 * voice search, an order being amended or a list being edited.
 */
import { useNavigation } from '@react-navigation/native';
import { theme } from 'kad-ui-library';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventTypes } from '../../analytics/constants';
import { selectUserIdentifier } from '../../session/selectors';
import { useOpenPDP } from '../../shop/catalogue/openPDP';
import { useDelivery } from '../../store';
import { ScreenContainer } from '../../ui/ScreenContainer';
import { isSearchOverTabs } from './header/openSearch';
import { SearchHeader } from './header/SearchHeader';
import { SearchInputTheme } from './header/themes';
import { useBannerBranding } from './header/useBannerBranding';
import { RecentSearchesSection } from './recent/RecentSearchesSection';
import { useRecentSearches } from './recent/useRecentSearches';
import { ProductResults } from './results/ProductResults';
import type { ProductSearchRouteParams } from './screens';
import { useProductSearch } from './useProductSearch';
import { VoiceSearchModal } from './voice/VoiceSearchModal';

export function ProductSearchScreen({ route }: { route: { params?: ProductSearchRouteParams } }) {
  // The screen can be opened without parameters, so each of them may be undefined below.
  const params = route.params ?? {};
  const { popularSearchTerm, startVoiceSearchImmediately, addToBasketJourney, amendOrderGroupId } = params;
  const { isMyListAddProduct, isEditMyList } = params;
  const navigation = useNavigation<{ setParams(params: ProductSearchRouteParams): void }>();
  const { getScreenColor, getSearchHeaderConfig } = useBannerBranding();
  const search = useProductSearch({ initialTerm: popularSearchTerm, isAmendingOrder: !!amendOrderGroupId });
  const { term } = search;

  const userId = useDelivery(selectUserIdentifier) ?? '';
  // An amended order has its own store contexts in orderCart, apart from those of the catalogue.
  // Taking the wrong ones would tie the recent searches to other stores than the order's.
  const storeContext = useDelivery(
    ({ catalogue, orderCart }) => (amendOrderGroupId ? orderCart : catalogue).storeContexts,
  );
  const openPDP = useOpenPDP();
  // Gets changeTerm so that picking a recent search can set the term in the same way as typing
  // does.
  const recent = useRecentSearches({
    userId,
    storeContext,
    addToBasketJourney,
    openPDP,
    handleSearchChange: search.changeTerm,
  });
  // An effect event reads the current values without being a dependency, so the effect below runs
  // on mount and not on each change. With a preset term such as "milk" the fetch is skipped, as
  // the screen starts with a search.
  const loadRecentSearches = useEffectEvent(() => popularSearchTerm || recent.fetchRecentSearches());
  // The void drops the returned value, because React would take it for a cleanup function.
  useEffect(() => void loadRecentSearches(), []);

  // The keyboard would cover the voice search.
  const [opensForTyping] = useState(!startVoiceSearchImmediately);
  // Starts as false even for an immediate voice search; the effect below opens it. The header's
  // voice icon sets it too.
  const [isListening, setIsListening] = useState(false);
  // Handles the parameter on mount and also when a later navigation brings it to a screen that is
  // already open.
  useEffect(() => {
    if (!startVoiceSearchImmediately) return;
    setIsListening(true);
    // Resets the parameter once it is used. Left at true, a second request would change nothing
    // and the effect would not run again. The reset itself runs the effect once more, which then
    // returns at the check above.
    navigation.setParams({ startVoiceSearchImmediately: false });
  }, [startVoiceSearchImmediately, navigation]);

  /** Return, back and clear each end an entry, which makes its term a recent search. */
  const endEntry = (action: () => void) => {
    // Without a term there is no entry to end: nothing is submitted or tracked, and no blank
    // recent search is stored.
    if (!term) return;
    action();
    // Uses the term of this render, so it stores what was typed even if the action or the header
    // has just cleared the field.
    recent.addRecentSearch(term);
  };

  // Results and recent searches exclude each other. While a product is being added to a list the
  // recent searches are left out, so the body stays empty until there are results to show. The
  // header configuration is spread last and overrides the props before it.
  return (
    <ScreenContainer screenShowsAppBottomNav={!isSearchOverTabs(params)} backgroundColour={getScreenColor()}>
      <SearchHeader
        searchTerm={term}
        searchInputTheme={SearchInputTheme.Light}
        shouldFocusOnMount={opensForTyping}
        previousPageName={params.previousPageName}
        showDeliveryServiceOptions={params.showDeliveryServiceOptions}
        onChangeText={search.changeTerm}
        onSubmitEditing={() => endEntry(search.submit)}
        onBackPressed={() =>
          endEntry(() => search.trackBehaviour(AnalyticsEventTypes.SEARCH_BEHAVIOUR_ABANDON_VIA_NAVIGATION))
        }
        onClearButtonPressed={() =>
          endEntry(() => search.trackBehaviour(AnalyticsEventTypes.SEARCH_BEHAVIOUR_CLEAR_SEARCH_TERM))
        }
        onVoiceIconPressed={() => setIsListening(true)}
        {...getSearchHeaderConfig()}
      />
      <View style={styles.body}>
        {search.showsResults && (
          <ProductResults
            list={search.list}
            source={{ searchTerm: term }}
            emptyHint="Try changing or clearing your filters."
            isProductSearch
            searchTerm={term}
            addToBasketJourney={addToBasketJourney}
            amendOrderGroupId={amendOrderGroupId}
            trackSelectedMacroFilters={params.trackSelectedMacroFilters}
            isRadio={isEditMyList || isMyListAddProduct}
            isMyListAddProduct={isMyListAddProduct}
            isEditMyList={isEditMyList}
          />
        )}
        {!search.showsResults && !isMyListAddProduct && (
          <RecentSearchesSection
            recentSearches={recent.recentSearches}
            onClearRecentSearches={recent.clearRecentSearches}
            onDeleteRecentSearch={recent.deleteRecentSearch}
            onRecentSearchItemSelected={recent.handleRecentSearchItemSelection}
          />
        )}
      </View>
      <VoiceSearchModal
        visible={isListening}
        onClosePressed={() => setIsListening(false)}
        onSetNewSearchResult={search.takeSpokenTerm}
      />
    </ScreenContainer>
  );
}

/**
 * The body takes the height that the header leaves, and its background shows when neither list is
 * drawn.
 */
const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: theme.colors.skyLight },
});
