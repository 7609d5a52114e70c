import type { CreateListRequest, LinkedUsersResponse, ListResponse, ListsResponse, MyList } from 'kad-contracts/lists';
import { defineWrite, fireAndForget, handleApiSuccess, lookIn } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { del, getRequest, post, put } from '../../api/requests';
import { path } from '../../api/urls';
import { isMadeOf, productIdsOf } from './rules';

const MY_LISTS = `${envConfig.CATALOG_BASE_URL}/api/products/mylists`;
const url = (id: string, action = '') => MY_LISTS + path`/${id}` + action;

export const getMyListByUserId = (userId: string) => getRequest<ListsResponse>(url(userId, '/get-lists'));

export const getMyListByListId = (listId: string) => getRequest<ListResponse>(url(listId));

export const getListLinkedUsers = (listId: string) => getRequest<LinkedUsersResponse>(url(listId, '/linked-users'));

/** Nothing is so on a list that its owner has deleted. */
async function isSoOn(listId: string, judge: (list: MyList) => boolean | undefined) {
  const response = await getMyListByListId(listId);
  return response.error?.status === 404 ? handleApiSuccess(false) : lookIn(response, ({ list }) => list && judge(list));
}

const isOffMyLists = (listId: string, userId: string) =>
  lookIn(getMyListByUserId(userId), ({ lists }) => lists?.every(({ id }) => id !== listId));

interface ListProducts {
  listId: string;
  productIds: string[];
}

export const createNewList = defineWrite({
  subject: ({ owner }: CreateListRequest) => owner,
  send: (request) => post<ListResponse>(`${MY_LISTS}/create`, request),
  rememberedAs: 'createNewList',
  list: ({ owner }) => lookIn(getMyListByUserId(owner), ({ lists }) => lists),
  async find(request, added) {
    const list = added.find((each) => isMadeOf(request, each));
    return handleApiSuccess(list && { success: true, list });
  },
});

export const deleteMyList = defineWrite({
  subject: ({ listId }: { listId: string; userId: string }) => listId,
  send: ({ listId }) => del(url(listId)),
  look: ({ listId, userId }) => isOffMyLists(listId, userId),
});

/** Leaves somebody else's list. */
export const removeCollaboratorToMyListById = defineWrite({
  subject: ({ listId }: { listId: string; userId: string }) => listId,
  send: ({ listId, userId }) => post(url(listId, '/remove-collaborator'), { collaboratorId: userId }),
  look: ({ listId, userId }) => isOffMyLists(listId, userId),
});

export const updateMyListName = defineWrite({
  subject: ({ listId }: { listId: string; name: string }) => listId,
  send: ({ listId, name }) => put(url(listId), { name }),
  look: ({ listId, name }) => isSoOn(listId, (list) => list.Name === name),
});

export const updateMyListImage = defineWrite({
  subject: ({ listId }: { listId: string; image: string }) => listId,
  send: ({ listId, image }) => put(url(listId), { image }),
  noLook: 'The list tells only that it has a photo. Sending the same one again does no harm.',
});

export const addProductsToMyList = defineWrite({
  subject: ({ listId, productIds }: ListProducts & { userId: string }) => `${listId} ${productIds}`,
  send: ({ listId, userId, productIds }) => post(url(listId, '/add-products'), { userId, productIds }),
  look: ({ listId, productIds }) => isSoOn(listId, (list) => productIds.every((id) => productIdsOf(list).includes(id))),
});

export const removeProductsFromMyList = defineWrite({
  subject: ({ listId, productIds }: ListProducts) => `${listId} ${productIds}`,
  send: ({ listId, productIds }) => post(url(listId, '/remove-products'), { productIds }),
  look: ({ listId, productIds }) => isSoOn(listId, (list) => !productIdsOf(list).some((id) => productIds.includes(id))),
});

export const addPhoneNumberToMyListById = defineWrite({
  subject: ({ listId, mobile }: { listId: string; mobile: string }) => `${listId} ${mobile}`,
  send: ({ listId, mobile }) => post(url(listId, '/add-numbers'), { InvitedPhoneNumbers: [mobile] }),
  look: ({ listId, mobile }) => isSoOn(listId, (list) => list.InvitedPhoneNumbers?.includes(mobile)),
});

/** Tidies up after joining. */
export const removePhoneNumberFromMyListById = (listId: string, mobile: string) =>
  fireAndForget(post(url(listId, '/remove-numbers'), { InvitedPhoneNumbers: [mobile] }));

/** Sends all collaborators, so `list` must be fresh: a stale one would leave out who has joined since. */
export const addCollaboratorsToMyListById = defineWrite({
  subject: ({ list }: { list: MyList; userId: string }) => list.id,
  send: ({ list, userId }) =>
    post(url(list.id, '/add-collaborators'), { collaboratorIds: [...(list.CollaboratorIds ?? []), userId] }),
  look: ({ list, userId }) => isSoOn(list.id, ({ CollaboratorIds }) => CollaboratorIds?.includes(userId)),
});
