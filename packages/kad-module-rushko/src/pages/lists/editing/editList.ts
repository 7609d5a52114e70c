import type { MyList } from 'kad-contracts/lists';
import { type APIResponse, safeNavigate, withLoader } from 'kad-engine';
import { addProductsToMyList, removeProductsFromMyList, updateMyListNameOrImage } from '../../../customer/lists/api';
import { closeCurrentList, currentUserId, offerRetry } from '../../../customer/lists/listActions';
import { productChanges, productIdsOf } from '../../../customer/lists/rules';
import type { MyListState } from '../../../customer/lists/slice';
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
  const response = await withLoader(() => loadProductPage({ productIds, limit: MOST_PRODUCTS_SHOWN }), TRANSPARENT);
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
  const steps: [isNeeded: boolean, name: string, send: () => Promise<APIResponse>][] = [
    [removedIds.length > 0, 'Removing Your Products', () => removeProductsFromMyList(list.id, removedIds)],
    [addedIds.length > 0, 'Adding Your Products', () => addProductsToMyList(list.id, currentUserId(), addedIds)],
    [name !== list.Name, 'Update your List Name', () => updateMyListNameOrImage(list.id, { name })],
    [image !== photoAddressOf(list), 'Updating Your List Image', () => updateMyListNameOrImage(list.id, { image })],
  ];

  deliveryActions().myList.markProductsAsSent([...removedIds, ...addedIds]);
  await withLoader(async () => {
    for (const [isNeeded, step, send] of steps) {
      const response = isNeeded ? await send() : undefined;
      if (response && !response.ok) return offerRetry(response, retry, step);
    }
    closeCurrentList();
  }, TRANSPARENT);
}
