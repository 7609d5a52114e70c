/*
 * Lists the saved recipients under the shared tab header and opens a form for the one that is
 * pressed. List and form work on the same useSavedRecipients result, so the form saves and removes
 * through the object that the list is drawn from.
 */
import type { SavedRecipient } from 'kad-contracts/recipients';
import { MessagePage } from 'kad-engine';
import { userLine } from 'kad-ui-library/artwork';
import { StyleSheet, View } from 'react-native';
import { RecipientFormModal } from '../recipients/RecipientFormModal';
import { SavedRecipientsList } from '../recipients/SavedRecipientsList';
import { useSavedRecipients } from '../recipients/useSavedRecipients';
import { useSheet } from '../useSheet';
import { ListHeader, type TabProps } from './ListHeader';

/** The saved recipients, to add, change and remove. */
export function ContactsTab(tab: TabProps) {
  const recipients = useSavedRecipients();
  const form = useSheet<SavedRecipient>();
  // The form can't do without a recipient, so it is not mounted until there is a subject. Whether
  // it shows is a separate matter, left to form.isOpen. A changed form.key makes React mount a new
  // form, without what was typed in the last one.
  const editing = form.subject;
  return (
    <View testID="contacts-tab" style={styles.tab}>
      <SavedRecipientsList
        testID="saved-recipients-list"
        recipients={recipients}
        onPress={form.open}
        header={<ListHeader {...tab} />}
        empty={
          <MessagePage drawing={userLine} title="No contacts yet" text={'Your saved contacts will\ndisplay here'} />
        }
      />
      {editing && (
        <RecipientFormModal
          key={form.key}
          visible={form.isOpen}
          recipient={editing}
          onSave={(input) => recipients.updateSavedRecipient(editing, input)}
          onRemove={() => recipients.deleteSavedRecipient(editing.id)}
          onClose={form.close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
});
