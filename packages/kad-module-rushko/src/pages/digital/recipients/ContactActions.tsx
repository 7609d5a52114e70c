/*
 * Offers two routes to a new recipient, picking a phone contact on another screen or typing a
 * number in a modal, and both end in the same `createSavedRecipient`. The recipients come from the
 * parent's hook, so a new one appears in the list that the parent shows.
 */
import { safeNavigate } from 'kad-engine';
import { CustomText, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { PhoneIcon } from '../../../icons/checkoutIcons';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { toKebabCase } from '../../../text/names';
import { AddFriendsIcon } from '../../lists/icons';
import { text } from '../textStyles';
import { useSheet } from '../useSheet';
import { RecipientFormModal } from './RecipientFormModal';
import type { SavedRecipients } from './useSavedRecipients';

const { colors } = theme;

/** The two ways to add a recipient. */
export function ContactActions({ recipients }: { recipients: SavedRecipients }) {
  const { savedRecipients, createSavedRecipient } = recipients;
  // Holds whether the form is open, and the key that makes React mount a fresh form; without a new
  // key the fields would keep what was typed last time.
  const form = useSheet<void>();

  // The contacts screen gets plain numbers to mark the saved ones and the create function to call
  // back. The number is checked inside that function, so a contact with an unusable number is
  // refused there, not in the contacts list.
  const addFromContacts = () =>
    safeNavigate('kad-module-rushko-AddContact', {
      existingRecipientMobiles: savedRecipients.map(({ mobile }) => mobile),
      onSelectRecipient: createSavedRecipient,
    });

  return (
    <View testID="contacts-actions" style={styles.actions}>
      <ContactActionRow
        icon={<AddFriendsIcon width={16} height={16} color={colors.white} />}
        label="Add from contacts"
        onPress={addFromContacts}
      />
      <ContactActionRow
        icon={<PhoneIcon size={16} color={colors.white} />}
        label="Add a number"
        onPress={() => form.open()}
      />
      <RecipientFormModal key={form.key} visible={form.isOpen} onSave={createSavedRecipient} onClose={form.close} />
    </View>
  );
}

/**
 * The test id is built from the label, so rewording a label also changes the id that tests look
 * for.
 */
function ContactActionRow({ icon, label, onPress }: { icon: ReactNode; label: string; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={`contact-action-${toKebabCase(label)}`}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.badge}>{icon}</View>
      <CustomText value={label} style={[text.semiBold, styles.label]} />
      <ChevronRightIcon color={colors.charcoalbase} />
    </TouchableOpacity>
  );
}

/**
 * A badge radius of 20 is half its 40 side, which makes it a circle.
 */
const styles = StyleSheet.create({
  actions: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingRight: 16 },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.brindleTeal,
  },
  label: { flex: 1 },
});
