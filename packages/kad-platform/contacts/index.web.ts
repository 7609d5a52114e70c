import type { PermissionState } from '../permission';
import { addressBook } from './addressBook';
import type { PhoneContact } from './types';

const SHARED_WHEN_LIMITED = 5;

/** A browser has no contacts. The local-storage entry `contacts-permission` plays the customer's answer. */
export async function requestContactsPermission(): Promise<PermissionState> {
  const answer = localStorage.getItem('contacts-permission');
  return answer === 'limited' || answer === 'denied' ? answer : 'granted';
}

export const areContactsShared = async () => (await requestContactsPermission()) !== 'denied';

export async function readContacts(): Promise<PhoneContact[]> {
  if ((await requestContactsPermission()) === 'limited') return addressBook.slice(0, SHARED_WHEN_LIMITED);
  // The entry `contacts-count` plays a long address book.
  const further = Math.max(Number(localStorage.getItem('contacts-count')) - addressBook.length, 0) || 0;
  return [...addressBook, ...Array.from({ length: further }, (_, index) => stranger(index))];
}

const stranger = (index: number): PhoneContact => ({
  id: `stranger-${index}`,
  givenName: 'Zola',
  familyName: String(index),
  numbers: [`060 ${1_000_000 + index}`],
});
