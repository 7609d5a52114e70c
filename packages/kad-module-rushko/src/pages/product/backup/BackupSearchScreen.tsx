import { CouldNotLoad, type ScreenProps, safeNavigate } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AddToBasketJourney } from '../../../analytics/constants';
import { selectUserIdentifier } from '../../../session/selectors';
import { openPDP } from '../../../shop/catalogue/openPDP';
import type { Product } from '../../../shop/catalogue/product';
import { hasMultipleWeightOptions } from '../../../shop/catalogue/weights';
import { useDelivery } from '../../../store';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { ProductGrid } from '../../product-cards/grid/ProductGrid';
import { FilterModal } from '../../search/filters/FilterModal';
import { SortAndFilterHeader } from '../../search/filters/SortAndFilterHeader';
import { SortModal } from '../../search/filters/SortModal';
import { SearchHeader } from '../../search/header/SearchHeader';
import { SearchInputTheme } from '../../search/header/themes';
import { RecentSearchesSection } from '../../search/recent/RecentSearchesSection';
import { useRecentSearches } from '../../search/recent/useRecentSearches';
import { EmptySearchResults } from '../../search/results/EmptySearchResults';
import { VoiceSearchModal } from '../../search/voice/VoiceSearchModal';
import type { BackupSearchRouteParams } from '../screens';
import { openBackupPage } from './productBackup';
import { useBackupSearch } from './useBackupSearch';

const { colors } = theme;

export function BackupSearchScreen({ route }: ScreenProps<'kad-module-rushko-BackupSearchScreen'>) {
  const search = useBackupSearch(route.params);
  const [isListening, setIsListening] = useState(false);

  const userId = useDelivery(selectUserIdentifier) ?? '';
  const storeContext = useDelivery(({ catalogue }) => catalogue.storeContexts);
  const recent = useRecentSearches({
    userId,
    storeContext,
    openPDP,
    handleSearchChange: search.setTerm,
    deletesQuietly: true,
  });
  const loadRecentSearches = useEffectEvent(recent.fetchRecentSearches);
  useEffect(() => void loadRecentSearches(), []);

  return (
    <ScreenContainer
      backgroundColour={colors.charcoalbase}
      topColour={colors.charcoalbase}
      bottomInsetColour={colors.skyLight}
    >
      <SearchHeader
        searchTerm={search.term}
        searchInputTheme={SearchInputTheme.Light}
        searchInputMarginTop={0}
        shouldFocusOnMount
        showBarcodeSearch={false}
        showNimbiButton={false}
        onChangeText={search.setTerm}
        onVoiceIconPressed={() => setIsListening(true)}
      />
      <View style={styles.body}>
        {search.term ? (
          <Results {...route.params} search={search} />
        ) : (
          <RecentSearchesSection
            recentSearches={recent.recentSearches}
            onClearRecentSearches={recent.clearRecentSearches}
            onDeleteRecentSearch={recent.deleteRecentSearch}
            onRecentSearchItemSelected={({ term }) => search.setTerm(term)}
          />
        )}
      </View>
      <VoiceSearchModal
        visible={isListening}
        onClosePressed={() => setIsListening(false)}
        onSetNewSearchResult={search.setTerm}
      />
    </ScreenContainer>
  );
}

interface ResultsProps extends BackupSearchRouteParams {
  search: ReturnType<typeof useBackupSearch>;
}

function Results({ search, originalProduct, previousScreen }: ResultsProps) {
  const { term, list, results, isLoading } = search;
  const [sheet, setSheet] = useState<'sort' | 'filter'>();
  const sheetProps = {
    searchTerm: term,
    activeParams: list.activeParams,
    onCloseButtonPressed: () => setSheet(undefined),
  };

  function open(next: typeof sheet) {
    Keyboard.dismiss();
    setSheet(next);
  }

  function choose(backupFromSearch: Product) {
    if (hasMultipleWeightOptions(backupFromSearch)) {
      openBackupPage(backupFromSearch, originalProduct, previousScreen, AddToBasketJourney.BackupSearch);
    } else {
      safeNavigate('kad-module-rushko-ProductBackupScreen', {
        product: originalProduct,
        backupFromSearch,
        previousScreen,
      });
    }
  }

  if (list.error && !isLoading && results.length === 0) return <CouldNotLoad onRetry={list.retry} />;
  return (
    <>
      <SortAndFilterHeader
        heading={isLoading && results.length === 0 ? '' : `${results.length} product${results.length > 1 ? 's' : ''}`}
        sortIsActive={list.sortIsActive}
        filterIsActive={list.filterIsActive}
        onSortButtonPressed={() => open('sort')}
        onFilterButtonPressed={() => open('filter')}
      />
      <ProductGrid
        products={results}
        loading={isLoading}
        loadProducts={list.loadNextPage}
        loadFailed={!!list.error}
        removedProductsCount={list.totalCount - results.length}
        isBackupSearch
        isRadio
        originalProduct={originalProduct}
        selectBackup={choose}
        isProductSearch
        searchTerm={term}
        noDataComponent={() => <EmptySearchResults />}
      />
      <FilterModal
        {...sheetProps}
        visible={sheet === 'filter'}
        handleFilter={search.filter}
        productCount={list.totalCount}
        isLoading={isLoading}
        journey={AddToBasketJourney.SearchAllResults}
      />
      <SortModal {...sheetProps} visible={sheet === 'sort'} handleSort={search.sort} />
    </>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: colors.skyLight },
});
