import type { StoreContext } from './catalogue';
import type { ClaimReason } from './claims';
import type { Coordinates, ServiceOption, Success } from './common';

// Amounts are whole cents. Times that are numbers are milliseconds since the epoch.

// The orders service: what can be returned

export interface ReturnableOrderGroup {
  orderGroupId: string;
  orderGroupReference: string;
  deliveredTime?: string;
  itemCount: number;
  totalPrice: number;
  imageIds?: string[];
  serviceOptionIds?: ServiceOption[];
}

export interface ReturnableOrderGroupsResponse {
  orderGroups?: ReturnableOrderGroup[];
  hasNextPage?: boolean;
  priceFactor?: number;
}

export interface ReturnableItem {
  orderItemId: string;
  productId?: string;
  name?: string;
  imageId?: string;
  /** As delivered. */
  quantity?: number;
  pricePerItem?: number;
  storeId?: string;
  selectable?: boolean;
  /** Only on items that are credited without a collection. */
  creditRequestReasons?: ClaimReason[];
}

/** Items with which the same can be done. */
export interface Eligibility {
  /** The heading, and the group's key. It holds "return collection" where a driver may collect the items. */
  eligibilityCopy: string;
  validUntil?: number;
  orderItems: ReturnableItem[];
}

export interface ReturnCollectionReason {
  id: string;
  reason: string;
  validUntil?: number;
  selectable?: boolean;
  freeCollection?: boolean;
  pictureRequired?: boolean;
}

export interface ReturnableOrder {
  orderId: string;
  serviceOptionId: ServiceOption;
  deliveredTime?: string;
  eligibilities?: Eligibility[];
  returnCollectionReasons?: ReturnCollectionReason[];
}

export type RefundMethod = 'wallet' | 'original-method';

export interface ReturnOrderGroupDetails {
  orderGroupId: string;
  /** The least that a collection must be worth. */
  minReturnValue?: number;
  priceFactor?: number;
  refundMethods?: RefundMethod[];
  popup?: { header?: string; body?: string };
  orders?: ReturnableOrder[];
}

// The capacity service: when a driver can come

export interface CollectionCapacity {
  capacity_id: string;
  date: string;
  /** `slot` is the local hour at which a window of one hour begins. */
  collection_slots?: { slot: number }[];
}

export interface CollectionSlotsResponse {
  collection_capacities: CollectionCapacity[];
}

export interface SlotValidationResponse {
  isValid?: boolean;
}

// The returns service

export interface ReturnSubmission {
  orderGroupId: string;
  storeContexts: StoreContext[];
  collectionNote: string;
  mobile?: string;
  returnItems: {
    orderItemId: string;
    quantity: number;
    returnReasonId?: string;
    /** Base64. */
    images: string[];
    additionalNotes: string;
  }[];
  /** The phone's time with its offset: "2024-05-03T09:00:00+02:00". */
  collectionSlot: { start: string; end: string };
  addressId?: string;
  contactId?: string;
  refundType: RefundMethod;
}

export interface SubmitReturnResponse extends Success {
  returnIds?: string[];
  error?: { message?: string };
}

export interface CancelReturnResponse extends Success {
  message?: string;
}

/** The service writes the keys in either case. */
export type AnyCollectionSlot = Partial<Record<'start' | 'end' | 'Start' | 'End', number | null>>;

export interface ReturnTimestamps {
  returnCompleteTimestamp?: number;
  collectedTimestamp?: number;
  cancelledTimestamp?: number;
  failedTimestamp?: number;
}

export interface ReturnItem {
  product?: { id?: string; name?: string; imageId?: string };
  /** Of the whole line. */
  price?: number;
  quantity?: number;
  selectedQuantity?: number;
  reason?: string;
  /** "approved" or "declined", in any letter case, once the store has inspected the item. */
  status?: string;
  declineReason?: string;
}

export interface ReturnDetails extends ReturnTimestamps {
  reference?: string;
  orderGroupId?: string;
  createdOn?: string;
  statusTitle?: string;
  refundMethod?: RefundMethod;
  collectionFee?: number;
  contactNumber?: string;
  collectionNote?: string;
  hasApprovedItems?: boolean;
  collectionSlot?: AnyCollectionSlot;
  eta?: number;
  address?: {
    /** The identifier of a saved address. */
    id?: string;
    identifier?: string;
    fullAddress?: string;
    addressInstruction?: string;
    deliveryNotes?: string;
    coordinates?: Coordinates;
  };
  returnItems?: ReturnItem[];
}

export interface ReturnWithDetails {
  return?: ReturnDetails;
}

export interface ReturnStatus {
  statusCode: string;
  statusTitle?: string;
  primaryCopy?: string;
  /** Of a failed or cancelled return, the reason. */
  secondaryCopy?: string;
  isComplete?: boolean;
}

export interface ReturnTrackingStatus {
  returnId?: string;
  returnGroupId?: string;
  serviceOptionId?: ServiceOption;
  ETA?: number;
  collectionSlot?: AnyCollectionSlot;
  collectionPromise?: number;
  currentStatus?: ReturnStatus;
  statuses?: (ReturnStatus & { isCurrent?: boolean })[];
  delivery?: {
    driverName?: string;
    registrationNumber?: string;
    imageURL?: string;
    driverCoordinates?: Coordinates;
    storeCoordinates?: Partial<Coordinates>;
    departedTime?: number;
    arrivedTime?: number;
    collectedTime?: number;
    /** False while the driver has other stops to make before the store. */
    finalStopPerformed?: boolean;
  };
}

export interface ReturnTrackingResponse {
  item?: ReturnTrackingStatus;
}

export interface ProfileReturn extends ReturnTimestamps {
  id: string;
  statusCode?: string;
  statusTitle?: string;
  eta?: number;
  collectionSlot?: { start: number | string; end: number | string };
  returnItems?: { price?: number; imageId?: string }[];
}

export interface ReturnGroup {
  returnGroupId: string;
  reference: string;
  createdTimestamp?: number;
  /** The pop-up that announces the refund: it is due while `pending` and not `done`. */
  returnPeekaboo?: { pending?: boolean; done?: boolean };
  profileReturns?: ProfileReturn[];
}

export interface ReturnGroupLists {
  inProgressReturnGroups?: ReturnGroup[];
  completedReturnGroups?: ReturnGroup[];
}

export interface ReturnGroupsResponse {
  hasNextPage?: boolean;
  returns?: ReturnGroupLists;
}
