/*
 * Keeps the status of the return being followed, and remembers which returns have already opened
 * their map. A status update replaces the whole record, while a driver update changes only the
 * position within it, so a status with a delivery has to come first.
 * `claimReturnTrackingAutoLaunch` is the entry for screens that open by themselves: it tests and
 * marks in one call.
 */
import { type Action, action, type Thunk, thunk } from 'easy-peasy';
import type { Coordinates } from '../addresses/deliveryAddress';
import { type ServiceRecord, settersOf } from './setters';

/** The return that is being followed. */
export interface ReturnTrackingStatus {
  returnId?: string;
  currentStatus?: { statusCode: string };
  delivery?: ServiceRecord & { driverCoordinates?: Coordinates };
  /**
   * Further fields are kept as they came, but have to be narrowed before use.
   */
  [field: string]: unknown;
}

export interface ReturnsState {
  returnTrackingStatus: ReturnTrackingStatus;
  /** Returns whose driver's map has opened by itself. */
  autoLaunchedReturnTrackingIds: string[];
}

export interface CreditAndReturns {
  isPersisted: boolean;
  isPII: boolean;
  data: ReturnsState;
  updateReturnDriverLocation: Action<CreditAndReturns, { location: Coordinates }>;
  updateReturnTrackingStatus: Action<CreditAndReturns, ReturnTrackingStatus>;
  markReturnTrackingAutoLaunched: Action<CreditAndReturns, string>;
  /** True for the first caller only: a return's map opens by itself once. */
  claimReturnTrackingAutoLaunch: Thunk<CreditAndReturns, string, undefined, object, boolean>;
}

export const RETURNS_STORE_INITIAL_STATE: ReturnsState = {
  returnTrackingStatus: {},
  autoLaunchedReturnTrackingIds: [],
};

export const creditAndReturns: CreditAndReturns = {
  isPersisted: false,
  isPII: false,
  data: RETURNS_STORE_INITIAL_STATE,
  updateReturnDriverLocation: action(({ data }, { location }) => {
    // Without a delivery there is nowhere to put the position, and it is dropped.
    if (data.returnTrackingStatus.delivery) data.returnTrackingStatus.delivery.driverCoordinates = location;
  }),
  updateReturnTrackingStatus: settersOf<CreditAndReturns>()('returnTrackingStatus'),
  markReturnTrackingAutoLaunched: action(({ data }, returnId) => {
    const ids = data.autoLaunchedReturnTrackingIds;
    // Marking twice is harmless: the id is stored once.
    if (!ids.includes(returnId)) ids.push(returnId);
  }),
  claimReturnTrackingAutoLaunch: thunk((actions, returnId, { getState }) => {
    // The test and the mark run without an `await` between them, so two callers can't both get
    // true.
    if (getState().data.autoLaunchedReturnTrackingIds.includes(returnId)) return false;
    actions.markReturnTrackingAutoLaunched(returnId);
    return true;
  }),
};
