/*
 * Shows the filter sheet and turns each choice in it into a complete set of list params for the
 * parent. The choice isn't stored here: it goes out through handleFilter, comes back as
 * activeParams and is drawn from there. The outer component stays mounted to load the options and
 * report the macro filters, while the inner form holds what belongs to one opening, such as the
 * scroll position and the last known count. Applying adds the header's delivery choice, tracks the
 * event, sends the params and closes the sheet.
 */
import type { FilterOptions, MacroFilterOption } from 'kad-contracts/catalogue';
import { generateTestId } from 'kad-engine';
import { Button, dismissingByDrag, Fonts, theme, useKeyboardHeight } from 'kad-ui-library';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { customerOfEvent } from '../../../analytics/identity';
import { DELIVERY_TYPE, DESTINATIONS, SERVICE_OPTION } from '../../../shop/catalogue/constants';
import { getFacetOptions, mapFacetValuesToFilterItems } from '../../../shop/catalogue/filters/facets';
import {
  applyServiceOptionFilters,
  type FilterItem,
  getUpdatedFilterParams,
  isServiceOptionFilter,
  removeFilter,
  toServiceOptionFilters,
} from '../../../shop/catalogue/filters/filterItems';
import type { ProductListParams } from '../../../shop/catalogue/filters/listParams';
import { hydrateMacroFilter } from '../../../shop/catalogue/filters/macroFilters';
import { handleFilterAppliedEventTracking } from '../../../shop/catalogue/screenEvents';
import { deliveryState } from '../../../store';
import { BottomSheet } from '../../../ui/modals/BottomSheet';
import { ModalHeading } from '../../../ui/modals/ModalHeading';
import { FilterSelectionSection } from './FilterSelectionSection';
import { ActiveFiltersSection, DealsOnlySwitch } from './filterSummary';
import { useFilterOptions } from './useFilterOptions';

const { colors } = theme;

type ListIdentity = 'searchTerm' | 'productFilterId' | 'productListId' | 'productIds' | 'displayCategory' | 'limit';

interface FilterModalProps extends Pick<ProductListParams, ListIdentity> {
  visible: boolean;
  onCloseButtonPressed: () => void;
  /** Gets every change at once. The sheet shows what comes back as `activeParams`. */
  handleFilter: (params: ProductListParams) => void;
  activeParams?: ProductListParams;
  productCount?: number;
  isLoading?: boolean;
  /** The options that the list's own call brought. */
  filterOptions?: FilterOptions;
  /** For analytics. */
  journey?: string;
  onMacroFilterOptionsFetched?: (options?: MacroFilterOption[]) => void;
}

/** Keep it mounted while it is hidden: it loads its options beforehand, and reports the macro filters among them. */
export function FilterModal(props: FilterModalProps) {
  const { visible, onMacroFilterOptionsFetched } = props;
  const { options, hasFailed, reload } = useFilterOptions(props, props.filterOptions);
  const insets = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight(visible);

  // An effect event reads the newest callback without making it a dependency. If it were one, a
  // parent that passes a new function on each render and stores the reported options could set off
  // the effect again and again.
  const reportMacroFilters = useEffectEvent((macros?: MacroFilterOption[]) => onMacroFilterOptionsFetched?.(macros));
  useEffect(() => {
    if (options) reportMacroFilters(options.macroFilterOptions);
  }, [options]);

  // A failed load gets another try each time the sheet opens. The effect depends on visible alone:
  // if it also followed hasFailed, a lasting failure would start one reload after another while
  // the sheet is open.
  const retryOptions = useEffectEvent(() => hasFailed && reload());
  useEffect(() => {
    if (visible) retryOptions();
  }, [visible]);

  // The bottom padding is the keyboard's height or the safe area inset, not their sum. With a
  // keyboard of 300 and an inset of 34 it is 300, and once the keyboard is gone it is 34.
  return (
    <BottomSheet
      visible={visible}
      label="FILTER BY"
      onRequestClose={props.onCloseButtonPressed}
      testID={generateTestId('filter-modal')}
      backdropColor={colors.charcoalbase}
      style={[styles.sheet, { paddingBottom: keyboardHeight || insets.bottom }]}
    >
      <FilterForm {...props} filterOptions={options} />
    </BottomSheet>
  );
}

