import type { PhoneContact } from 'kad-platform/contacts/types';
import { firstOfEach } from '../../text/ids';
import { cleanupAndParseCellNumber } from '../../text/typedNumbers';

/** One person with one number. */
export interface DeviceContact {
  id: string;
  firstName: string;
  lastName: string;
  fullName: string;
  /** As the phone holds it. */
  mobileNumber: string;
  thumbnailPath: string;
  hasThumbnail: boolean;
}

/** By name, one row for each number of each named person. */
export function toDeviceContacts(contacts: PhoneContact[]): DeviceContact[] {
  const { compare } = new Intl.Collator();
  const rows = contacts.flatMap(rowsOf).sort((one, other) => compare(one.fullName, other.fullName));
  return dedupeContactsByNameAndNumber(rows);
}

const dedupeContactsByNameAndNumber = (rows: DeviceContact[]) =>
  firstOfEach(rows, ({ fullName, mobileNumber }) => `${fullName.trim().toLowerCase()}|${comparable(mobileNumber)}`);

export function searchContacts(rows: DeviceContact[], searchTerm: string) {
  const term = searchTerm.trim().toLowerCase();
  return term ? rows.filter((row) => `${row.fullName} ${row.mobileNumber}`.toLowerCase().includes(term)) : rows;
}

function rowsOf({ id, givenName, familyName, numbers, thumbnailPath }: PhoneContact): DeviceContact[] {
  const [firstName, lastName] = [givenName ?? '', familyName ?? ''];
  const fullName = `${firstName} ${lastName}`.trim();
  if (!fullName) return [];
  const distinct = firstOfEach(numbers.map((number) => number.trim()).filter(Boolean), comparable);
  return distinct.map((mobileNumber, position) => ({
    id: `${id || fullName}-${mobileNumber}-${position}`,
    firstName,
    lastName,
    fullName,
    mobileNumber,
    thumbnailPath: thumbnailPath ?? '',
    hasThumbnail: !!thumbnailPath,
  }));
}

const comparable = (number: string) => cleanupAndParseCellNumber(number) || number.trim().toLowerCase();
