import type { LinkedUser, MyList } from 'kad-contracts/lists';
import { defineSlice } from 'kad-engine/slices';
import type { CreateListJourneyType } from '../../analytics/constants';
import type { Product } from '../../shop/catalogue/product';
import { type ListEdit, productIdsOf } from './rules';

export interface MyListDetails {
  myListName: string;
  /** A new photo as Base64, or the address of the stored one. */
  myListImage_base64: string;
}

/**
 * The shopping list that is being read, made or changed. Products are picked on several screens, so the whole working
 * copy lives here.
 */
export interface MyListState {
  /** The list that was opened last. */
  myListInfo: MyList | null;
  /** The members of that list, the owner first; missing until they have loaded. */
  myListInvitedFriends?: LinkedUser[];
  myListItems: Product[];
  myListDetailsEditCreateMode: MyListDetails;
  isUnsavedChangedForList: boolean;
  /** Null while the working copy is a new list's. */
  edit: ListEdit | null;
  journey: CreateListJourneyType | null;
  /** Counts the working copies, so that each new list is made once. */
  draft: number;
}

const noDetails: MyListDetails = { myListName: '', myListImage_base64: '' };

const emptyCopy = {
  myListItems: [],
  myListDetailsEditCreateMode: noDetails,
  isUnsavedChangedForList: false,
  edit: null,
};

const MY_LIST_STORE_INITIAL_STATE: MyListState = {
  ...emptyCopy,
  myListInfo: null,
  journey: null,
  draft: 0,
};

function discard(data: MyListState) {
  Object.assign(data, emptyCopy, { draft: data.draft + 1 });
}

function select(data: MyListState, products: Product[]) {
  data.myListItems = products;
  if (data.edit) data.edit.shownIds = [...new Set([...data.edit.shownIds, ...products.map(({ id }) => id)])];
}

export const myListStoreState = defineSlice({
  data: MY_LIST_STORE_INITIAL_STATE,
  setters: {
    updateMyListInfoAction: 'myListInfo',
    updateMyListInvitedFriendsAction: 'myListInvitedFriends',
    updateIsUnsavedChangedForListAction: 'isUnsavedChangedForList',
    setJourney: 'journey',
  },
  actions: {
    updateMyListItemsAction: select,
    /** Takes out the stored products that were never shown too, such as those that the catalogue no longer knows. */
    clearMyListItems(data) {
      data.myListItems = [];
      if (data.edit && data.myListInfo) data.edit.shownIds = productIdsOf(data.myListInfo);
    },
    updateMyListDetailsAction(data, details: Partial<MyListDetails>) {
      data.myListDetailsEditCreateMode = { ...data.myListDetailsEditCreateMode, ...details };
    },
    resetMyListDetailsAction(data) {
      data.myListDetailsEditCreateMode = noDetails;
    },
    discardWorkingCopy: discard,
    /** A new list's draft is kept; an edit's copy is not. */
    startNewList(data) {
      if (data.edit) discard(data);
    },
    /** Goes on with the working copy if it is this list's. */
    startEdit(data, listId: string) {
      if (data.edit?.listId === listId) return;
      discard(data);
      data.edit = { listId, hasStoredProducts: false, shownIds: [], sentIds: [] };
    },
    /** The new list turned out to be stored, as it was before the latest changes. */
    continueAsEdit(data, list: MyList) {
      data.myListInfo = list;
      data.edit = { listId: list.id, hasStoredProducts: true, shownIds: productIdsOf(list), sentIds: [] };
    },
    /** Neither takes out what was chosen meanwhile, nor brings back what was taken out. */
    addStoredProducts(data, { listId, products }: { listId: string; products: Product[] }) {
      const { edit } = data;
      if (edit?.listId !== listId) return;
      edit.hasStoredProducts = true;
      select(data, [...products.filter(({ id }) => !edit.shownIds.includes(id)), ...data.myListItems]);
    },
    markProductsAsSent(data, ids: string[]) {
      data.edit?.sentIds.push(...ids);
    },
  },
});

declare module '../../store' {
  interface DeliverySlices {
    myListStoreState: typeof myListStoreState;
  }
}
