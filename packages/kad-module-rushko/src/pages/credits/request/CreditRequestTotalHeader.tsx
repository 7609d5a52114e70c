/*
 * Shows the total of a credit request next to an icon, with a title above it and a dustbin behind
 * it when the caller supplies them. It formats the amount but does not add it up.
 */
import { getFormattedAmount } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { CreditsIcon } from '../../../icons/creditPageIcons';
import { DustbinButton } from '../ui/DustbinButton';

const { colors } = theme;

interface CreditRequestTotalHeaderProps {
  title?: string;
  /** In rands. */
  total: number;
  /** Shows the dustbin. */
  onDeleteButtonPress?: () => void;
}

export function CreditRequestTotalHeader({ title, total, onDeleteButtonPress }: CreditRequestTotalHeaderProps) {
  // The double negation keeps an empty title from ending up as a bare string inside a View, where
  // React Native does not allow text. The live region lets a screen reader announce a changed
  // total without interrupting what it is saying.
  return (
    <View style={styles.header}>
      {!!title && <CustomText value={title} style={styles.title} />}
      <View style={styles.row}>
        <CreditsIcon />
        <CustomText
          value={`Total ${getFormattedAmount(total)}`}
          accessibilityLiveRegion="polite"
          style={styles.total}
        />
        {onDeleteButtonPress && <DustbinButton label="Cancel request" onPress={onDeleteButtonPress} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8, paddingBottom: 8, borderBottomWidth: 1, borderColor: colors.skyBase },
  title: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: colors.greyLight },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  total: { flex: 1, fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: colors.charcoalbase, textAlign: 'right' },
});
