import { getNetworkStatus, subscribeToNetwork } from 'kad-platform/network';
import { useSyncExternalStore } from 'react';

/** False only when the phone is known to be offline. */
export function useIsConnected(): boolean {
  const { isConnected, isInternetReachable } = useSyncExternalStore(subscribeToNetwork, getNetworkStatus);
  return isConnected !== false || isInternetReachable === null;
}
