/*
 * Draws one slip as a pressable row, and the placeholder rows that stand in while slips load. Both
 * share the row styles, so the list keeps its rhythm when the real rows arrive. The row decides
 * nothing about order or names: it shows the `storeName` and `latest` that the slip already
 * carries.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getFormattedTransactionDate, getFormattedTransactionTime } from '../format/dates';
import { renderFormattedPrice } from '../format/money';
import { ChevronRight } from '../icons/arrows';
import { SlipShimmerBlock } from '../ui/SlipShimmerBlock';
import type { ListedSlip } from './listedSlips';

const { colors } = theme;
/**
 * Shared by the date, the time and the store name, so that these lines keep one height.
 */
const small = { fontSize: 12, lineHeight: 16, fontColor: colors.charcoalbase };

/**
 * With `latest` the row grows from 60 to 70 points to make room for the banner. Sorting by store
 * or amount drops that flag, and banner and extra height go with it.
 */
export function Slip({ slip, onViewSingleSlip }: { slip: ListedSlip; onViewSingleSlip: (slip: ListedSlip) => void }) {
  // Read before the markup because it decides on the whole line: with an empty date the dot and
  // the time are left out too.
  const date = getFormattedTransactionDate(slip.startDateTime);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => onViewSingleSlip(slip)}
      style={[styles.row, slip.latest && styles.latestRow]}
    >
      <View style={styles.left}>
        {slip.latest && (
          <View style={styles.banner}>
            <CustomText
              value="Latest"
              fontSize={10}
              fontFamily={Fonts.OpenSansSemiBold600}
              fontColor={colors.white}
              textTransform="uppercase"
            />
          </View>
        )}
        {date !== '' && (
          <View style={styles.when}>
            <CustomText {...small} value={date} fontFamily={Fonts.OpenSansBold700} />
            <CustomText {...small} value="." aria-hidden style={styles.dot} />
            <CustomText {...small} value={getFormattedTransactionTime(slip.startDateTime)} />
          </View>
        )}
        <CustomText {...small} value={slip.storeName} numberOfLines={1} />
      </View>
      <View style={styles.right}>
        <CustomText
          value={renderFormattedPrice(slip.totalAmount) || ''}
          fontSize={14}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.brindleTeal}
        />
        <ChevronRight width={9} height={16} />
      </View>
      <View style={styles.separator}>
        <View style={styles.dashes} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * Ten rows of 60 points cover 600 points below the header. The numbers serve only as keys.
 */
const PLACEHOLDER_ROWS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/**
 * Accessible as a single element, so a screen reader meets one "Loading" instead of ten rows with
 * five bars each.
 */
export function SlipsShimmerLoader() {
  return (
    <View accessible role="progressbar" aria-label="Loading">
      {PLACEHOLDER_ROWS.map((row) => (
        <View key={row} style={styles.row}>
          <View style={[styles.left, styles.bars]}>
            <SlipShimmerBlock shimmerWidth={200} shimmerHeight={17} shimmerGreyBoxWidth={150} />
            <SlipShimmerBlock shimmerWidth={200} shimmerHeight={17} shimmerGreyBoxWidth={150} />
          </View>
          <View style={styles.amountBars}>
            {[1, 2, 3].map((bar) => (
              <SlipShimmerBlock key={bar} shimmerWidth={40} shimmerHeight={17} shimmerGreyBoxWidth={20} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * `left` takes the width that the price and arrow leave, and a long store name is cut there to one
 * line. `dot` lifts a full stop by 3 points to stand between date and time. `separator` is
 * absolute, so it takes no part in the row's `gap`.
 */
const styles = StyleSheet.create({
  row: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 24 },
  latestRow: { height: 70 },
  left: { flex: 1 },
  right: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  banner: { width: 49, alignItems: 'center', marginBottom: 2, borderRadius: 4, backgroundColor: colors.kudoSavings },
  when: { flexDirection: 'row', gap: 5 },
  dot: { top: -3 },
  // iOS dashes only a border on all four sides, so a whole one is drawn and clipped to its upper edge.
  separator: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 1, overflow: 'hidden' },
  dashes: { height: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: colors.skyDark },
  bars: { gap: 6 },
  amountBars: { width: '33%', flexDirection: 'row', gap: 4 },
});
