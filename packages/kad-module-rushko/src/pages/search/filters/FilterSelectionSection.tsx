/*
 * Shows one collapsible group of filter values with the chosen ones as removable chips above them.
 * Choices and removals go up to the parent, and the new selection comes back through
 * selectedFilters; only the open state, the search text and the measured chip height live here.
 * When the chip area grows while the group is open, the parent is told by how much, so that it can
 * scroll along.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, TouchableOpacity, View } from 'react-native';
import { GroupChevron } from '../../../icons/searchIcons';
import { DELIVERY_TYPE, DESTINATIONS, MACRO_FILTER_OPTION, SERVICE_OPTION } from '../../../shop/catalogue/constants';
import {
  type FilterItem,
  filterExists,
  getServiceOptionIds,
  isServiceOptionFilter,
} from '../../../shop/catalogue/filters/filterItems';
import { isFilterSelected, isMacroFilter } from '../../../shop/catalogue/filters/macroFilters';
import { SearchInput } from '../header/SearchInput';
import { SearchInputTheme } from '../header/themes';
import { FacetListItem } from './FacetListItem';
import { MultiSelectionListItem } from './MultiSelectionListItem';

const { colors } = theme;

interface FilterSelectionSectionProps {
  facetName: string;
  facetSelectionOptions?: FilterItem[];
  /** Of all groups. */
  selectedFilters: FilterItem[];
  onFilterSelection: (item: FilterItem) => void;
  onFilterDeletion: (item: FilterItem) => void;
  /** One more row of chips has moved the values down. */
  onValuesPushed: (by: number) => void;
}

/** One group of the filter sheet: its chosen values as chips and, while it is open, all values. */
export function FilterSelectionSection({
  facetName,
  facetSelectionOptions = [],
  selectedFilters,
  onFilterSelection,
  onFilterDeletion,
  onValuesPushed,
}: FilterSelectionSectionProps) {
  const isDeliveryType = facetName === SERVICE_OPTION;
  const title = isDeliveryType ? DELIVERY_TYPE : facetName;
  // Destinations are chosen as macro filters, which carry another key than the group's name.
  // Comparing with the facet name would leave this group without chips.
  const key = facetName === DESTINATIONS ? MACRO_FILTER_OPTION : facetName;
  // Case is ignored on both sides, so a key that differs from the group's name in its capitals
  // still gets its chip.
  const chips = selectedFilters.filter((item) => item.key.toLowerCase() === key.toLowerCase());
  // Read on the first render only: the delivery group starts open if it has a choice, the others
  // start closed. Later choices don't open or close a group.
  const [isOpen, setIsOpen] = useState(isDeliveryType && chips.length > 0);
  const [searchText, setSearchText] = useState('');
  const chipsHeight = useRef(0);
  // Typing "app" keeps "Apple" and "Pineapple", and what is left is sorted by text. The filter
  // makes a new array, so the sort doesn't reorder the parent's items. An item without a value
  // counts as empty text in both steps.
  const values = facetSelectionOptions
    .filter(({ value = '' }) => value.toLowerCase().includes(searchText.toLowerCase()))
    .sort((a, b) => (a.value ?? '').localeCompare(b.value ?? ''));

  // The first layout has no earlier height, so growth is 0 and nothing is reported. Going from 46
  // to 88 reports 42; a shrinking area gives a negative number and is ignored. The height is
  // stored even when the group is closed, so that the next comparison starts from the latest one.
  function measureChips({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const growth = chipsHeight.current && layout.height - chipsHeight.current;
    chipsHeight.current = layout.height;
    if (isOpen && growth > 0) onValuesPushed(growth);
  }

  // The chip area is shown while the group is open or has a choice, so a closed group still lets
  // its chips be removed. The delivery group gets no search field.
  return (
    <View style={styles.card}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <CustomText value={title} fontFamily={Fonts.OpenSansBold700} fontSize={14} style={styles.title} />
        <GroupChevron size={50} color={colors.charcoalbase} isOpen={isOpen} />
      </TouchableOpacity>
      {(isOpen || chips.length > 0) && (
        <View onLayout={measureChips} style={styles.chips}>
          {chips.map((item) => (
            <MultiSelectionListItem key={item.value} item={item} onDeletePress={onFilterDeletion} />
          ))}
          {chips.length === 0 && <CustomText value="None chosen" style={styles.none} />}
        </View>
      )}
      {isOpen && !isDeliveryType && (
        <SearchInput
          searchTerm={searchText}
          onChangeText={setSearchText}
          placeholder={`Search ${facetName}`}
          searchInputTheme={SearchInputTheme.Light}
          showBarcodeSearch={false}
          showVoiceSearch={false}
          showNimbiButton={false}
        />
      )}
      {isOpen &&
        values.map((item) => (
          <FacetListItem
            key={item.displayCategoryId ?? item.filterId}
            item={item}
            isSelected={isAmong(item, selectedFilters)}
            onItemSelected={onFilterSelection}
          />
        ))}
    </View>
  );
}

/** Delivery types and macro filters go by their ids: the header names them otherwise than the sheet. */
function isAmong(item: FilterItem, selected: FilterItem[]) {
  if (isMacroFilter(item)) return isFilterSelected(item.filterId, selected);
  // Compares against the ids of the whole selection, so a delivery type ticks its row whichever
  // name its filter carries.
  if (isServiceOptionFilter(item)) return getServiceOptionIds(selected).some((id) => id === item.serviceOptionId);
  return filterExists(item, selected);
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 10, marginBottom: 5, borderRadius: 15, backgroundColor: colors.skyLighter },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: theme.margin },
  title: { flex: 1 },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    // Room for the first chip, which would push the values away from the finger.
    minHeight: 46,
    paddingHorizontal: theme.margin,
    paddingBottom: 12,
  },
  none: { lineHeight: 34, fontSize: 12, color: colors.greyLighter },
});
