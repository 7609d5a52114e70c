/*
 * Holds the rules for shared lists: who belongs to one, what each person sees of it and how
 * products get in. Membership is worked out from the owner and the collaborator ids each time, so
 * there is no second record to keep in step. The two require functions refuse with 403 and are
 * separate from the functions that read or change a list, which do not check rights themselves.
 * Lists are changed in place in the shop's state.
 */
import type { LinkedUser, MyList } from 'kad-contracts/lists';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import type { Stored } from '../core/stored';
import type { Customer } from '../customer/customer';
import { findByIdentifier } from '../customer/customer';

export type StoredList = Stored<
  MyList,
  'Name' | 'Owner' | 'CollaboratorIds' | 'InvitedPhoneNumbers' | 'Products' | 'createdOn'
>;

/** As the lists keep it: without the plus. */
export const numberOf = ({ mobile }: Customer) => mobile.replace('+', '');

/**
 * The invited numbers also hold the owner's own, marked by a prefix, as in 'owner27820000007'.
 * Such an entry is not an open invitation.
 */
const isOwnerEntry = (number: string) => number.startsWith('owner');

/**
 * The owner comes first, and the Set keeps an owner who is also among the collaborators from
 * counting twice.
 */
const memberIdsOf = ({ Owner, CollaboratorIds }: StoredList) => [...new Set([Owner, ...CollaboratorIds])];

const isMember = (list: StoredList, { identifier }: Customer) => memberIdsOf(list).includes(identifier);

/**
 * An id without a customer is left out: the empty array vanishes in flatMap.
 */
const membersOf = (shop: Shop, list: StoredList) => memberIdsOf(list).flatMap((id) => findByIdentifier(shop, id) ?? []);

/** Owned and joined, oldest first. */
export const listsOf = ({ state }: Shop, customer: Customer) =>
  state.lists.lists.filter((list) => isMember(list, customer));

/** All who share a list with the customer. */
export const friendsOf = (shop: Shop, customer: Customer) =>
  listsOf(shop, customer).flatMap((list) => membersOf(shop, list));

export const listWithId = ({ state }: Shop, id: string) =>
  state.lists.lists.find((list) => list.id === id) ?? refuse(404, 'List not found');

export function requireMember(list: StoredList, customer: Customer) {
  if (!isMember(list, customer)) refuse(403, 'Only members of the list may do this');
}

export function requireOwner({ Owner }: StoredList, { identifier }: Customer) {
  if (Owner !== identifier) refuse(403, 'Only the owner of the list may do this');
}

/** A stranger gets what an invitation shows, and what joining needs. */
export function listAsSeenBy(list: StoredList, customer: Customer): MyList {
  if (isMember(list, customer)) return list;
  // A copy, so that hiding fields does not touch the stored list. From 'owner27820000007' and
  // '27820000002' only the first remains, so a stranger does not learn who else was invited. The
  // collaborator ids stay visible.
  return { ...list, Products: undefined, InvitedPhoneNumbers: list.InvitedPhoneNumbers.filter(isOwnerEntry) };
}

/** Someone who has not joined goes by the number, so that nobody learns who is behind it. */
export function linkedUsersOf(shop: Shop, list: StoredList): LinkedUser[] {
  const members = membersOf(shop, list);
  // Leaves out empty entries, the owner's entry and numbers whose holder has joined. Members'
  // numbers pass through numberOf first, because '+27820000002' would not match the stored
  // '27820000002' and the person would be listed twice.
  const pending = list.InvitedPhoneNumbers.filter(
    (number) => number && !isOwnerEntry(number) && !members.map(numberOf).includes(number),
  );
  return [
    ...members.map(({ identifier: id, firstName, lastName, mobile, picture }) => ({
      id,
      firstName,
      lastName,
      mobile,
      profilePicture: picture?.uploadId,
      inviteAccepted: true,
    })),
    ...pending.map((mobile) => ({ id: '', firstName: mobile, lastName: '', mobile, inviteAccepted: false })),
  ];
}

/**
 * Adds each product once: with a held and a, b, b sent, only b is added, under this customer's id.
 * A product already on the list keeps the id of whoever added it first.
 */
export function addProducts(list: StoredList, { identifier: userId }: Customer, productIds: string[]) {
  const held = list.Products.map(({ productId }) => productId);
  const added = [...new Set(productIds)].filter((id) => !held.includes(id));
  list.Products.push(...added.map((productId) => ({ productId, userId })));
}
