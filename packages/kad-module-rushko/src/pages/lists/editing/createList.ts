import type { Success } from 'kad-contracts/common';
import type { CreateListRequest } from 'kad-contracts/lists';
import {
  type APIResponse,
  handleApiSuccess,
  mayHaveBeenCarriedOut,
  safeNavigate,
  showToast,
  ToastyType,
  withLoader,
} from 'kad-engine';
import { createNewList, getMyListByUserId } from '../../../customer/lists/api';
import { currentUserId, offerRetry } from '../../../customer/lists/listActions';
import { ownerEntryFor, wasCreatedBy } from '../../../customer/lists/rules';
import { handleCreateListEventTracking } from '../../../shop/catalogue/screenEvents';
import { deliveryActions, deliveryState } from '../../../store';
import { isSharingPromptDue } from '../invite/sharingPrompt';

/** Sends the working copy as a new list. */
export async function createList(retry: () => void) {
  const showsSharingPrompt = await isSharingPromptDue();
  const { myList, user } = deliveryState();
  const { myListItems, myListDetailsEditCreateMode: details } = myList;
  const request: CreateListRequest = {
    name: details.myListName,
    owner: currentUserId(),
    productIds: myListItems.map(({ id }) => id),
    image: details.myListImage_base64,
    collaboratorIds: [],
    invitedPhoneNumbers: [ownerEntryFor(user.user?.mobile)],
  };
  const response = await withLoader(() => createOnce(request), { isTransparent: true });
  if (!response.ok) return offerRetry(response, retry);
  if (!response.result.success) return;

  handleCreateListEventTracking({
    listName: request.name,
    totalProducts: myListItems.length,
    productNames: myListItems.map(({ name }) => name ?? ''),
    value: myListItems.reduce((cents, { price }) => cents + Math.round(100 * (price ?? 0)), 0) / 100,
    product_ids: request.productIds,
    journey: myList.journey,
    uuid: user.user?.uuid ?? '',
  });
  const { discardWorkingCopy, setJourney, setUnansweredCreateAt } = deliveryActions().myList;
  discardWorkingCopy();
  setJourney(null);
  setUnansweredCreateAt(null);
  safeNavigate('kad-module-rushko-MyShop');
  showToast({ message: 'List created successfully!', type: ToastyType.Success });
  if (showsSharingPrompt) safeNavigate('kad-module-rushko-ListsAreEvenBetterWithFriendsScreen');
}

/** Every call makes a new list, so after a call without an answer the lists are looked at first. */
async function createOnce(request: CreateListRequest): Promise<APIResponse<Success>> {
  const { unansweredCreateAt } = deliveryState().myList;
  if (unansweredCreateAt !== null) {
    const look = await getMyListByUserId(request.owner);
    if (!look.ok) return look;
    const isThere = look.result.lists?.some((list) => wasCreatedBy(list, request, unansweredCreateAt));
    if (isThere) return handleApiSuccess({ success: true });
  }
  const sentAt = Date.now();
  const response = await createNewList(request);
  if (mayHaveBeenCarriedOut(response)) deliveryActions().myList.setUnansweredCreateAt(unansweredCreateAt ?? sentAt);
  return response;
}
