/*
 * Draws a single row with sort and filter pills followed by macro filter chips that scroll
 * sideways. The selection belongs to the parent: a press on a chip reports the new ids, and the
 * chips are coloured and reordered once they come back as props. The two pills stand outside the
 * scroller, so they stay in place while the chips move.
 */
import type { MacroFilterOption } from 'kad-contracts/catalogue';
import { generateTestId } from 'kad-engine';
import { Button, Fonts, selectedState, theme } from 'kad-ui-library';
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FilterSlidersIcon, SortIcon } from '../../../icons/searchIcons';
import type { SortAndFilterButtonsProps } from './SortAndFilterHeader';

const { colors } = theme;
/**
 * Shared by the pills and the chips, and spread first so that later props can add to it or
 * override it. The const assertion keeps literal types such as 'auto', which would otherwise widen
 * to string.
 */
const pill = { width: 'auto', height: 30, borderRadius: 36, fontFamily: Fonts.OpenSansSemiBold600 } as const;
const icon = { size: 14, color: colors.greyLighter };

interface SortAndFilterHeaderWithMacroFiltersProps extends SortAndFilterButtonsProps {
  macroFilterOptions?: MacroFilterOption[];
  selectedMacroFilterIds?: string[];
  /** Gets one id, or none. */
  onMacroFilterChange?: (ids: string[]) => void;
}

export function SortAndFilterHeaderWithMacroFilters({
  macroFilterOptions = [],
  selectedMacroFilterIds = [],
  onMacroFilterChange,
  ...buttons
}: SortAndFilterHeaderWithMacroFiltersProps) {
  const chipRow = useRef<ScrollView>(null);
  const isSelected = ({ id }: MacroFilterOption) => selectedMacroFilterIds.includes(id);
  // Selected chips come first, and both halves keep the order of the options. With options a, b, c
  // and c selected, the row reads c, a, b. Both filters make new arrays, so the parent's options
  // stay as they are.
  const chips = [...macroFilterOptions.filter(isSelected), ...macroFilterOptions.filter((chip) => !isSelected(chip))];
  const toggle = (chip: MacroFilterOption) => {
    // Pressing the selected chip clears the selection, and pressing another one replaces it, so
    // the parent gets no more than one id. With a selected, a press on b reports b alone and a
    // press on a reports an empty list.
    onMacroFilterChange?.(isSelected(chip) ? [] : [chip.id]);
    // The chosen chip moves to the front, which may be out of sight.
    chipRow.current?.scrollTo({ x: 0 });
  };

  return (
    <View testID={generateTestId('SortAndFilterHeaderWithMacroFilters')} style={styles.header}>
      <Pill
        title="Sort"
        icon={<SortIcon {...icon} />}
        isActive={buttons.sortIsActive}
        onPress={buttons.onSortButtonPressed}
      />
      <Pill
        title="Filter"
        icon={<FilterSlidersIcon {...icon} />}
        isActive={buttons.filterIsActive}
        onPress={buttons.onFilterButtonPressed}
      />
      <ScrollView
        ref={chipRow}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {chips.map((chip) => (
          <Button
            key={chip.id}
            {...pill}
            {...selectedState(isSelected(chip))}
            title={chip.displayName}
            paddingHorizontal={12}
            borderWidth={1}
            borderColor={colors.skyLight}
            fontSize={12}
            buttonColor={isSelected(chip) ? colors.brindleTeal : colors.white}
            titleColor={isSelected(chip) ? colors.white : colors.charcoalDark}
            onPress={() => toggle(chip)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface PillProps {
  title: string;
  /**
   * A finished element suffices here, as the icon keeps the same colour whether or not the pill is
   * active.
   */
  icon: ReactNode;
  isActive?: boolean;
  onPress: () => void;
}

/**
 * The colours don't change with isActive; the dot and the selected state passed to the button show
 * it instead. The outer View is there for the dot, which is placed 1 from its top right corner and
 * would otherwise be positioned against the whole header.
 */
function Pill({ title, icon, isActive = false, onPress }: PillProps) {
  return (
    <View>
      <Button
        {...pill}
        {...selectedState(isActive)}
        title={title}
        paddingHorizontal={8}
        fontSize={14}
        titleColor={colors.charcoalbase}
        buttonColor={colors.skyLight}
        Icon={icon}
        onPress={() => onPress()}
        style={styles.pill}
      />
      {isActive && <View style={styles.dot} />}
    </View>
  );
}

/**
 * The header pads its left side alone, and the right padding sits inside the scrolled content.
 * Chips can therefore slide up to the header's right edge, while the last one still ends 16 before
 * it.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: 47,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.skyLight,
    backgroundColor: colors.white,
  },
  pill: { minWidth: 68 },
  dot: {
    position: 'absolute',
    top: 1,
    right: 1,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: colors.brindleTeal,
  },
  chips: { alignItems: 'center', gap: 8, paddingVertical: 8, paddingRight: 16 },
});
