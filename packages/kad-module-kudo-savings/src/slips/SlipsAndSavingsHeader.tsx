/*
 * Draws the header over the slips list: the savings card, a date bar that overlaps the card's
 * lower edge, and the number of slips. Its movements are all interpolations of the one `offset`
 * that the list writes while it scrolls. They are clamped at both ends, so pulling the list past
 * its top does not stretch the header.
 */
import { formatDateAs, generateTestId } from 'kad-engine';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Filter } from '../icons/benefits';
import { useIsKsPlusSubscriber } from '../plan/useSubscriptionStatus';
import { useIsNarrow } from '../ui/useIsNarrow';
import { SlipsAndSavingsKSBalance, SlipsAndSavingsKSPlusBalance } from './savingsCards';
import type { DateRange } from './useSlips';

const { colors } = theme;

/** Members of the plan have a taller savings card. */
export const useHeaderHeight = () => (useIsKsPlusSubscriber() ? 270 : 250);

/** What a folded header leaves of its height: only the space under the date bar. */
const FOLDED_REST = 39;

/** A value that goes from one number to another over the list's first points of scrolling. */
const follow = (offset: Animated.Value, distance: number, outputRange: [from: number, to: number]) =>
  offset.interpolate({ inputRange: [0, distance], outputRange, extrapolate: 'clamp' });

interface SlipsFilterProps {
  /**
   * The list's vertical scroll position in points; it is only read here.
   */
  offset: Animated.Value;
  range: DateRange;
  onClickFilterButton: () => void;
}

interface SlipsAndSavingsHeaderProps extends SlipsFilterProps {
  /** Missing until it is known. */
  numberOfSlips?: number;
}

export function SlipsAndSavingsHeader({ numberOfSlips, ...filter }: SlipsAndSavingsHeaderProps) {
  const { offset } = filter;
  const isKsPlusSubscriber = useIsKsPlusSubscriber();
  const height = useHeaderHeight();
  // Half gone at 109.5 points. The count fades for everybody, but the card only for those without
  // the plan: a member's card stays opaque and just moves away with the header.
  const fading = { opacity: follow(offset, 219, [1, 0]) };
  // The height stops changing at 154 points, the shift only at 219. For a header of 250, an offset
  // of 77 gives a height of 157 and a shift of about -74; from 219 on they rest at 64 and -211,
  // which is 39 - 250.
  const folding = {
    height: follow(offset, 154, [height, 64]),
    transform: [{ translateY: follow(offset, 219, [0, FOLDED_REST - height]) }],
  };
  return (
    <Animated.View style={[styles.header, folding]}>
      <Animated.View style={[styles.untouchable, !isKsPlusSubscriber && fading]}>
        {isKsPlusSubscriber ? <SlipsAndSavingsKSPlusBalance /> : <SlipsAndSavingsKSBalance />}
      </Animated.View>
      <SlipsFilter {...filter} />
      <Animated.View style={[styles.untouchable, styles.count, fading]}>
        {numberOfSlips !== undefined && (
          <CustomText
            value={`${numberOfSlips} SLIPS AVAILABLE`}
            fontSize={14}
            fontFamily={Fonts.OpenSansBold700}
            fontColor={colors.charcoalDark}
            testID={generateTestId('slips-available-txt')}
          />
        )}
      </Animated.View>
    </Animated.View>
  );
}

/** It filters nothing: the dates are those of the request. */
function SlipsFilter({ offset, range, onClickFilterButton }: SlipsFilterProps) {
  // The word between the dates is 2 smaller than they are: 11 on a narrow screen, else 14.
  const fontSize = useIsNarrow() ? 13 : 16;
  const date = { fontSize, fontFamily: Fonts.OpenSansExtraBold800, textTransform: 'uppercase' } as const;
  // The bar grows to 1.17 by 1.3, which alone would distort its content.
  const barScale = [{ scaleX: follow(offset, 250, [1, 1.17]) }, { scaleY: follow(offset, 219, [1, 1.3]) }];
  // Multiplies with the scale of the bar around it, to keep the text in proportion. At the start
  // both directions give 1 × 1.1 = 1.1; at the end the width gives 1.17 × 1 and the height 1.3 ×
  // 0.9, both 1.17. Changing one of the two scales therefore calls for changing the other.
  const rowScale = [{ scaleX: follow(offset, 250, [1.1, 1]) }, { scaleY: follow(offset, 219, [1.1, 0.9]) }];
  return (
    <Animated.View style={[styles.bar, { transform: barScale }]}>
      <Animated.View style={[styles.barRow, { transform: rowScale }]}>
        <View accessible style={styles.dates}>
          <CustomText
            {...date}
            value={formatDateAs(range.from, 'd MMM ‘yy')}
            testID={generateTestId('from-date-pkr')}
          />
          <CustomText value="to" fontSize={fontSize - 2} fontColor={colors.greyLight} />
          <CustomText {...date} value={formatDateAs(range.to, 'd MMM ‘yy')} testID={generateTestId('to-date-pkr')} />
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Sort slips"
          onPress={onClickFilterButton}
          style={styles.sort}
          testID={generateTestId('sort-btn')}
        >
          <TouchRoom />
          <Filter />
        </TouchableOpacity>
      </Animated.View>
    </Animated.View>
  );
}

/**
 * `untouchable` lets touches pass through the card and the count, while the bar keeps them for its
 * sort button. The bar's `marginTop` of -28 is half its height of 56, so half of it lies on the
 * card. At full scale the bar is 90% × 1.17, or about 105% of the width, and so reaches past both
 * edges of the screen.
 */
const styles = StyleSheet.create({
  // A drag that begins on the header scrolls the list under it.
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  count: { padding: 24 },
  bar: {
    width: '90%',
    height: 56,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -28,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px rgba(33, 43, 54, 0.12)',
  },
  barRow: { width: '84%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dates: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  sort: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: colors.skyLight,
  },
});
