/*
 * Loads the stores around a place and keeps what the page shows of that search. A search first
 * reports that it runs, then uses the given place or, when that has neither coordinates nor
 * address, the one in the customer's profile. An object created for each search marks the latest,
 * so the late answer of a replaced search is dropped. Every state passes through keepingStores
 * before it is shown.
 */
import type { Coordinates } from 'kad-contracts/common';
import type { Store } from 'kad-contracts/stores';
import { type APIResponse, AuthAPI, usePageLoader } from 'kad-engine';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { MODULE_ID } from '../../constants';
import { currentSession } from '../../session';
import { StoresApi } from '../api';
import { offerTryAgain } from '../offerTryAgain';

interface Place {
  coordinates?: Coordinates | null;
  address?: string | null;
}

interface Search {
  isRunning?: boolean;
  place?: Place;
  /** Only after a good answer of the directory. */
  stores?: Store[];
  failure?: APIResponse<unknown>;
}

/** The stores around a place; without one, around the address that the customer used last. */
export function useStores(place: Place | undefined) {
  const [search, setSearch] = useState<Search>({});
  usePageLoader(!!search.isRunning);

  // Compared by reference only, which is why an empty object is enough to tell two searches for
  // the same place apart.
  const latest = useRef<object>(undefined);
  function find(wanted: Place | undefined) {
    const request = {};
    latest.current = request;
    const show = (next: Search) => setSearch((shown) => keepingStores(shown, next));
    getStoresNearby(wanted, { show, isLatest: () => latest.current === request });
  }
  // Lets the effect below depend on the place alone, although find is a new function on each
  // render.
  const findFirst = useEffectEvent(find);

  // The place is compared by reference, so a new object with equal values searches again. The
  // cleanup takes the mark away, after which a pending answer neither changes the state nor opens
  // the dialog.
  useEffect(() => {
    findFirst(place);
    return () => {
      latest.current = undefined;
    };
  }, [place]);

  return {
    storesNearby: search.stores,
    searchedAddress: search.place?.address ?? '',
    searchedCoordinates: search.place?.coordinates ?? undefined,
    hasFailed: !!search.failure,
    // If the profile call failed there is no place yet, so this reads the profile again; after a
    // failed directory call it repeats the same place.
    retry: () => find(search.place),
  };
}

/** A running or failed search leaves the stores of the former one on the screen, under their own address. */
function keepingStores(shown: Search, next: Search): Search {
  if (next.isRunning) return { ...shown, failure: undefined, isRunning: true };
  // When stores are kept, the new failure is dropped and hasFailed stays false; without stores to
  // keep, the failure gets through.
  return next.failure && shown.stores?.length ? { ...shown, isRunning: false } : next;
}

interface Request {
  show(search: Search): void;
  /** False once another place was asked for, or the page was left. */
  isLatest(): boolean;
}

async function getStoresNearby(place: Place | undefined, request: Request) {
  request.show({ isRunning: true });
  const search = await (place?.coordinates || place?.address ? storesAround(place) : storesNearHome());
  if (!request.isLatest()) return;
  request.show(search);
  if (search.failure) offerTryAgain('stores', search.failure, () => getStoresNearby(search.place, request));
}

async function storesNearHome(): Promise<Search> {
  const { uid, accessToken } = currentSession();
  const response = await AuthAPI.getUserProfileV2(uid, accessToken, MODULE_ID);
  if (!response.ok) return { failure: response };
  const home = response.result.userProfile?.lastUsedAddress;
  return storesAround({ coordinates: home?.coordinates, address: home?.fullAddress });
}

/**
 * Without coordinates the directory is not asked, and the result has neither stores nor a failure.
 */
async function storesAround(place: Place): Promise<Search> {
  if (!place.coordinates) return {};
  const response = await StoresApi.getStores(`${place.coordinates.latitude},${place.coordinates.longitude}`);
  return response.ok ? { place, stores: response.result.response?.stores ?? [] } : { place, failure: response };
}
