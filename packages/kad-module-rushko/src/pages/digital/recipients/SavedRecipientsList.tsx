/*
 * Shows the saved recipients in a paged list, with the caller's header, the add actions and a
 * title above them. Rows and paging both come from the one `recipients` object that the caller's
 * hook returns, so additions and removals show here without state of its own.
 */
import type { SavedRecipient } from 'kad-contracts/recipients';
import { CustomText } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PagedList } from '../PagedList';
import { text } from '../textStyles';
import { ContactActions } from './ContactActions';
import { SavedRecipientItem } from './SavedRecipientItem';
import type { SavedRecipients } from './useSavedRecipients';

interface SavedRecipientsListProps {
  recipients: SavedRecipients;
  /** Makes the rows a choice; empty while none is chosen. */
  selectedId?: string;
  onPress: (recipient: SavedRecipient) => void;
  header?: ReactNode;
  empty?: ReactNode;
  testID: string;
}

/** The saved recipients, under the ways to add one. */
export function SavedRecipientsList({
  recipients,
  selectedId,
  onPress,
  header,
  empty,
  testID,
}: SavedRecipientsListProps) {
  // The empty content is held back while the list loads, so that it doesn't claim there are no
  // recipients too early. Undefined for `selectedId` must be passed on as undefined: comparing it
  // with an id would give false and turn the rows into radio options.
  return (
    <PagedList
      testID={testID}
      loadingMoreTestID="recipients-loading-more"
      data={recipients.savedRecipients}
      paging={recipients.list}
      header={
        <>
          {header}
          <ContactActions recipients={recipients} />
          <CustomText
            value="SAVED RECIPIENTS"
            accessibilityRole="header"
            style={[text.bold, text.small, text.quiet, styles.label]}
          />
        </>
      }
      empty={!recipients.list.isLoading && empty}
      renderItem={({ item }) => (
        <SavedRecipientItem
          recipient={item}
          isSelected={selectedId === undefined ? undefined : item.id === selectedId}
          onPress={onPress}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  label: { marginTop: 24, marginBottom: 16 },
});
