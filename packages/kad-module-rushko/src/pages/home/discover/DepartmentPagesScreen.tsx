/*
 * Shows a department as a header above one product rail per category. The screen takes the
 * department from the route and the stores and service options from the store, and mounts `Rails`
 * under a key made of them, so a change there starts the rails afresh. `Rails` first checks with
 * one request whether the chosen service options leave any products, then draws the carousels and
 * counts those that fail.
 */
import { CouldNotLoad, MessagePage, type ScreenProps, safeNavigate, useLoad } from 'kad-engine';
import { magnifierLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EMPTY_SERVICE_OPTIONS } from '../../../serviceOptions';
import { getStoreIds } from '../../../session/storeContexts';
import { toServiceOptionFilters } from '../../../shop/catalogue/filters/filterItems';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { ComponentTypes } from '../../../shop/catalogue/merchandising';
import { useDelivery } from '../../../store';
import { ScrollableContainer } from '../../../ui/ScrollableContainer';
import { RailSkeleton } from '../../product-cards/PageSkeleton';
import { ProductCarousel } from '../../product-cards/rails/ProductCarousel';
import type { DepartmentDisplayCategory } from '../../search/screens';
import { PagesScreenHeader } from '../pages/PagesScreenHeader';
import { DiscoverFrame } from './DiscoverFrame';
import { discoverJourneyOf } from './journey';

/** A department with a rail for each of its categories. */
export function DepartmentPagesScreen({ route }: ScreenProps<'kad-module-rushko-DepartmentPagesScreen'>) {
  // Takes out the two params that concern only this screen; the rest is the department that the
  // rails receive.
  const { previousPageName, displayNameFontColor, ...department } = route.params;
  const { departmentCategory: parent, displayCategory } = department;
  const serviceOptions = useDelivery(({ catalogue }) => catalogue.serviceOptions);
  // Joined into a string, which compares by value: equal ids give an equal result, where a new
  // array would count as a change.
  const storeIds = useDelivery(({ catalogue }) => getStoreIds(catalogue.storeContexts).join());
  // Part of the key of `Rails`. Raising it remounts them, which loads the rails again and sets
  // their count of failures back to 0.
  const [attempt, setAttempt] = useState(0);

  const cameFromParent = previousPageName === 'DiscoverSubCategories' || previousPageName === 'ProductListScreen';
  // Back leads to the parent's categories only if the customer came from there or from the product
  // list. In other cases it is undefined, and the frame gets no custom way back.
  const returnToParent =
    parent && cameFromParent
      ? () => safeNavigate('kad-module-rushko-DiscoverSubCategories', { displayCategory: parent })
      : undefined;

  return (
    <DiscoverFrame previousPageName={parent?.name} customGoBack={returnToParent}>
      <ScrollableContainer contentContainerStyle={styles.content}>
        <PagesScreenHeader
          screenName={department.screenName}
          screenType={ComponentTypes.Department}
          screenImageId={department.screenImageId}
          displayNameFontColor={displayNameFontColor}
        />
        <View style={styles.rails}>
          <Rails
            // A rail loads only when it mounts.
            key={`${displayCategory?.id} ${storeIds} ${serviceOptions ?? ''} ${attempt}`}
            department={department}
            serviceOptions={serviceOptions ?? EMPTY_SERVICE_OPTIONS}
            onRetry={() => setAttempt(attempt + 1)}
          />
        </View>
      </ScrollableContainer>
    </DiscoverFrame>
  );
}

interface RailsProps {
  department: DepartmentDisplayCategory;
  serviceOptions: string[];
  onRetry: () => void;
}

/**
 * The order of the returns matters: no categories draws nothing, then come the check's loading and
 * failure, then the case that the rails have failed, and last an empty result. Without service
 * options the check isn't enabled, and the rails are drawn directly.
 */
function Rails({ department, serviceOptions, onRetry }: RailsProps) {
  const { displayCategory } = department;
  const categories = displayCategory?.displayCategories ?? [];
  // Some failed rails are tolerated: with three categories, the error replaces them only at a
  // count of three.
  const [failedRails, setFailedRails] = useState(0);
  // Empty rails draw nothing, so one request finds out whether the chosen delivery brings anything of this department.
  const check = useLoad(
    ['department check', displayCategory?.id, serviceOptions],
    ({ signal }) =>
      loadProductPage({ displayCategory, selectedFilters: toServiceOptionFilters(serviceOptions) }, { signal }),
    { enabled: serviceOptions.length > 0 && categories.length > 0 },
  );

  if (!categories.length) return null;
  if (check.isLoading) return <RailSkeleton />;
  // Retries only the check, as no rail has been mounted yet. The retry below has to remount the
  // rails instead.
  if (check.failure) return <CouldNotLoad onRetry={check.reload} />;
  if (failedRails === categories.length) return <CouldNotLoad onRetry={onRetry} />;
  // Only a count of exactly 0 shows the message; without data the comparison is with undefined,
  // and the rails follow.
  if (check.data?.products.length === 0) {
    return (
      <MessagePage drawing={magnifierLine} title="No results found" text="Try changing or clearing your filters." />
    );
  }
  // `onLoadFailed` updates from the previous count, so rails that fail at the same moment are each
  // counted.
  return categories.map((category) => (
    <ProductCarousel
      key={category.id}
      isDepartmentPage
      trackSelectedMacroFilters
      carouselHeading={category.name}
      displayCategory={category}
      departmentDisplayCategory={department}
      addToBasketJourney={discoverJourneyOf(category)}
      placeholder={<RailSkeleton />}
      onLoadFailed={() => setFailedRails((count) => count + 1)}
    />
  ));
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  rails: { flexGrow: 1, paddingTop: 15 },
});
