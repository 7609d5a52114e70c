/*
 * Draws one saved recipient as a row with initials, name and formatted number. The same row serves
 * two uses: a radio option where a recipient is being picked, and a plain button that leads on
 * elsewhere. Whether `isSelected` is given decides the wrapper, the accessibility role and the
 * mark at the end together.
 */
import type { SavedRecipient } from 'kad-contracts/recipients';
import { CustomText, parsePhoneNumber, Touchable, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { getInitials } from '../../../text/names';
import { RadioButton } from '../../../ui/controls/RadioButton';
import { text } from '../textStyles';
import { normalizeRecipientMobile } from './mobileNumbers';

const { colors } = theme;

interface SavedRecipientItemProps {
  recipient: SavedRecipient;
  /** Only where a recipient is picked. */
  isSelected?: boolean;
  onPress: (recipient: SavedRecipient) => void;
}

export function SavedRecipientItem({ recipient, isSelected, onPress }: SavedRecipientItemProps) {
  const { id, name, mobile } = recipient;
  // The parser needs a leading "+" to read the country code, so "0821234567" is normalized to
  // "27821234567" and parsed as "+27821234567". A number that can't be parsed is shown as stored.
  const number = parsePhoneNumber(`+${normalizeRecipientMobile(mobile)}`)?.formatInternational() ?? mobile;
  // False still means a choice, just one not taken; only undefined makes the row a plain button. A
  // truthiness test here would turn each unselected option into a button.
  const isChoice = isSelected !== undefined;
  const Row = isChoice ? TouchableOpacity : Touchable;
  return (
    <Row
      accessibilityRole={isChoice ? 'radio' : 'button'}
      accessibilityLabel={`${name}, ${number}`}
      aria-checked={isSelected}
      testID={`saved-recipient-${id}`}
      onPress={() => onPress(recipient)}
      style={styles.row}
    >
      <View style={styles.avatar}>
        <CustomText value={getInitials(name)} style={[text.extraBold, styles.initials]} />
      </View>
      <View style={styles.texts}>
        <CustomText value={name} numberOfLines={2} style={text.bold} />
        <CustomText value={number} style={[text.regular, text.small]} />
      </View>
      <View style={styles.end}>
        {isChoice ? <RadioButton size={24} isChecked={isSelected} /> : <ChevronRightIcon color={colors.charcoalbase} />}
      </View>
    </Row>
  );
}

/**
 * The end box has a fixed size, so the texts get the same width beside a radio button as beside a
 * chevron.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.brindleLight,
  },
  initials: { color: colors.brindleDarker },
  texts: { flex: 1 },
  end: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
