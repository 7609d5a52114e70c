import type { Coordinates } from 'kad-contracts/common';
import { defineSlice } from 'kad-engine/slices';
import { deliveryActions, deliveryState } from '../store';
import type { AnyCollectionSlot } from './collectionTimes';

/** The return that is being followed. */
export interface ReturnTrackingStatus {
  returnId?: string;
  returnGroupId?: string;
  /** Times are milliseconds since the epoch. */
  ETA?: number;
  collectionSlot?: AnyCollectionSlot;
  collectionPromise?: number;
  currentStatus?: { statusCode: string; secondaryCopy?: string };
  statuses?: {
    statusCode: string;
    statusTitle?: string;
    primaryCopy?: string;
    secondaryCopy?: string;
    isComplete?: boolean;
    isCurrent?: boolean;
  }[];
  delivery?: {
    driverCoordinates?: Coordinates;
    storeCoordinates?: Partial<Coordinates>;
    collectedTime?: number;
    /** False while the driver has other stops to make before the store. */
    finalStopPerformed?: boolean;
  };
  [field: string]: unknown;
}

export interface ReturnsState {
  returnTrackingStatus: ReturnTrackingStatus;
  /** Returns whose driver's map has opened by itself. */
  autoLaunchedReturnTrackingIds: string[];
}

const RETURNS_STORE_INITIAL_STATE: ReturnsState = {
  returnTrackingStatus: {},
  autoLaunchedReturnTrackingIds: [],
};

export const creditAndReturns = defineSlice({
  data: RETURNS_STORE_INITIAL_STATE,
  setters: {
    updateReturnTrackingStatus: 'returnTrackingStatus',
  },
  actions: {
    updateReturnDriverLocation(data, { location }: { location: Coordinates }) {
      if (data.returnTrackingStatus.delivery) data.returnTrackingStatus.delivery.driverCoordinates = location;
    },
    markReturnTrackingAutoLaunched(data, returnId: string) {
      const ids = data.autoLaunchedReturnTrackingIds;
      if (!ids.includes(returnId)) ids.push(returnId);
    },
  },
});

declare module '../store' {
  interface DeliverySlices {
    creditAndReturns: typeof creditAndReturns;
  }
}

/** True for the first caller only: a return's map opens by itself once. */
export function claimReturnTrackingAutoLaunch(returnId: string) {
  if (deliveryState().creditAndReturns.autoLaunchedReturnTrackingIds.includes(returnId)) return false;
  deliveryActions().creditAndReturns.markReturnTrackingAutoLaunched(returnId);
  return true;
}
