/*
 * Asks how the driver did, with a thumb up, a thumb down and a list of reasons to pick from. The
 * component keeps no state: the caller holds the rating and the chosen codes, gets each press
 * through `onRate` or `onToggleReason`, and supplies the reasons that fit the thumb. A press
 * therefore shows once the caller passes new props.
 */
import type { DriverRatingReason } from 'kad-contracts/placedOrders';
import { selectedState, theme } from 'kad-ui-library';
import { Drawing, Line } from 'kad-ui-library/artwork';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BoldText, StyledText } from '../../../ui/text/StyledText';

const { colors } = theme;

/**
 * One drawing serves both thumbs. The one for down is turned by 180 degrees around 12 12, the
 * centre of the 24 by 24 view box, so it stays within its bounds.
 */
const THUMB =
  'M7 11H4a1 1 0 0 0-1 1v8a1 1 0 0 0 1 1h13.3a2 2 0 0 0 1.9-1.5l1.7-7A2 2 0 0 0 19 10h-5l.8-3.8A2.7 2.7 0 0 0 12 3L7 11v10';

interface DriverRatingProps {
  driverName: string;
  /** 0 is thumbs down, 1 thumbs up. */
  rating: number | null;
  /**
   * Gets 1 or 0 on each press, even if that thumb is already chosen; the caller decides what a
   * second press means.
   */
  onRate: (rating: number) => void;
  /** Those of the chosen thumb. */
  reasons: DriverRatingReason[];
  /**
   * Holds the `code` of each chosen reason, not its `id`, which serves just as the React key.
   */
  selectedCodes: string[];
  onToggleReason: (code: string) => void;
}

/**
 * The rating is compared with 1 and 0 exactly. A plain truth test would confuse 0, a thumbs down,
 * with `null`, where neither thumb is chosen.
 */
export function DriverRating({
  driverName,
  rating,
  onRate,
  reasons,
  selectedCodes,
  onToggleReason,
}: DriverRatingProps) {
  return (
    <View style={styles.rating}>
      <View style={styles.line}>
        <StyledText fontSize={16} fontWeight="400" fontColor={colors.charcoalDark} style={styles.question}>
          How was <BoldText>{`${driverName}'s`}</BoldText> service?
        </StyledText>
        <Thumb isUp isSelected={rating === 1} onPress={() => onRate(1)} />
        <Thumb isSelected={rating === 0} onPress={() => onRate(0)} />
      </View>
      {reasons.map(({ id, code, name }) => {
        // Several reasons can be selected at once, as each is looked up on its own.
        const isSelected = selectedCodes.includes(code);
        return (
          <TouchableOpacity
            key={id}
            accessibilityRole="button"
            {...selectedState(isSelected)}
            onPress={() => onToggleReason(code)}
            style={[styles.reason, isSelected && styles.selected]}
          >
            <StyledText fontWeight="700" fontColor={isSelected ? colors.white : colors.greyLight}>
              {name}
            </StyledText>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * Without `isUp` this is the thumbs down, in both its label and its drawing. The label is needed
 * because the button holds no text for a screen reader.
 */
function Thumb({ isUp, isSelected, onPress }: { isUp?: boolean; isSelected: boolean; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={isUp ? 'Thumbs up' : 'Thumbs down'}
      {...selectedState(isSelected)}
      onPress={onPress}
      style={[styles.thumb, isSelected && styles.selected]}
    >
      <Drawing width={24} height={24} viewBox="0 0 24 24">
        <Line
          d={THUMB}
          stroke={isSelected ? colors.white : colors.charcoalbase}
          transform={isUp ? undefined : 'rotate(180 12 12)'}
        />
      </Drawing>
    </TouchableOpacity>
  );
}

const grey = { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.skyLight } as const;

/**
 * `selected` comes last in the style arrays, so its teal replaces the grey that thumbs and reasons
 * share.
 */
const styles = StyleSheet.create({
  rating: { gap: 8, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  question: { flex: 1 },
  thumb: { ...grey, width: 48, height: 48, borderRadius: 24 },
  reason: { ...grey, minHeight: 44, paddingHorizontal: 16, borderRadius: 22 },
  selected: { backgroundColor: colors.brindleTeal },
});
