/*
 * Supplies the order group for the detail page and keeps it fresh while the page is open. Two
 * effects load it: one when the store lacks the group, one on a timer.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import { usePageLoader, webSocketStatus } from 'kad-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import { ONE_MINUTE_MS } from '../../../constants';
import { refreshOrderGroup } from '../../../customer/orders/loading/refreshOrderGroup';
import { useOrderGroupById } from '../../../customer/orders/selectors';
import { getIsAuthenticated } from '../../../session/signedIn';

/**
 * A group without orders counts as missing.
 */
const initializeOrderGroup = (group?: OrderGroup | null) => (group?.orders?.length ? group : undefined);

/** The store's group. A load of all groups drops finished ones: the page then keeps its copy and loads it again. */
export function useShownOrderGroup(orderGroupId: string) {
  const stored = initializeOrderGroup(useOrderGroupById(orderGroupId));
  const [kept, setKept] = useState(stored);
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  usePageLoader(isLoading, true);
  // Set during render so that the copy follows the store; the comparison keeps this from looping.
  if (stored && stored !== kept) setKept(stored);

  async function load() {
    setHasFailed(false);
    setIsLoading(true);
    const group = await refreshOrderGroup(orderGroupId);
    setIsLoading(false);
    setHasFailed(!initializeOrderGroup(group));
  }

  const isStored = !!stored;
  // With a copy on screen the reload is silent; without one, load shows the loader and records a
  // failure. The effect event reads the current copy without making it a dependency.
  const loadMissingGroup = useEffectEvent(() => (kept ? refreshOrderGroup(orderGroupId) : load()));
  useEffect(() => {
    if (!isStored && getIsAuthenticated()) loadMissingGroup();
  }, [isStored]);

  useEffect(() => {
    // Polls each minute, but skips the load while the web socket is connected.
    const timer = setInterval(() => webSocketStatus.isConnected || refreshOrderGroup(orderGroupId), ONE_MINUTE_MS);
    return () => clearInterval(timer);
  }, [orderGroupId]);

  return { orderGroup: stored ?? kept, hasFailed, retry: load };
}
