/*
 * Holds the shopping list in work: its items, its info, the invited friends, the journey and the
 * name and image being edited. Most actions replace one field whole; `updateMyListDetailsAction`
 * merges instead, so a form can send one input at a time. The two resets are separate, and neither
 * touches the items, friends, journey or unsaved mark.
 */
import { type Action, action } from 'easy-peasy';
import type { Product } from '../catalogue/product';
import type { CreateListJourneyType } from '../constants/analytics';
import { type ServiceRecord, settersOf } from './setters';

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

export interface MyListStoreState {
  isPersisted: boolean;
  data: MyListState;
  updateMyListItemsAction: Action<MyListStoreState, Product[]>;
  updateMyListInfoAction: Action<MyListStoreState, ServiceRecord>;
  updateMyListDetailsAction: Action<MyListStoreState, Partial<MyListDetails>>;
  updateMyListInvitedFriendsAction: Action<MyListStoreState, ServiceRecord[]>;
  updateIsUnsavedChangedForListAction: Action<MyListStoreState, boolean>;
  setJourney: Action<MyListStoreState, CreateListJourneyType | null>;
  resetMyListInfoAction: Action<MyListStoreState>;
  resetMyListDetailsAction: Action<MyListStoreState>;
}

/**
 * Shared by the initial state and the reset, so it must stay unchanged.
 */
const noDetails: MyListDetails = { myListName: '', myListImage_base64: '' };

export const MY_LIST_STORE_INITIAL_STATE: MyListState = {
  myListItems: [],
  isUnsavedChangedForList: false,
  myListInfo: {},
  myListInvitedFriends: [],
  journey: null,
  myListDetailsEditCreateMode: noDetails,
};

const puts = settersOf<MyListStoreState>();

export const myListStoreState: MyListStoreState = {
  isPersisted: false,
  data: MY_LIST_STORE_INITIAL_STATE,
  updateMyListItemsAction: puts('myListItems'),
  updateMyListInfoAction: puts('myListInfo'),
  updateMyListDetailsAction: action(({ data }, details) => {
    // Only the fields that are passed change: `{ myListName: 'Braai' }` sets the name and keeps
    // the image. The write goes to a draft, which keeps the shared `noDetails` empty.
    Object.assign(data.myListDetailsEditCreateMode, details);
  }),
  updateMyListInvitedFriendsAction: puts('myListInvitedFriends'),
  updateIsUnsavedChangedForListAction: puts('isUnsavedChangedForList'),
  setJourney: puts('journey'),
  resetMyListInfoAction: action(({ data }) => {
    // Back to an empty record, not null, so readers can look up fields without a null check.
    data.myListInfo = {};
  }),
  resetMyListDetailsAction: action(({ data }) => {
    data.myListDetailsEditCreateMode = noDetails;
  }),
};
