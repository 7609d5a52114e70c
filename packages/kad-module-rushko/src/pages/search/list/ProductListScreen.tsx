/*
 * Shows a page of products described by its route parameters. They are split into a source that
 * says which products to list and settings for how the list opens; `Products` turns these into a
 * list and hands it to `ProductResults`. The header above takes its look from the current
 * branding, and its search box leads to the search screen. Where "back" goes, and what it is
 * called, depends on the page named in `previousPageName`.
 */
import { useNavigation } from '@react-navigation/native';
import { type AppNavigation, type Routes, safeNavigate } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { MerchandisingTrackerProvider } from '../../../analytics/merchandisingTracker';
import { goBackOrHome } from '../../../navigation/resets';
import type { ProductListParams } from '../../../shop/catalogue/filters/listParams';
import { getSelectedMacroFilterIds, isMacroFilterApplied } from '../../../shop/catalogue/filters/macroFilters';
import { useDelivery } from '../../../store';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { SearchInputTheme } from '../header/themes';
import { useBannerBranding } from '../header/useBannerBranding';
import { ProductResults } from '../results/ProductResults';
import type { ProductListRouteParams } from '../screens';
import { useProductList } from './useProductList';

export function ProductListScreen({ route }: { route: { params?: ProductListRouteParams } }) {
  const params = route.params ?? {};
  const { searchTerm, productFilterId, productListId, productIds, displayCategory, component } = params;
  const navigation = useNavigation<AppNavigation>();
  const { renderHeaderSection, getScreenColor } = useBannerBranding();
  const source = { searchTerm, productFilterId, productListId, productIds, displayCategory };
  // A link or a tile may return to this open page with another subject.
  const subject = JSON.stringify([source, params.initialConfig, params.macroFilterIds]);

  // `subject` is the key of `Products`, so a change in it remounts the list and drops the state of
  // the old one. Going from the term "milk" to "bread" starts afresh, while new route parameters
  // with equal contents leave the list as it is.
  return (
    <MerchandisingTrackerProvider initialScreenId={component?.screenId} initialComponentId={component?.id}>
      <ScreenContainer screenShowsAppBottomNav backgroundColour={getScreenColor()}>
        {renderHeaderSection({
          searchTerm,
          navigateToSearchWhenSelected: true,
          showSoftInputOnFocus: false,
          searchInputTheme: SearchInputTheme.Light,
          showDeliveryServiceOptions: true,
          trackSelectedMacroFilters: true,
          isEditMyList: params.isEditMyList,
          previousPageName: derivePreviousPageName(params),
          // Replaces the header's own step back, which would not find the pages of Discover if
          // they are not beneath this one.
          customGoBack: () => goBack(navigation, params),
        })}
        <View style={styles.body}>
          <Products key={subject} source={source} params={params} />
        </View>
      </ScreenContainer>
    </MerchandisingTrackerProvider>
  );
}

function Products({ source, params }: { source: ProductListParams; params: ProductListRouteParams }) {
  const list = useProductList(source, params.initialConfig, params.macroFilterIds);
  const serviceOptions = useDelivery(({ catalogue }) => catalogue.serviceOptions);
  // Affects only the hint for an empty result: it suggests changing the filters when a macro
  // filter is applied, and is blank otherwise.
  const isNarrowed = isMacroFilterApplied(
    serviceOptions,
    getSelectedMacroFilterIds(list.activeParams?.selectedFilters),
  );
  return (
    <ProductResults
      list={list}
      source={source}
      emptyHint={isNarrowed ? 'Try changing or clearing your filters.' : ''}
      addToBasketJourney={params.addToBasketJourney}
      component={params.component}
      isMyListAddProduct={params.isMyListAddProduct}
      isEditMyList={params.isEditMyList}
      trackSelectedMacroFilters
    />
  );
}

/**
 * The header may show this as its title, so the two Discover route names are replaced by the name
 * of what was open there: "DiscoverSubCategories" with a category called "Dairy" gives "Dairy".
 * Without such a name, the route name stays.
 */
function derivePreviousPageName({
  previousPageName,
  departmentDisplayCategory,
  displayCategory,
}: ProductListRouteParams) {
  if (previousPageName === 'DepartmentPagesScreen') return departmentDisplayCategory?.screenName || previousPageName;
  if (previousPageName === 'DiscoverSubCategories') return displayCategory?.name || previousPageName;
  return previousPageName;
}

/** The pages of Discover are returned to by name, so that a list opened on its own leads up to them too. */
function goBack(navigation: AppNavigation, params: ProductListRouteParams) {
  const { previousPageName, departmentDisplayCategory, displayCategory } = params;
  const subCategories = 'kad-module-rushko-DiscoverSubCategories';
  // The route name alone is not enough: without the data that the target page needs, the last
  // branch steps back or goes home.
  if (previousPageName === 'DepartmentPagesScreen' && departmentDisplayCategory) {
    safeNavigate('kad-module-rushko-DepartmentPagesScreen', {
      ...departmentDisplayCategory,
      previousPageName: 'ProductListScreen',
    });
  } else if (previousPageName === 'DiscoverSubCategories' && displayCategory) {
    // Takes the last matching route, the one nearest the top of the stack, if there are several.
    const open = navigation
      .getState()
      ?.routes.filter(({ name }) => name === subCategories)
      .at(-1);
    // Reusing the parameters of the open page returns to it as it was. If there is none, or it has
    // no parameters, this list's own category is used to open one.
    safeNavigate(subCategories, (open?.params as Routes[typeof subCategories] | undefined) ?? { displayCategory });
  } else {
    goBackOrHome(navigation);
  }
}

/**
 * The body's own background covers the branding colour of the screen, which is left to show around
 * the header.
 */
const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: theme.colors.skyLight },
});
