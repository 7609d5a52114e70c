import { Fields, getContactsAsync, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts/legacy';
import { type PermissionState, permissionState } from '../permission';
import type { PhoneContact } from './types';

/** Whether the customer has shared contacts so far. It asks nothing. */
export const areContactsShared = async () => (await getPermissionsAsync()).granted;

/** Asks the customer, unless they have answered for good. An iPhone's owner may share only some contacts. */
export async function requestContactsPermission(): Promise<PermissionState> {
  const held = await getPermissionsAsync();
  const answer = permissionState(held) === 'denied' ? await requestPermissionsAsync() : held;
  return answer.granted && answer.accessPrivileges === 'limited' ? 'limited' : permissionState(answer);
}

export async function readContacts(): Promise<PhoneContact[]> {
  const { data } = await getContactsAsync({
    fields: [Fields.FirstName, Fields.LastName, Fields.PhoneNumbers, Fields.Image],
  });
  return data.map(({ id, firstName, lastName, phoneNumbers, image }) => ({
    id,
    givenName: firstName,
    familyName: lastName,
    numbers: phoneNumbers?.flatMap(({ number }) => number ?? []) ?? [],
    thumbnailPath: image?.uri,
  }));
}
