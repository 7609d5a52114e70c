import type { MyList } from 'kad-contracts/lists';
import {
  type ApiFailed,
  ask,
  isRequestCanceled,
  latestOnly,
  safeNavigate,
  showToast,
  ToastyType,
  withLoader,
} from 'kad-engine';
import { selectUserIdentifier } from '../../session/selectors';
import { deliveryActions, deliveryState } from '../../store';
import { cleanupAndParseCellNumber } from '../../text/typedNumbers';
import * as listsApi from './api';
import { withOwnerFirst } from './rules';
import { showListFailure } from './showListFailure';

export const currentUserId = () => selectUserIdentifier(deliveryState()) ?? '';

export function offerRetry({ error }: ApiFailed, retry: () => void) {
  if (!isRequestCanceled(error)) showListFailure(retry);
}

const loadMyLists = latestOnly(() => listsApi.getMyListByUserId(currentUserId()));

/** `onLoaded` gets the lists, oldest first; after a failure, when "Retry" has brought them. */
export async function getMyLists(onLoaded: (lists: MyList[]) => void) {
  const response = await loadMyLists();
  if (!response.ok) offerRetry(response, () => getMyLists(onLoaded));
  else if (response.result.success && response.result.lists) onLoaded(response.result.lists);
  return response;
}

/** Makes the list the current one, which editing, inviting and deleting work on, and loads its members. */
export async function getInvitedFriends(list: MyList) {
  const { updateMyListInfoAction, updateMyListInvitedFriendsAction } = deliveryActions().myList;
  const isCurrent = () => deliveryState().myList.myListInfo?.id === list.id;
  if (!isCurrent()) updateMyListInvitedFriendsAction(undefined);
  updateMyListInfoAction(list);

  const response = await withLoader(() => listsApi.getListLinkedUsers(list.id));
  if (!isCurrent()) return;
  if (response.ok) updateMyListInvitedFriendsAction(withOwnerFirst(list, response.result.users ?? []));
  else offerRetry(response, () => getInvitedFriends(list));
}

export function addCollaboratorToMyListFunction(listId: string, onJoined: () => void): Promise<void> {
  const retry = () => addCollaboratorToMyListFunction(listId, onJoined);
  return withLoader(async () => {
    const fresh = await listsApi.getMyListByListId(listId);
    if (!fresh.ok) return offerRetry(fresh, retry);
    const { list } = fresh.result;
    if (!list) return;
    if (list.CollaboratorIds?.includes(currentUserId())) {
      // Also reached when the customer has joined, but the answer was lost.
      onJoined();
      return showToast({ message: 'You are already a member of this list!', type: ToastyType.Info });
    }

    const outcome = await listsApi.addCollaboratorsToMyListById({ list, userId: currentUserId() });
    if (outcome === 'signed out') return;
    if (outcome.state !== 'done') return showListFailure(retry, { failure: outcome });
    listsApi.removePhoneNumberFromMyListById(
      listId,
      cleanupAndParseCellNumber(deliveryState().user.user?.mobile ?? ''),
    );
    onJoined();
    showToast({ message: 'List joined successfully!', type: ToastyType.Success });
  });
}

/** The owner deletes the current list; any other member leaves it. */
export function deleteMyList() {
  const list = deliveryState().myList.myListInfo;
  if (!list) return;
  ask({
    title: 'Are you sure you want to delete this list?',
    primary: ['Yes', () => deleteOrLeave(list)],
    secondary: ['Cancel'],
  });
}

async function deleteOrLeave(list: MyList) {
  const userId = currentUserId();
  const remove = list.Owner === userId ? listsApi.deleteMyList : listsApi.removeCollaboratorToMyListById;
  const outcome = await withLoader(() => remove({ listId: list.id, userId }));
  if (outcome === 'signed out') return;
  if (outcome.state !== 'done') return showListFailure(() => deleteOrLeave(list), { failure: outcome });
  showToast({ message: `Your list, “${list.Name}”, has been removed`, type: ToastyType.Info });
  closeCurrentList();
}

export function closeCurrentList() {
  safeNavigate('kad-module-rushko-MyShop');
  const { discardWorkingCopy, updateMyListInfoAction } = deliveryActions().myList;
  discardWorkingCopy();
  updateMyListInfoAction(null);
}
