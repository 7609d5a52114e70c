import type { Success } from 'kad-contracts/common';
import type { CreateListRequest, LinkedUsersResponse, ListResponse, ListsResponse, MyList } from 'kad-contracts/lists';
import { envConfig } from '../../api/environment';
import { deleteRequest, getRequest, postRequest, putRequest } from '../../api/requests';
import { path } from '../../api/urls';

const MY_LISTS = `${envConfig.CATALOG_BASE_URL}/api/products/mylists`;
const url = (id: string, action = '') => MY_LISTS + path`/${id}` + action;

export const createNewList = (body: CreateListRequest) => postRequest<Success>(`${MY_LISTS}/create`, body);

export const getMyListByUserId = (userId: string) => getRequest<ListsResponse>(url(userId, '/get-lists'));

export const getMyListByListId = (listId: string) => getRequest<ListResponse>(url(listId));

export const deleteMyList = (listId: string) => deleteRequest<Success>(url(listId));

export const updateMyListNameOrImage = (listId: string, change: { name: string } | { image: string }) =>
  putRequest(url(listId), change);

export const addProductsToMyList = (listId: string, userId: string, productIds: string[]) =>
  postRequest(url(listId, '/add-products'), { userId, productIds });

export const removeProductsFromMyList = (listId: string, productIds: string[]) =>
  postRequest(url(listId, '/remove-products'), { productIds });

export const addPhoneNumbersToMyListById = (listId: string, numbers: string[]) =>
  postRequest(url(listId, '/add-numbers'), { InvitedPhoneNumbers: numbers });

export const removePhoneNumbersFromMyListById = (listId: string, numbers: string[]) =>
  postRequest(url(listId, '/remove-numbers'), { InvitedPhoneNumbers: numbers });

/** Sends all collaborators, so `list` must be fresh: a stale one would leave out who has joined since. */
export const addCollaboratorsToMyListById = (list: MyList, userId: string) =>
  postRequest<Success>(url(list.id, '/add-collaborators'), {
    collaboratorIds: [...(list.CollaboratorIds ?? []), userId],
  });

export const removeCollaboratorToMyListById = (listId: string, collaboratorId: string) =>
  postRequest<Success>(url(listId, '/remove-collaborator'), { collaboratorId });

export const getListLinkedUsers = (listId: string) => getRequest<LinkedUsersResponse>(url(listId, '/linked-users'));
