import { safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useDelivery } from '../../../store';
import { AddFriendsIcon } from '../icons';
import { useSharedContacts } from '../useDeviceContacts';
import { ContactComponent } from './ContactComponent';
import { withContactNames } from './memberNames';

const { colors } = theme;

/** The current list's members in a strip, behind a button that invites more. */
export function InviteFriendsComponent() {
  const members = useDelivery(({ myList }) => myList.myListInvitedFriends);
  const owner = useDelivery(({ myList }) => myList.myListInfo?.Owner);
  const isAlone = members?.length === 0;
  const shown = members?.filter(({ firstName, mobile }) => firstName && mobile);
  const contacts = useSharedContacts({ isNeeded: !!shown?.some(({ inviteAccepted }) => !inviteAccepted) });

  const inviteButton = (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Invite"
      onPress={() => safeNavigate('kad-module-rushko-InviteFriendsScreen')}
      style={styles.invite}
    >
      <View style={styles.disc}>
        <AddFriendsIcon />
      </View>
      {!isAlone && <CustomText value="Invite" fontFamily={Fonts.OpenSansBold700} fontSize={14} />}
    </TouchableOpacity>
  );

  return (
    <View style={styles.strip}>
      <CustomText value="Invite Friends" accessibilityRole="header" style={styles.heading} />
      {isAlone ? (
        <View style={[styles.members, styles.alone]}>
          {inviteButton}
          <CustomText value="Invite friends to this list and build your basket together. " style={styles.hint} />
        </View>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.members}>
          {inviteButton}
          {withContactNames(shown, contacts).map((member) => (
            <ContactComponent
              simpleView
              key={member.id || member.mobile}
              linkedUser={member}
              isListCreator={member.id === owner}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 8, marginBottom: 12, paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: colors.skyBase },
  heading: {
    marginHorizontal: 16,
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 20,
    color: colors.charcoalDark,
    textTransform: 'uppercase',
  },
  members: { flexDirection: 'row', alignItems: 'flex-start', gap: 15, paddingHorizontal: 16 },
  alone: { alignItems: 'center' },
  invite: { alignItems: 'center', gap: 5 },
  disc: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: colors.skyLight,
  },
  hint: { flex: 1, fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: colors.greyLight },
});
