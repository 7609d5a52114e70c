import type { CreateListRequest, MyList } from 'kad-contracts/lists';
import { safeNavigate, showToast, ToastyType, withLoader } from 'kad-engine';
import { createNewList } from '../../../customer/lists/api';
import { currentUserId } from '../../../customer/lists/listActions';
import { ownerEntryFor } from '../../../customer/lists/rules';
import { showListFailure } from '../../../customer/lists/showListFailure';
import { handleCreateListEventTracking } from '../../../shop/catalogue/screenEvents';
import { deliveryActions, deliveryState } from '../../../store';
import { isSharingPromptDue } from '../invite/sharingPrompt';
import { photoAddressOf } from '../ui/ListPicture';
import { updateList } from './editList';

/** Sends the working copy as a new list. */
export async function createList(retry: () => void) {
  if (deliveryState().myList.edit) return updateList(retry);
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
  const send = () => createNewList(request, myList.draft);
  const outcome = await withLoader(send, { isTransparent: true });
  if (outcome === 'signed out') return;
  if (outcome.state !== 'done') return showListFailure(retry, { failure: outcome });
  const { list } = outcome.result;
  const carriedOut = outcome.args;
  if (list && JSON.stringify(carriedOut) !== JSON.stringify(request)) {
    continueAsEdit(list, carriedOut.image === request.image);
    return updateList(retry);
  }

  handleCreateListEventTracking({
    listName: request.name,
    totalProducts: myListItems.length,
    productNames: myListItems.map(({ name }) => name ?? ''),
    value: myListItems.reduce((cents, { price }) => cents + Math.round(100 * (price ?? 0)), 0) / 100,
    product_ids: request.productIds,
    journey: myList.journey,
    uuid: user.user?.uuid ?? '',
  });
  const { discardWorkingCopy, setJourney } = deliveryActions().myList;
  discardWorkingCopy();
  setJourney(null);
  safeNavigate('kad-module-rushko-MyShop');
  showToast({ message: 'List created successfully!', type: ToastyType.Success });
  if (showsSharingPrompt) safeNavigate('kad-module-rushko-ListsAreEvenBetterWithFriendsScreen');
}

/** An earlier press has made the list, unseen. What the customer has changed since is saved like any other edit. */
function continueAsEdit(list: MyList, hasItsImage: boolean) {
  const { continueAsEdit, updateMyListDetailsAction } = deliveryActions().myList;
  continueAsEdit(list);
  if (hasItsImage) updateMyListDetailsAction({ myListImage_base64: photoAddressOf(list) });
}
