import type { LinkedUser, MyList } from 'kad-contracts/lists';
import { ButtonVariant, type ScreenProps, safeNavigate } from 'kad-engine';
import { Button, CustomText, dismissingByDrag, Fonts, List, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getInvitedFriends } from '../../../customer/lists/listActions';
import { checkIfInvited, memberNumbersOf } from '../../../customer/lists/rules';
import { goBackOrHome } from '../../../navigation/resets';
import { useDelivery } from '../../../store';
import { Footer } from '../../../ui/Footer';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { SearchHeader } from '../../search/header/SearchHeader';
import { SearchHeaderTheme, SearchInputTheme } from '../../search/header/themes';
import type { DeviceContact } from '../deviceContacts';
import { CreateListScreenHeader } from '../ui/CreateListScreenHeader';
import { openDeviceContactSettings, useDeviceContacts } from '../useDeviceContacts';
import { InvitationSheet } from './InvitationSheet';
import { Members } from './Members';
import { personOf, withContactNames } from './memberNames';

const { colors } = theme;

export function InviteFriendsScreen({ route, navigation }: ScreenProps<'kad-module-rushko-InviteFriendsScreen'>) {
  const given = route.params?.myList;
  const myList = useDelivery((state) => given ?? state.myList.myListInfo);
  // An edit opens this page without a list. The list's own page would throw its changes away.
  const done = () =>
    given ? safeNavigate('kad-module-rushko-ViewMyList', { myList: given }) : goBackOrHome(navigation);
  return (
    <ScreenContainer backgroundColour={colors.white} topColour={colors.white}>
      <CreateListScreenHeader title="Invite Friends" />
      {myList && <InviteFriendsSelector myList={myList} />}
      <Footer>
        <Button title="Done" variant={ButtonVariant.PrimaryAction} width="100%" onPress={done} />
      </Footer>
    </ScreenContainer>
  );
}

function InviteFriendsSelector({ myList }: { myList: MyList }) {
  const members = useDelivery((state) => state.myList.myListInvitedFriends);
  const { permissionState, contacts, filteredContacts, searchTerm, setSearchTerm } = useDeviceContacts();
  const [selected, setSelected] = useState<LinkedUser>();
  const memberNumbers = memberNumbersOf(members);
  useEffect(() => void getInvitedFriends(myList), [myList]);

  return (
    <>
      <List
        data={filteredContacts}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ContactRow
            contact={item}
            isInvited={checkIfInvited(item.mobileNumber, memberNumbers)}
            onInvite={(contact) => setSelected(personOf(contact))}
          />
        )}
        ListHeaderComponent={
          <>
            <Members members={withContactNames(members, contacts)} owner={myList.Owner} onResend={setSelected} />
            <CustomText value="Add Friends" accessibilityRole="header" style={styles.heading} />
            <CustomText
              value="Invite friends from your contacts to allow them access to your list."
              style={styles.text}
            />
            <SearchHeader
              hideBackArrow
              placeholder="Search a name or mobile number"
              headerTheme={SearchHeaderTheme.Light}
              searchInputTheme={SearchInputTheme.Light}
              showBarcodeSearch={false}
              showVoiceSearch={false}
              showNimbiButton={false}
              searchTerm={searchTerm}
              onChangeText={setSearchTerm}
            />
          </>
        }
        ListEmptyComponent={
          <View style={styles.empty}>
            {!!searchTerm && (
              <CustomText value={`No results for ${searchTerm}`} textAlign="center" style={styles.text} />
            )}
            {permissionState === 'denied' && <SettingsPrompt />}
          </View>
        }
        maintainVisibleContentPosition={{ disabled: true }}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={dismissingByDrag}
      />
      {selected && <InvitationSheet myList={myList} person={selected} onClose={() => setSelected(undefined)} />}
    </>
  );
}

interface ContactRowProps {
  contact: DeviceContact;
  isInvited: boolean;
  onInvite: (contact: DeviceContact) => void;
}

function ContactRow({ contact, isInvited, onInvite }: ContactRowProps) {
  return (
    <View style={styles.contact}>
      <View accessible style={styles.naming}>
        <CustomText value={contact.fullName} fontFamily={Fonts.OpenSansBold700} fontSize={14} />
        <CustomText
          value={contact.mobileNumber}
          fontFamily={Fonts.OpenSansRegular400}
          fontSize={14}
          fontColor={colors.greyLight}
        />
      </View>
      <Button
        title={isInvited ? 'Invite Sent!' : 'Send Invite'}
        accessibilityHint={contact.fullName}
        width={110}
        height={44}
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        borderRadius={theme.borderRadius}
        titleColor={colors.white}
        disabled={isInvited}
        onPress={() => onInvite(contact)}
      />
    </View>
  );
}

const SettingsPrompt = () => (
  <>
    <CustomText
      value="In order to add friends, allow the Rushko app access to your contacts"
      textAlign="center"
      style={styles.text}
    />
    <Button
      title="Open Settings"
      variant={ButtonVariant.SecondaryAction}
      width={180}
      onPress={openDeviceContactSettings}
    />
  </>
);

const styles = StyleSheet.create({
  heading: {
    marginHorizontal: 16,
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 20,
    color: colors.charcoalDark,
    textTransform: 'uppercase',
  },
  text: { marginHorizontal: 16, fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: colors.greyLight },
  empty: { alignItems: 'center', gap: 16, padding: 24 },
  contact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingVertical: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.skyBase,
  },
  naming: { flex: 1 },
});
