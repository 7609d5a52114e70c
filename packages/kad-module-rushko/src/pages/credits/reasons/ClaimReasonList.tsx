/*
 * Lists the reasons for a claim as radio buttons and hands the pressed one to the caller, who
 * holds the selection. A reason whose last day has passed stays visible but can't be chosen. With
 * ignoresDates the date is removed before it reaches the row, which switches off both the text and
 * the check.
 */
import type { ClaimReason } from 'kad-contracts/claims';
import { formatDateAs, isBeforeToday } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { RadioButton } from '../../../ui/controls/RadioButton';

const { colors } = theme;

type ListedReason = Pick<ClaimReason, 'id' | 'name' | 'validUntil'>;

interface ClaimReasonListProps<Reason> {
  /** An empty list counts as still loading. */
  reasons: Reason[];
  /**
   * Matched by id alone, so the mark survives when the list is loaded again as new objects. With
   * null or undefined no row is marked.
   */
  selectedReason?: Pick<ClaimReason, 'id'> | null;
  onReasonSelected: (reason: Reason) => void;
  /** Every reason can be chosen, and none shows its date. */
  ignoresDates?: boolean;
}

/**
 * Generic so that the caller gets back its own reason type, with any fields beyond the three that
 * are needed here.
 */
export function ClaimReasonList<Reason extends ListedReason>(props: ClaimReasonListProps<Reason>) {
  const { reasons, selectedReason, onReasonSelected, ignoresDates } = props;
  return (
    <View accessibilityRole="radiogroup" style={styles.list}>
      <CustomText value="Choose a reason for your request" accessibilityRole="header" style={styles.heading} />
      {!reasons.length && (
        <ActivityIndicator aria-label="Loading" size="large" color={colors.brindleTeal} style={styles.spinner} />
      )}
      {reasons.map((reason) => (
        <ReasonRow
          key={reason.id}
          name={reason.name}
          validUntil={ignoresDates ? undefined : reason.validUntil}
          isSelected={reason.id === selectedReason?.id}
          onPress={() => onReasonSelected(reason)}
        />
      ))}
    </View>
  );
}

/**
 * The id is left out because the list uses it for the key and the selection; a row gets just the
 * result.
 */
interface ReasonRowProps extends Omit<ListedReason, 'id'> {
  isSelected: boolean;
  onPress: () => void;
}

function ReasonRow({ name, validUntil, isSelected, onPress }: ReasonRowProps) {
  // Reasons run to the end of their day: on 5 March one valid until 4 March at 23:59 is over,
  // while one valid until 5 March at 00:01 is still open. Rows without a date pass undefined here
  // and stay open only as long as isBeforeToday answers false to that.
  const hasEnded = isBeforeToday(validUntil);
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={hasEnded}
      onPress={onPress}
      style={[styles.row, hasEnded && styles.ended]}
    >
      <RadioButton size={24} isChecked={isSelected} fillColor={colors.white} />
      <View style={styles.texts}>
        <CustomText value={name} style={styles.name} />
        {!!validUntil && (
          <CustomText value={`Valid until ${formatDateAs(validUntil, 'dd/MM/yyyy')}`} style={styles.date} />
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, padding: 16 },
  heading: { marginBottom: 4, fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: colors.charcoalbase },
  spinner: { margin: 32 },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 15,
    backgroundColor: colors.skyLighter,
  },
  ended: { opacity: 0.5 },
  texts: { flex: 1 },
  name: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, color: colors.charcoalbase },
  date: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, color: colors.greyLight },
});
