/*
 * Keeps the followed return and the list of returns whose map has opened by itself. The actions
 * change this data in place, while claimReturnTrackingAutoLaunch stands outside the slice because
 * it must also answer whether the caller was first.
 */
import type { Coordinates } from 'kad-contracts/common';
import type { ReturnTrackingStatus } from 'kad-contracts/returns';
import { defineSlice } from 'kad-engine/slices';
import { deliveryActions, deliveryState } from '../../store';

interface ReturnsState {
  /** The return that is being followed. */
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
    // A location is dropped when it belongs to another return, or when the followed record has no
    // delivery to put it in.
    updateReturnDriverLocation(data, { returnId, location }: { returnId?: string; location: Coordinates }) {
      const followed = data.returnTrackingStatus;
      if (followed.delivery && followed.returnId === returnId) followed.delivery.driverCoordinates = location;
    },
    markReturnTrackingAutoLaunched(data, returnId: string) {
      const ids = data.autoLaunchedReturnTrackingIds;
      if (!ids.includes(returnId)) ids.push(returnId);
    },
  },
});

/**
 * Merges the slice into the store's type, which is how creditAndReturns becomes known there.
 */
declare module '../../store' {
  interface DeliverySlices {
    creditAndReturns: typeof creditAndReturns;
  }
}

/** True for the first caller only: a return's map opens by itself once. */
export function claimReturnTrackingAutoLaunch(returnId: string) {
  // Check and mark run without an await between them, so two callers can't both get true.
  if (deliveryState().creditAndReturns.autoLaunchedReturnTrackingIds.includes(returnId)) return false;
  deliveryActions().creditAndReturns.markReturnTrackingAutoLaunched(returnId);
  return true;
}