/** Mounted anew each time the sheet opens. */
function FilterForm(props: FilterModalProps) {
  const { activeParams, filterOptions, handleFilter, onCloseButtonPressed, productCount = 0 } = props;
  const { searchTerm, productFilterId, productListId, productIds, limit } = props;
  // Goes out with every change, because handleFilter takes whole params and not a difference. A
  // field left out here would be missing from what the parent receives.
  const list = { searchTerm, productFilterId, productListId, productIds, limit };
  const selection = hydrateMacroFilter(activeParams?.selectedFilters, filterOptions?.macroFilterOptions);
  const showDealsOnly = !!activeParams?.showDealsOnly;
  // Keeps the switch's position from the moment of opening; there is no setter because it must not
  // follow later changes.
  const [openedWithDealsOnly] = useState(showDealsOnly);
  // Colours the Apply button and nothing else; the button works either way. A sheet opened with
  // the switch on and no filters starts grey, and turning the switch off makes the button teal.
  const hasChoice = selection.length > 0 || showDealsOnly !== openedWithDealsOnly;

  const scroller = useRef<ScrollView>(null);
  // Both offsets are refs, as scrolling shouldn't render the form again. The first follows the
  // scrolling and the second is frozen when a value is chosen, so that followValues has a fixed
  // starting point.
  const offset = useRef(0);
  const offsetOfChoice = useRef(0);
  // The next value stays under the finger. Browsers may have scrolled already, so the target is absolute.
  const followValues = (by: number) => scroller.current?.scrollTo({ y: offsetOfChoice.current + by, animated: false });

  // While the list loads its count is 0.
  const [shownCount, setShownCount] = useState(productCount);
  // Setting state while rendering makes React render again at once with the new count, and the
  // comparison stops it from repeating. With 120 shown, the 0 of a loading list is ignored, and
  // the 35 that follows replaces the 120.
  if (!props.isLoading && shownCount !== productCount) setShownCount(productCount);

  const select = (selectedFilters: FilterItem[]) => handleFilter({ ...list, selectedFilters, showDealsOnly });
  const choose = (item: FilterItem) => {
    // Has to be noted before the choice goes out, since the new chip may move the content. From an
    // offset of 200, chips that grow by 42 lead to a scroll to 242.
    offsetOfChoice.current = offset.current;
    // A falsy result means that there is nothing to change, so the parent isn't called.
    const changed = getUpdatedFilterParams(item, selection);
    if (changed) select(changed);
  };
  // Keeps the delivery type filters and drops all others. Leaving out showDealsOnly turns the
  // switch off too, as a missing value reads as false.
  const clearAll = () => {
    handleFilter({ ...list, selectedFilters: selection.filter(isServiceOptionFilter) });
    onCloseButtonPressed();
  };
  const apply = () => {
    // The event and the list get the same filters, because the delivery choice is merged in before
    // either is sent.
    const selectedFilters = withDeliveryPill(selection);
    handleFilterAppliedEventTracking(AnalyticsEventTypes.FILTER_APPLIED, {
      filter_name: selectedFilters.map(({ name }) => name),
      journey: props.journey,
      uuid: customerOfEvent().uuid,
    });
    select(selectedFilters);
    onCloseButtonPressed();
  };

  return (
    <>
      <ModalHeading heading="FILTER BY" onCloseButtonPress={onCloseButtonPressed} />
      <ActiveFiltersSection
        selectedFilterCount={selection.length}
        productCount={shownCount}
        onClearAllPressed={clearAll}
      />
      <DealsOnlySwitch
        isSelected={showDealsOnly}
        onDealsOnlySelection={() =>
          handleFilter({ ...list, selectedFilters: selection, showDealsOnly: !showDealsOnly })
        }
      />
      <ScrollView
        ref={scroller}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={dismissingByDrag}
      >
        {groupsInOrder(filterOptions).map(({ facetName, items }) => (
          <FilterSelectionSection
            key={facetName}
            facetName={facetName}
            facetSelectionOptions={items}
            selectedFilters={selection}
            onFilterSelection={choose}
            onFilterDeletion={(removed) => select(removeFilter(removed, selection))}
            onValuesPushed={followValues}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <Button
          title="Apply Filters"
          width="100%"
          borderRadius={theme.borderRadius}
          fontFamily={Fonts.OpenSansExtraBold800}
          titleColor={colors.white}
          buttonColor={hasChoice ? colors.brindleTeal : colors.skyDark}
          onPress={apply}
        />
      </View>
    </>
  );
}

/** The pill in the header wins over a delivery type that was chosen in the sheet. */
function withDeliveryPill(selectedFilters: FilterItem[]) {
  // Read from the store at the time of the press, not subscribed to, so a change of the pill alone
  // doesn't render the form. With no service options there, the sheet's own choice stands.
  const { serviceOptions } = deliveryState().catalogue;
  // The merged filters are read back from this object after the call, which is why the array is
  // wrapped.
  const applied = { selectedFilters };
  if (serviceOptions?.length) applyServiceOptionFilters(toServiceOptionFilters(serviceOptions), applied);
  return applied.selectedFilters;
}

function groupsInOrder(options?: FilterOptions) {
  // Delivery type ranks 1, destinations 0 and any other name -1. Sorting from high to low puts
  // them in that order, and the other groups keep their order among themselves because the sort is
  // stable.
  const rank = (name: string) => [DESTINATIONS, DELIVERY_TYPE].indexOf(name);
  return getFacetOptions(options)
    .sort((a, b) => rank(b.name) - rank(a.name))
    .map(({ name, values }) => {
      // The delivery group goes by SERVICE_OPTION from here on, both in its items and in the
      // section, which turns the name back for its title. The last argument marks the
      // destinations, whose items are macro filters in the section.
      const facetName = name === DELIVERY_TYPE ? SERVICE_OPTION : name;
      return { facetName, items: mapFacetValuesToFilterItems(values, facetName, name === DESTINATIONS) };
    });
}

const styles = StyleSheet.create({
  sheet: { height: '95%', borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  footer: { paddingHorizontal: 24, paddingVertical: 12 },
});
