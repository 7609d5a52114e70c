import type { Coordinates } from 'kad-contracts/common';
import type { RefundMethod } from 'kad-contracts/returns';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import type { Customer, SavedAddress } from '../customer/customer';

interface StoredReturnItem {
  orderItemId: string;
  productId: string;
  quantity: number;
  /** Cents. */
  pricePerItem: number;
  reason: string;
  status?: 'approved' | 'declined';
  declineReason?: string;
}

export interface StoredReturn {
  id: string;
  storeId: string;
  statusCode: string;
  /** When each status so far was reached. */
  reachedAt: Partial<Record<string, number>>;
  items: StoredReturnItem[];
  address: SavedAddress;
  /** `day` and `hour` name the place that is taken in the store's capacity. */
  slot: { start: number; end: number; day: string; hour: number };
  refundMethod: RefundMethod;
  /** Cents, taken off the refund. */
  collectionFee: number;
  contactNumber: string;
  collectionNote: string;
  driver?: { positionsPassed: number; coordinates?: Coordinates };
}

/** The returns that were booked together. */
export interface StoredReturnGroup {
  id: string;
  uid: string;
  reference: string;
  orderGroupId: string;
  createdAt: number;
  returns: StoredReturn[];
  peekaboo: { pending: boolean; done: boolean };
  /** Seeded returns do not play by themselves. */
  standsStill?: boolean;
}

export interface ReturnContext {
  shop: Shop;
  customer: Customer;
  group: StoredReturnGroup;
  record: StoredReturn;
}

export const isCalledOff = ({ statusCode }: StoredReturn) => statusCode === 'cancelled' || statusCode === 'failed';

export const hasEnded = (record: StoredReturn) => isCalledOff(record) || record.statusCode === 'return-complete';

export const hasApprovedItems = ({ items }: StoredReturn) => items.some(({ status }) => status === 'approved');

export const hasCreditNote = ({ returns }: StoredReturnGroup) => returns.some(hasApprovedItems);

export const lineValueOf = ({ pricePerItem, quantity }: StoredReturnItem) => pricePerItem * quantity;

/** Of all customers. A return that was cancelled or has failed frees its items and its hour. */
export const standingReturns = ({ state }: Shop) =>
  state.returns.groups.flatMap(({ returns }) => returns).filter((record) => !isCalledOff(record));

/** Newest first. */
export const returnGroupsOf = ({ state }: Shop, { uid }: Customer) =>
  state.returns.groups.filter((group) => group.uid === uid);

export const returnsOf = (shop: Shop, customer: Customer): ReturnContext[] =>
  returnGroupsOf(shop, customer).flatMap((group) => group.returns.map((record) => ({ shop, customer, group, record })));

/** For jobs, which have an id and no caller. */
export const findReturn = (shop: Shop, id: string) =>
  shop.state.customer.customers.flatMap((customer) => returnsOf(shop, customer)).find(({ record }) => record.id === id);

export function ownReturn(shop: Shop, { uid }: Customer, id: string) {
  const context = findReturn(shop, id) ?? refuse(404, 'Return not found');
  return context.group.uid === uid ? context : refuse(403, 'This is another customer’s return');
}

export function ownReturnGroup({ state }: Shop, { uid }: Customer, id: string) {
  const group = state.returns.groups.find((each) => each.id === id) ?? refuse(404, 'Return group not found');
  return group.uid === uid ? group : refuse(403, 'This is another customer’s return');
}

const FIRST_REFERENCE = 730114;

export const nextReturnReference = (groups: StoredReturnGroup[]) => String(FIRST_REFERENCE + groups.length * 3);
