/*
 * Shows the modal in which the order of the slips is chosen. It holds no state: the caller says
 * whether it is visible and which option is selected, and a press hands the chosen option back.
 * The modal stays open until the caller lowers `isModalVisible`.
 */
import { KadModal } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { RadioChecked, RadioUnchecked } from '../icons/marks';
import { SortCases } from './listedSlips';

/**
 * Listed in the order of display. `as const` keeps each pair a tuple, so that `option` has the
 * type `SortCases` and not just string. A new sort case must be added by hand: the compiler does
 * not notice if it is missing here.
 */
const options = [
  ['Latest', SortCases.Latest],
  ['Store A - Z', SortCases.StoreAToZ],
  ['Store Z - A', SortCases.StoreZToA],
  ['Lowest Purchase Amount', SortCases.LowestPurchaseAmount],
  ['Highest Purchase Amount', SortCases.HighestPurchaseAmount],
] as const;

interface SlipsSortingProps {
  isModalVisible: boolean;
  selectedSortOption: SortCases;
  /**
   * Given to the modal twice, as `handleCloseButton` and as `setIsModalShown`. It takes no
   * argument, so either way it can only close.
   */
  handleCloseModal: () => void;
  handleSelectedSortAction: (option: SortCases) => void;
}

export function SlipsSorting(props: SlipsSortingProps) {
  const { isModalVisible, selectedSortOption, handleCloseModal, handleSelectedSortAction } = props;
  return (
    <KadModal
      title="SORT BY"
      isModalVisible={isModalVisible}
      isModalTransparent
      borderTopLeftRadius={30}
      borderTopRightRadius={30}
      handleCloseButton={handleCloseModal}
      setIsModalShown={handleCloseModal}
    >
      <View role="radiogroup" aria-label="Sort by" style={styles.options}>
        {options.map(([title, option]) => (
          <SortAction
            key={option}
            title={title}
            isSortSelected={option === selectedSortOption}
            onSortAction={() => handleSelectedSortAction(option)}
          />
        ))}
      </View>
    </KadModal>
  );
}

interface SortActionProps {
  title: string;
  isSortSelected: boolean;
  onSortAction: () => void;
}

/**
 * The selection is told twice, by the drawing for the eye and by `aria-checked` for a screen
 * reader; both follow the same flag.
 */
function SortAction({ title, isSortSelected, onSortAction }: SortActionProps) {
  return (
    <TouchableOpacity role="radio" aria-checked={isSortSelected} onPress={onSortAction} style={styles.option}>
      {isSortSelected ? <RadioChecked /> : <RadioUnchecked />}
      <CustomText
        value={title}
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={theme.colors.charcoalDark}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  options: { gap: 8, padding: 16, paddingTop: 15 },
  option: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: theme.colors.skyLighter,
  },
});
