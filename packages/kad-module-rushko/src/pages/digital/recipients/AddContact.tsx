/*
 * Lists the phone's contacts under a search field and gives the one pressed to the opener through
 * the `onSelectRecipient` callback in the route params. `useDeviceContacts` supplies the contacts,
 * the permission state and the search term, so typing narrows the same list that the rows are
 * drawn from. A row whose number is already saved stays visible but can't be pressed. Add and
 * Cancel both leave through `leaveWith`, and only Add brings a contact along.
 */
import { type ScreenProps, useSendOnce } from 'kad-engine';
import { Button, CustomText, dismissingByDrag, Fonts, List, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { goBackOrHome } from '../../../navigation/resets';
import type { DeviceContact } from '../../lists/deviceContacts';
import { openDeviceContactSettings, useDeviceContacts } from '../../lists/useDeviceContacts';
import { OrderSearchInput } from '../../orders/history/OrderSearchInput';
import { Page } from '../Page';
import { text } from '../textStyles';
import { normalizeRecipientMobile } from './mobileNumbers';

const { colors } = theme;

/** Hands one of the phone's contacts to the screen that opened it, which saves it. */
export function AddContact({ route, navigation }: ScreenProps<'kad-module-rushko-AddContact'>) {
  // Both params are optional: without them no row counts as saved, and Add merely closes the
  // screen.
  const { existingRecipientMobiles, onSelectRecipient } = route.params ?? {};
  const { permissionState, filteredContacts, searchTerm, setSearchTerm } = useDeviceContacts();
  // Saved and device numbers pass through the same normalizer before they are compared, so "082
  // 123 4567" and "+27 82-123-4567" both count as "27821234567". Comparing the raw texts would
  // offer a saved number again.
  const savedNumbers = new Set(existingRecipientMobiles?.map(normalizeRecipientMobile));

  // Once only: a second press would leave the opener too.
  const { send: leaveWith } = useSendOnce(async (_attempt, contact?: DeviceContact) => {
    // Leaving comes before the hand-over, so a loader, toast or dialog that the callback raises
    // starts after this screen has been told to close.
    goBackOrHome(navigation);
    if (contact) onSelectRecipient?.({ name: contact.fullName, mobile: contact.mobileNumber });
    return true;
  });

  // Cancel wraps `leaveWith` so that nothing the button passes to `onPress` can be taken for a
  // contact. The search field is given to the list as an element: an inline component would be a
  // new type on each render, and the field would be remounted, losing focus, while the customer
  // types.
  return (
    <Page heading="Add Contact" buttons={<Button variant="primary" title="Cancel" onPress={() => leaveWith()} />}>
      <List
        testID="add-contact-list"
        data={filteredContacts}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        keyboardDismissMode={dismissingByDrag}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <OrderSearchInput
            testID="add-contact-search-input"
            placeholder="Search a name or mobile number"
            value={searchTerm}
            onChangeText={setSearchTerm}
            isSearching={!!searchTerm}
            onClear={() => setSearchTerm('')}
          />
        }
        ListEmptyComponent={<NoContacts isDenied={permissionState === 'denied'} searchTerm={searchTerm} />}
        renderItem={({ item }) => (
          <ContactRow
            contact={item}
            isSaved={savedNumbers.has(normalizeRecipientMobile(item.mobileNumber))}
            onAdd={leaveWith}
          />
        )}
      />
    </Page>
  );
}

interface ContactRowProps {
  contact: DeviceContact;
  /**
   * Worked out by the list from the numbers given when the screen was opened.
   */
  isSaved: boolean;
  onAdd: (contact: DeviceContact) => void;
}

/**
 * Name and number form one accessible element, with the button outside it so that it can still be
 * reached. The button carries the name as its hint because "Add" alone doesn't say who is meant.
 */
function ContactRow({ contact, isSaved, onAdd }: ContactRowProps) {
  return (
    <View style={styles.row}>
      <View accessible style={styles.person}>
        <CustomText value={contact.fullName} style={[text.bold, text.large]} />
        <CustomText value={contact.mobileNumber} style={[text.regular, text.large]} />
      </View>
      <Button
        title={isSaved ? 'Added' : 'Add'}
        accessibilityHint={contact.fullName}
        disabled={isSaved}
        width={55}
        height={32}
        borderRadius={10}
        fontSize={12}
        fontFamily={Fonts.OpenSansSemiBold600}
        buttonColor={colors.brindleTeal}
        titleColor={colors.white}
        onPress={() => onAdd(contact)}
      />
    </View>
  );
}

/**
 * A denied permission is looked at first, since no search can help then. Otherwise a search of
 * blanks counts as no search: "  " gives "No contacts available", while "Bo" gives "No results for
 * Bo".
 */
function NoContacts({ isDenied, searchTerm }: { isDenied: boolean; searchTerm: string }) {
  return (
    <View style={styles.empty}>
      {isDenied ? (
        <>
          <CustomText
            value="In order to add contacts, allow the Rushko app access to your contacts"
            style={[text.bold, text.centred, styles.notice]}
          />
          <Button variant="primary" outlined width={180} title="Open Settings" onPress={openDeviceContactSettings} />
        </>
      ) : searchTerm.trim() ? (
        <CustomText
          value={`No results for ${searchTerm}`}
          style={[text.bold, text.centred, text.quiet, styles.notice]}
        />
      ) : (
        <CustomText value="No contacts available" style={[text.regular, text.large, text.quiet]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: theme.margin, paddingTop: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.skyBase,
  },
  person: { flex: 1 },
  empty: { alignItems: 'center', gap: 32, paddingVertical: 48 },
  notice: { fontSize: 20 },
});
