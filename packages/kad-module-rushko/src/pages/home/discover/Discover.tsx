/*
 * Shows the departments on the Discover tab, and a press on one opens its subcategories. Loading
 * depends on the tab having focus, and the result decides between the list and an error with a
 * retry.
 */
import { useIsFocused } from '@react-navigation/native';
import { CouldNotLoad, safeNavigate, useLoad, usePageLoader } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet } from 'react-native';
import { catalogueApi } from '../../../shop/catalogue/api';
import { ScrollableContainer } from '../../../ui/ScrollableContainer';
import { DiscoverFrame } from './DiscoverFrame';
import { DisplayCategoryList } from './DisplayCategoryList';

/** The shop's departments. The tab stays mounted, so they load at each visit, behind those of the last one. */
export function Discover() {
  // Without focus the load isn't enabled, so a mounted tab in the background doesn't start one.
  const { data, isLoading, failure, reload } = useLoad(['display categories'], catalogueApi.getDisplayCategoryTree, {
    enabled: useIsFocused(),
  });
  usePageLoader(isLoading);

  // `data` is looked at before `failure`, so a failed reload doesn't replace a list that is still
  // there. While neither exists, the container stays empty and only the page loader tells of the
  // loading.
  return (
    <DiscoverFrame pageTitle="Discover" previousPageName="Discover" hideBackArrow>
      <ScrollableContainer contentContainerStyle={[styles.content, !!data && styles.withList]}>
        {data ? (
          <DisplayCategoryList
            testID="display-category-list"
            displayCategories={data.displayCategoryTree}
            onPress={(displayCategory) => safeNavigate('kad-module-rushko-DiscoverSubCategories', { displayCategory })}
          />
        ) : (
          failure && <CouldNotLoad onRetry={reload} />
        )}
      </ScrollableContainer>
    </DiscoverFrame>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  withList: { paddingBottom: theme.padding },
});
