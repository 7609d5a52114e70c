import type { LinkedUser } from 'kad-contracts/lists';
import { parsePhoneNumber } from 'kad-ui-library';
import { cleanupAndParseCellNumber } from '../../../text/typedNumbers';
import type { DeviceContact } from '../deviceContacts';

/** Someone from the phone's contacts, as an invitation shows them. */
export const personOf = ({ firstName, lastName, mobileNumber, thumbnailPath }: DeviceContact): LinkedUser => ({
  id: '',
  firstName: firstName || lastName,
  lastName: firstName && lastName,
  mobile: mobileNumber,
  profilePicture: thumbnailPath,
  inviteAccepted: false,
});

/** Whether a number stands in the place of the name. */
export const isNameless = ({ firstName, lastName = '', mobile }: LinkedUser) =>
  !firstName || (!!mobile && cleanupAndParseCellNumber(firstName + lastName) === cleanupAndParseCellNumber(mobile));

/** Friends who have not answered yet come from the service with a number only: their names are in this phone's contacts. */
export function withContactNames(members: LinkedUser[] = [], contacts: DeviceContact[]) {
  return members.map((member) => {
    const { mobile, inviteAccepted } = member;
    if (inviteAccepted || !mobile || !isNameless(member)) return member;
    const number = cleanupAndParseCellNumber(mobile);
    const contact = contacts.find(({ mobileNumber }) => cleanupAndParseCellNumber(mobileNumber) === number);
    if (contact) return personOf(contact);
    return { ...member, firstName: parsePhoneNumber(`+${number}`)?.formatInternational() ?? mobile };
  });
}
