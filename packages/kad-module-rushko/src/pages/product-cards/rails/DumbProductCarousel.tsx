import { safeNavigate } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { MerchandisingTrackerProvider } from '../../../analytics/merchandisingTracker';
import { type FilledComponent, journeyOf, toListParams } from '../../../shop/catalogue/pageSections';
import { SectionHeader } from '../../../ui/SectionHeader';
import { CouldNotLoadMore } from '../grid/CouldNotLoadMore';
import { CardRow } from './CardRow';

interface DumbProductCarouselProps {
  component: FilledComponent;
  viewAll?: boolean;
  previousPageName?: string;
}

/** The rail of a merchandised page, whose products came with the page. */
export function DumbProductCarousel({ component, viewAll, previousPageName }: DumbProductCarouselProps) {
  const { items, productListSource, retry } = component;
  const heading = component.showDisplayName ? component.displayName : '';
  if (retry) {
    return (
      <View style={styles.failure}>
        <SectionHeader heading={heading} fontColor={component.displayNameFontColor} />
        <CouldNotLoadMore message="We couldn't load these products." onRetry={retry} />
      </View>
    );
  }
  if (!items?.length || !productListSource) return null;
  const journey = journeyOf(component);

  const openList = () =>
    safeNavigate('kad-module-rushko-ProductListScreen', {
      ...toListParams(productListSource),
      addToBasketJourney: `${journey}_view_all`,
      component,
      previousPageName,
      macroFilterIds: component.macroFilterIds ?? [],
    });

  return (
    <MerchandisingTrackerProvider initialScreenId={component.screenId} initialComponentId={component.id}>
      <SectionHeader
        heading={heading}
        fontColor={component.displayNameFontColor}
        viewAll={viewAll}
        onViewAllPress={openList}
      />
      <CardRow products={items} component={component} addToBasketJourney={journey} trackSelectedMacroFilters />
    </MerchandisingTrackerProvider>
  );
}

const styles = StyleSheet.create({ failure: { paddingBottom: theme.margin } });
