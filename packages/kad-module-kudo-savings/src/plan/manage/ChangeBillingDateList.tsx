import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useRef } from 'react';
import { Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { getNumberWithOrdinal } from '../../format/dates';

const { colors } = theme;
const ROW_HEIGHT = 50;

export const BILLING_DAYS = Array.from({ length: 30 }, (_, index) => index + 1);

/** The next row takes over just before it is halfway into the band. */
export function dayAtOffset(offset: number) {
  const index = Math.floor((offset + 0.51 * ROW_HEIGHT) / ROW_HEIGHT);
  return Math.min(Math.max(index + 1, 1), BILLING_DAYS.length);
}

const arrowSteps: Partial<Record<string, number>> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 };

interface ChangeBillingDateListProps {
  selectedDay: number;
  onBillingDateChange: (day: number) => void;
}

/** The day that lies in the band at the top is the chosen one. */
export function ChangeBillingDateList({ selectedDay, onBillingDateChange }: ChangeBillingDateListProps) {
  const list = useRef<ScrollView>(null);
  const rows = useRef(new Map<number, View | null>());

  // Not animated: each day that passed the band would be the chosen one for a moment.
  const choose = (day: number) => {
    onBillingDateChange(day);
    list.current?.scrollTo({ y: (day - 1) * ROW_HEIGHT, animated: false });
  };

  // One stop of the Tab key: passing through all the days would scroll the list, and so choose another one.
  const keyboardProps = (day: number) => ({
    tabIndex: day === selectedDay ? (0 as const) : (-1 as const),
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const step = arrowSteps[event.key];
      if (!step) return;
      event.preventDefault();
      if (!BILLING_DAYS.includes(selectedDay + step)) return;
      rows.current.get(selectedDay + step)?.focus();
      choose(selectedDay + step);
    },
  });

  return (
    <View style={styles.picker}>
      <View style={styles.band}>
        <CustomText value="Billing Date:" {...chosenLook} />
      </View>
      <ScrollView
        ref={list}
        role="radiogroup"
        aria-label="Billing Date"
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        // Browsers know no interval; their paging comes to rest on a child.
        pagingEnabled={Platform.OS === 'web'}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => onBillingDateChange(dayAtOffset(nativeEvent.contentOffset.y))}
        onContentSizeChange={() => choose(selectedDay)}
        contentContainerStyle={styles.days}
      >
        {BILLING_DAYS.map((day) => (
          <Pressable
            key={day}
            ref={(row) => void rows.current.set(day, row)}
            {...(Platform.OS === 'web' && keyboardProps(day))}
            role="radio"
            aria-checked={day === selectedDay}
            onPress={() => choose(day)}
            style={styles.day}
          >
            <CustomText value={getNumberWithOrdinal(day)} {...(day === selectedDay ? chosenLook : restingLook)} />
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const chosenLook = { fontSize: 16, fontFamily: Fonts.OpenSansExtraBold800, fontColor: colors.charcoalbase };
const restingLook = { fontSize: 16, fontColor: colors.greyLighter };

const styles = StyleSheet.create({
  picker: { height: 5 * ROW_HEIGHT, flexShrink: 1 },
  band: {
    position: 'absolute',
    width: '100%',
    height: ROW_HEIGHT,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.skyBase,
  },
  days: { paddingBottom: 4 * ROW_HEIGHT },
  day: { height: ROW_HEIGHT, alignItems: 'flex-end', justifyContent: 'center', paddingRight: 8 },
});
