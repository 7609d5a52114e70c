import type { LinkedUser, MyList } from 'kad-contracts/lists';
import { defineSlice } from 'kad-engine/slices';
import type { CreateListJourneyType } from '../../analytics/constants';
import type { Product } from '../../shop/catalogue/product';
import type { ListEdit } from './rules';

export interface MyListDetails {
  myListName: string;
  /** A new photo as Base64, or the address of the stored one. */
  myListImage_base64: string;
}

/**
 * The shopping list that is being read, made or changed. The search closes the list's screens while products are
 * picked there, so the whole working copy lives here.
 */
export interface MyListState {
  /** The list that was opened last. */
  myListInfo: MyList | null;
  /** The members of that list, the owner first. */
  myListInvitedFriends: LinkedUser[];
  myListItems: Product[];
  myListDetailsEditCreateMode: MyListDetails;
  isUnsavedChangedForList: boolean;
  /** Null while the working copy is a new list's. */
  edit: ListEdit | null;
  journey: CreateListJourneyType | null;
  /** When a new list was first sent without an answer coming back. */
  unansweredCreateAt: number | null;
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
  myListInvitedFriends: [],
  journey: null,
  unansweredCreateAt: null,
};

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
    setUnansweredCreateAt: 'unansweredCreateAt',
  },
  actions: {
    updateMyListItemsAction: select,
    updateMyListDetailsAction(data, details: Partial<MyListDetails>) {
      data.myListDetailsEditCreateMode = { ...data.myListDetailsEditCreateMode, ...details };
    },
    resetMyListDetailsAction(data) {
      data.myListDetailsEditCreateMode = noDetails;
    },
    discardWorkingCopy(data) {
      Object.assign(data, emptyCopy);
    },
    /** A new list's draft is kept; an edit's copy is not. */
    startNewList(data) {
      if (data.edit) Object.assign(data, emptyCopy);
    },
    /** Goes on with the working copy if it is this list's. */
    startEdit(data, listId: string) {
      if (data.edit?.listId === listId) return;
      Object.assign(data, emptyCopy, { edit: { listId, hasStoredProducts: false, shownIds: [], sentIds: [] } });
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
