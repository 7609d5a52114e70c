import type { CreateListRequest, LinkedUser, MyList } from 'kad-contracts/lists';
import { cleanupAndParseCellNumber } from '../../text/typedNumbers';

const OWNER = 'owner';

export const productIdsOf = (list: MyList) => list.Products?.map(({ productId }) => productId) ?? [];

/** The first of a new list's invited numbers. Invitations show it, since only members can read who the owner is. */
export const ownerEntryFor = (mobile?: string | null) => (mobile ? OWNER + cleanupAndParseCellNumber(mobile) : '');

export const ownerNumberOf = (list: MyList) =>
  list.InvitedPhoneNumbers?.find((entry) => entry.startsWith(OWNER))?.slice(OWNER.length);

export const memberNumbersOf = (members: LinkedUser[] = []) =>
  new Set(members.flatMap(({ mobile }) => (mobile ? cleanupAndParseCellNumber(mobile) : [])));

export const checkIfInvited = (mobile: string, memberNumbers: Set<string>) =>
  memberNumbers.has(cleanupAndParseCellNumber(mobile));

export const withOwnerFirst = (list: MyList, users: LinkedUser[]) => [
  ...users.filter(({ id }) => id === list.Owner),
  ...users.filter(({ id }) => id !== list.Owner),
];

export function sortByLatestList(lists: MyList[]) {
  const timeOf = ({ updatedOn, createdOn }: MyList) => Date.parse(updatedOn ?? createdOn ?? '') || 0;
  return [...lists].sort((one, other) => timeOf(other) - timeOf(one));
}

export function splitListName(name = '') {
  const [firstLine = '', ...rest] = name.trim().split(' ');
  return { firstLine, secondLine: rest.join(' ').trim() };
}

export const isMadeOf = (request: CreateListRequest, list: MyList) =>
  list.Owner === request.owner &&
  list.Name === request.name &&
  productIdsOf(list).sort().join() === [...request.productIds].sort().join();

/** What an edit knows of the stored list's products. */
export interface ListEdit {
  listId: string;
  hasStoredProducts: boolean;
  /** The stored products that have stood in the selection. The others were never the customer's to take out. */
  shownIds: string[];
  /** A save that failed half-way has sent these, so the list may hold them or not. */
  sentIds: string[];
}

export function productChanges(storedIds: string[], selectedIds: string[], { shownIds, sentIds }: ListEdit) {
  const removable = new Set([...storedIds.filter((id) => shownIds.includes(id)), ...sentIds]);
  return {
    removedIds: [...removable].filter((id) => !selectedIds.includes(id)),
    addedIds: selectedIds.filter((id) => !storedIds.includes(id) || sentIds.includes(id)),
  };
}
