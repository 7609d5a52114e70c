import { defineSlice } from 'kad-engine/slices';
import type { CreateListJourneyType } from '../analytics/constants';
import type { Product } from '../catalogue/product';
import type { ServiceRecord } from '../serviceRecord';

export interface MyListDetails {
  myListName: string;
  myListImage_base64: string;
}

/** The shopping list that is being read, made or changed. */
export interface MyListState {
  myListItems: Product[];
  isUnsavedChangedForList: boolean;
  myListInfo: ServiceRecord;
  myListInvitedFriends: ServiceRecord[];
  journey: CreateListJourneyType | null;
  myListDetailsEditCreateMode: MyListDetails;
}

const noDetails: MyListDetails = { myListName: '', myListImage_base64: '' };

const MY_LIST_STORE_INITIAL_STATE: MyListState = {
  myListItems: [],
  isUnsavedChangedForList: false,
  myListInfo: {},
  myListInvitedFriends: [],
  journey: null,
  myListDetailsEditCreateMode: noDetails,
};

export const myListStoreState = defineSlice({
  data: MY_LIST_STORE_INITIAL_STATE,
  setters: {
    updateMyListItemsAction: 'myListItems',
    updateMyListInfoAction: 'myListInfo',
    updateMyListInvitedFriendsAction: 'myListInvitedFriends',
    updateIsUnsavedChangedForListAction: 'isUnsavedChangedForList',
    setJourney: 'journey',
  },
  actions: {
    updateMyListDetailsAction(data, details: Partial<MyListDetails>) {
      Object.assign(data.myListDetailsEditCreateMode, details);
    },
    resetMyListInfoAction(data) {
      data.myListInfo = {};
    },
    resetMyListDetailsAction(data) {
      data.myListDetailsEditCreateMode = noDetails;
    },
  },
});

declare module '../store' {
  interface DeliverySlices {
    myListStoreState: typeof myListStoreState;
  }
}
