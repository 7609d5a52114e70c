/*
 * Shows a bottom sheet with one radio row per `SortOptionTypes` value and reports the chosen one.
 * A press on a row runs `choose`, which first hands the caller new list parameters and then asks
 * it to close the sheet. The sheet keeps no state: its visibility and the marked row both come
 * from props, so a choice is marked only once the caller passes changed `activeParams`.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButtonIcon } from '../../../icons/kitIcons';
import { SortRadioIcon } from '../../../icons/searchIcons';
import { SortOptionTypes } from '../../../shop/catalogue/constants';
import type { ProductListParams } from '../../../shop/catalogue/filters/listParams';
import { StyledDivider } from '../../../ui/dividers';
import { GrabBar } from '../../../ui/GrabBar';
import { BottomSheet } from '../../../ui/modals/BottomSheet';

const { colors } = theme;

interface SortModalProps {
  visible: boolean;
  onCloseButtonPressed: () => void;
  /**
   * Receives just `selectedOption` and `page`. Nothing else from `activeParams`, such as filters,
   * is repeated in the call.
   */
  handleSort: (params: ProductListParams) => void;
  /** Its `selectedOption` is the marked row. */
  activeParams?: ProductListParams | null;
}

export function SortModal({ visible, onCloseButtonPressed, handleSort, activeParams }: SortModalProps) {
  // The bottom inset becomes padding of the sheet, which keeps the last row clear of the system's
  // gesture area.
  const { bottom } = useSafeAreaInsets();
  const choose = (selectedOption: SortOptionTypes) => {
    // A new order restarts the list at page 0, because a page number reached under the old order
    // would point at other products under the new one.
    handleSort({ selectedOption, page: 0 });
    // Also runs when the marked row is pressed again: the choice is not compared with the active
    // one, so `handleSort` is called and the sheet closes as usual.
    onCloseButtonPressed();
  };
  return (
    <BottomSheet
      visible={visible}
      label="SORT BY"
      onRequestClose={onCloseButtonPressed}
      style={[styles.sheet, { paddingBottom: bottom }]}
    >
      <GrabBar onRelease={onCloseButtonPressed} />
      <View style={styles.header}>
        <CustomText value="SORT BY" accessibilityRole="header" fontFamily={Fonts.OpenSansExtraBold800} fontSize={28} />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={onCloseButtonPressed}
          style={styles.close}
        >
          <CloseButtonIcon size={40} color={colors.charcoalbase} />
        </TouchableOpacity>
      </View>
      <StyledDivider />
      <ScrollView accessibilityRole="radiogroup" contentContainerStyle={styles.options}>
        {Object.values(SortOptionTypes).map((option) => (
          <SortOptionRow
            key={option}
            option={option}
            isMarked={option === activeParams?.selectedOption}
            onPress={choose}
          />
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

interface SortOptionRowProps {
  /**
   * The enum value doubles as the row's visible text, its accessibility label and its React key,
   * so changing a value changes what customers read.
   */
  option: SortOptionTypes;
  /**
   * False for all rows while `activeParams` is missing or has no `selectedOption`; the sheet then
   * opens with nothing marked.
   */
  isMarked: boolean;
  onPress: (option: SortOptionTypes) => void;
}

function SortOptionRow({ option, isMarked, onPress }: SortOptionRowProps) {
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityLabel={option}
      aria-checked={isMarked}
      onPress={() => onPress(option)}
      style={styles.row}
    >
      <SortRadioIcon isMarked={isMarked} />
      <CustomText value={option} fontFamily={Fonts.OpenSansBold700} fontSize={14} fontColor={colors.charcoalDark} />
    </TouchableOpacity>
  );
}

/**
 * The sheet stops growing at 90% of the height available to it, and rows that do not fit are
 * reached through the `ScrollView`.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: '90%', borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: theme.margin,
    paddingBottom: 8,
  },
  close: { padding: 4 },
  options: { gap: 8, padding: theme.margin },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 15,
    backgroundColor: colors.skyLighter,
  },
});
