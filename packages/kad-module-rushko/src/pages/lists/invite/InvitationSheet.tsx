import type { LinkedUser, MyList } from 'kad-contracts/lists';
import { ButtonVariant, shareText, useSendOnce } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { envConfig } from '../../../api/environment';
import { addPhoneNumberToMyListById } from '../../../customer/lists/api';
import { getInvitedFriends } from '../../../customer/lists/listActions';
import { checkIfInvited, memberNumbersOf } from '../../../customer/lists/rules';
import { showListFailure } from '../../../customer/lists/showListFailure';
import { deliveryState } from '../../../store';
import { cleanupAndParseCellNumber } from '../../../text/typedNumbers';
import { GenericModalWithTitleAndPadding } from '../../../ui/modals/GenericModalWithTitleAndPadding';
import { ContactComponent } from './ContactComponent';

interface InvitationSheetProps {
  myList: MyList;
  person: LinkedUser;
  onClose: () => void;
}

export function InvitationSheet({ myList, person, onClose }: InvitationSheetProps) {
  const { send: share } = useSendOnce(async () => {
    if ((await shareText({ message: invitationText(myList) })) !== 'shared') return;
    const { mobile = '' } = person;
    const isKnown = checkIfInvited(mobile, memberNumbersOf(deliveryState().myList.myListInvitedFriends));
    if (!isKnown) await recordInvitation(myList, mobile);
    onClose();
  });

  // A contact's first name may hold several words, and both initials come from them.
  const [firstName, ...moreNames] = person.firstName?.split(' ') ?? [];
  return (
    <GenericModalWithTitleAndPadding visible title="Send an invite" setVisible={onClose}>
      <View style={styles.content}>
        <ContactComponent linkedUser={{ ...person, firstName, lastName: moreNames.join(' '), inviteAccepted: true }} />
        <Button
          title="Share List"
          variant={ButtonVariant.PrimaryAction}
          width="100%"
          marginTop={16}
          onPress={() => share()}
        />
        <Button title="Cancel" variant={ButtonVariant.SecondaryAction} negative onPress={onClose} />
      </View>
    </GenericModalWithTitleAndPadding>
  );
}

function invitationText({ id, Name }: MyList) {
  const { firstName, lastName } = deliveryState().user.user ?? {};
  const sender = [firstName, lastName].map((name) => name?.replace(/\s/g, '') ?? '').join(' ');
  const link = `${envConfig.MYSHOP_LIST_INVITE_LINK}?deeplink=sharing&af_force_deeplink=true&list=${encodeURIComponent(id)}`;
  return `${sender} has started a group list called ${Name} on Brindle Rushko. ${link}\n\nTap on the link to start adding your items!`;
}

async function recordInvitation(list: MyList, mobile: string) {
  const outcome = await addPhoneNumberToMyListById({ listId: list.id, mobile: cleanupAndParseCellNumber(mobile) });
  if (outcome === 'signed out') return;
  if (outcome.state === 'done') getInvitedFriends(list);
  else showListFailure(() => recordInvitation(list, mobile), { failure: outcome });
}

const styles = StyleSheet.create({ content: { gap: 4, paddingTop: 8 } });
