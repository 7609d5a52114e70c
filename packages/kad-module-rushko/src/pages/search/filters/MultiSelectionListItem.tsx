/*
 * Draws one chosen filter as a coloured chip with its name and a round remove button. A press on
 * the button hands the item to the parent, which takes it out of the selection; the chip itself
 * stays until the parent stops rendering it.
 */
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CloseButtonIcon } from '../../../icons/kitIcons';
import { type FilterItem, getFilterDeliveryType } from '../../../shop/catalogue/filters/filterItems';

const { colors } = theme;

interface MultiSelectionListItemProps {
  item: FilterItem;
  onDeletePress: (item: FilterItem) => void;
}

/** The chip of a chosen filter. */
export function MultiSelectionListItem({ item, onDeletePress }: MultiSelectionListItemProps) {
  // The header's pill gives its item the id as a name.
  const name = item.name === item.serviceOptionId ? getFilterDeliveryType(item.serviceOptionId) : item.name;
  // The name is used twice, as visible text and in the button's label. With several chips side by
  // side, a screen reader can thus tell one remove button from the next.
  return (
    <View style={styles.chip}>
      <CustomText value={name} fontFamily={Fonts.OpenSansSemiBold600} fontSize={12} fontColor={colors.white} />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`Remove ${name}`}
        onPress={() => onDeletePress(item)}
        style={styles.remove}
      >
        <TouchRoom />
        <CloseButtonIcon size={15} color={colors.charcoalbase} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The remove button is 18 by 18 with a radius of 9, half its side, which makes it round.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 10,
    backgroundColor: colors.brindleTeal,
  },
  remove: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: colors.white,
  },
});
