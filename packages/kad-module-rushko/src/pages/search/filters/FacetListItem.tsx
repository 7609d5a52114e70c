/*
 * Draws one selectable filter value as a checkbox row with a circle, the value's text and its
 * count, plus a badge if the value is a delivery type. The row holds no selection of its own: the
 * parent passes isSelected and gets the item back on a press.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckMarkIcon } from '../../../icons/kitIcons';
import { serviceOptionId } from '../../../serviceOptions';
import { type FilterItem, isServiceOptionFilter } from '../../../shop/catalogue/filters/filterItems';
import { SERVICE_OPTION_CONFIG } from '../../../shop/slots/serviceOptionConfig';

const { colors } = theme;

interface FacetListItemProps {
  item: FilterItem;
  isSelected: boolean;
  onItemSelected?: (item: FilterItem) => void;
}

/**
 * A press reports the item whether or not it is selected, so telling a selection from a removal is
 * up to the handler. Without a handler the press does nothing.
 */
export function FacetListItem({ item, isSelected, onItemSelected }: FacetListItemProps) {
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={item.value}
      aria-checked={isSelected}
      onPress={() => onItemSelected?.(item)}
      style={styles.row}
    >
      <View style={[styles.circle, isSelected && styles.selectedCircle]}>
        {isSelected && <CheckMarkIcon size={15} color={colors.charcoalDark} />}
      </View>
      {isServiceOptionFilter(item) && (
        <DeliveryBadge isSixtyMinute={item.serviceOptionId === serviceOptionId.SixtyMinute} />
      )}
      <CustomText value={item.value} fontSize={14} fontColor={colors.charcoalDark} style={styles.value} />
      <CustomText
        value={item.count}
        fontFamily={Fonts.OpenSansSemiBold600}
        fontSize={12}
        fontColor={colors.brindleTeal}
      />
    </TouchableOpacity>
  );
}

/**
 * Takes its icon and border colour from the shared service option config, so the badge follows a
 * change made there.
 */
function DeliveryBadge({ isSixtyMinute }: { isSixtyMinute: boolean }) {
  // Service options other than SixtyMinute share the OneDay look.
  const look = SERVICE_OPTION_CONFIG[isSixtyMinute ? serviceOptionId.SixtyMinute : serviceOptionId.OneDay];
  // An option without a config entry gets no badge, and the row still shows its text and count.
  if (!look) return null;
  return (
    <View style={[styles.badge, { borderColor: look.color }]}>
      <look.icon size={20} />
    </View>
  );
}

/**
 * The value takes up the free width, which pushes the count to the right edge. The circle's radius
 * of 15 is half its side of 30.
 */
const styles = StyleSheet.create({
  row: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: theme.margin },
  circle: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 15,
    borderColor: colors.skyDark,
    backgroundColor: colors.skyLight,
  },
  selectedCircle: { borderColor: colors.brindleTeal, backgroundColor: colors.brindleTeal },
  badge: {
    minWidth: 40,
    minHeight: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 15,
  },
  value: { flex: 1 },
});
