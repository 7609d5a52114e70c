import { isMoreThanMinutesAgo, useStoreState } from 'kad-engine';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getStoreIds } from '../../session/storeContexts';
import { deliveryState, useDelivery } from '../../store';
import { getPromotions } from './promotions';

const GOOD_FOR_MINUTES = 90;

/** Loads the customer's offers again when they have grown old while the app was away, and when other stores serve. */
export function useFreshPromotions() {
  const appStatus = useStoreState((state) => state.appInfo.appStatus);
  const isSignedIn = useDelivery(({ user }) => !!user.user);
  const storeIds = useDelivery(({ catalogue }) => getStoreIds(catalogue.storeContexts).join());

  const refreshOldOffers = useEffectEvent(() => {
    const lastUpdateDate = deliveryState().catalogue.promotions?.lastUpdateDate;
    if (isSignedIn && lastUpdateDate && isMoreThanMinutesAgo(lastUpdateDate, GOOD_FOR_MINUTES)) getPromotions();
  });
  useEffect(() => {
    if (appStatus === 'active') refreshOldOffers();
  }, [appStatus]);

  const knownStoreIds = useRef<string | undefined>(undefined);
  const refreshForStores = useEffectEvent(() => getPromotions());
  useEffect(() => {
    const before = knownStoreIds.current;
    knownStoreIds.current = isSignedIn ? storeIds : undefined;
    if (isSignedIn && before !== undefined && storeIds && storeIds !== before) refreshForStores();
  }, [isSignedIn, storeIds]);
}
