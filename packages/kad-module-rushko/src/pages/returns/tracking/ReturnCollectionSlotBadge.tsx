/*
 * Draws a rounded badge with the day and time range of a collection slot, or nothing when the slot
 * gives no display.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { ReturnIcon } from '../../../icons/returnIcons';
import { type CollectionSlot, getReturnCollectionSlotDisplay } from '../collectionTimes';

const COLOR = theme.colors.charcoalbase;

export function ReturnCollectionSlotBadge({ slot }: { slot?: CollectionSlot }) {
  // A slot on the current day is labelled 'Today', one on another day by its full weekday, such as
  // 'Tuesday'. The capitals come from the text style.
  const display = getReturnCollectionSlotDisplay(slot, { fullWeekday: true, sameDayLabel: 'Today' });
  if (!display) return null;
  const text = { fontFamily: Fonts.OpenSansBold700, fontColor: COLOR, textTransform: 'uppercase' } as const;
  return (
    <View style={styles.badge}>
      <ReturnIcon width={22} height={22} color={COLOR} />
      <View style={styles.texts}>
        {!!display.dayLabel && <CustomText {...text} value={display.dayLabel} fontSize={10} />}
        <CustomText {...text} value={display.timeRange} fontSize={12} />
      </View>
    </View>
  );
}

/**
 * The radius is more than half the height of 40, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderRadius: 40,
    borderColor: COLOR,
  },
  texts: { alignItems: 'flex-end' },
});
