import type { MyList } from 'kad-contracts/lists';
import { safeNavigate, showToast, ToastyType, type WriteOutcome, withLoader } from 'kad-engine';
import {
  addProductsToMyList,
  removeProductsFromMyList,
  updateMyListImage,
  updateMyListName,
} from '../../../customer/lists/api';
import { closeCurrentList, currentUserId, offerRetry } from '../../../customer/lists/listActions';
import { productChanges, productIdsOf } from '../../../customer/lists/rules';
import { showListFailure } from '../../../customer/lists/showListFailure';
import type { MyListState } from '../../../customer/lists/slice';
import { PRODUCT_LIST_PAGE_PATH } from '../../../shop/catalogue/api';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { deliveryActions, deliveryState } from '../../../store';
import { photoAddressOf } from '../ui/ListPicture';

/** Further products stay on the list unseen. */
const MOST_PRODUCTS_SHOWN = 400;
const TRANSPARENT = { isTransparent: true };

/** Each time the edit screen comes to the front: the working copy may have been another list's meanwhile. */
export function beginEdit() {
  const { myListInfo: list, edit } = deliveryState().myList;
  // The "Return to List" of a toast can outlive the list.
  if (!list) return safeNavigate('kad-module-rushko-MyShop');
  const { startEdit, updateMyListDetailsAction } = deliveryActions().myList;
  startEdit(list.id);
  const { myListName, myListImage_base64 } = deliveryState().myList.myListDetailsEditCreateMode;
  updateMyListDetailsAction({
    myListName: myListName || (list.Name ?? ''),
    myListImage_base64: myListImage_base64 || photoAddressOf(list),
  });
  if (edit?.listId !== list.id || !edit.hasStoredProducts) loadStoredProducts(list);
}

async function loadStoredProducts(list: MyList) {
  const productIds = productIdsOf(list);
  if (productIds.length === 0) return;
  const request = {
    productIds,
    limit: MOST_PRODUCTS_SHOWN,
    url: PRODUCT_LIST_PAGE_PATH,
    showNotRangedProducts: true,
    showAllDisplayVariants: true,
  };
  const response = await withLoader(() => loadProductPage(request), TRANSPARENT);
  if (!response.ok) return offerRetry(response, () => loadStoredProducts(list));
  deliveryActions().myList.addStoredProducts({ listId: list.id, products: response.result.products });
}

export function selectProductChanges({ myListInfo, myListItems, edit }: MyListState) {
  if (!myListInfo || edit?.listId !== myListInfo.id) return { addedIds: [], removedIds: [] };
  const selectedIds = myListItems.map(({ id }) => id);
  return productChanges(productIdsOf(myListInfo), selectedIds, edit);
}

/** Up to four calls, one after another. The service ignores what a retry sends a second time. */
export async function updateList(retry: () => void) {
  const { myList } = deliveryState();
  const list = myList.myListInfo;
  if (!list) return;
  const { myListName: name, myListImage_base64: image } = myList.myListDetailsEditCreateMode;
  const { addedIds, removedIds } = selectProductChanges(myList);
  const { id: listId } = list;
  const remove = () => removeProductsFromMyList({ listId, productIds: removedIds });
  const add = () => addProductsToMyList({ listId, userId: currentUserId(), productIds: addedIds });
  const steps: [isNeeded: boolean, name: string, send: () => Promise<WriteOutcome>][] = [
    [removedIds.length > 0, 'Removing Your Products', remove],
    [addedIds.length > 0, 'Adding Your Products', add],
    [name !== list.Name, 'Update your List Name', () => updateMyListName({ listId, name })],
    [image !== photoAddressOf(list), 'Updating Your List Image', () => updateMyListImage({ listId, image })],
  ];

  deliveryActions().myList.markProductsAsSent([...removedIds, ...addedIds]);
  await withLoader(async () => {
    for (const [, step, send] of steps.filter(([isNeeded]) => isNeeded)) {
      const outcome = await send();
      if (outcome === 'signed out') return;
      if (outcome.state === 'refused' && outcome.error.status === 404) {
        showToast({
          message: `The list “${list.Name}” has been deleted.`,
          type: ToastyType.Info,
          toastyTimer: 5000,
        });
        break;
      }
      if (outcome.state !== 'done') return showListFailure(retry, { step, failure: outcome });
    }
    closeCurrentList();
  }, TRANSPARENT);
}
