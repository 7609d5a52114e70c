import * as Network from 'expo-network';
import type { NetworkStatus } from './types';

let status: NetworkStatus = { isConnected: null, isInternetReachable: null, type: 'unknown', ipAddress: '' };
const listeners = new Set<() => void>();
let subscription: { remove(): void } | undefined;

export const getNetworkStatus = () => status;

/** Calls the listener after every change; the first one comes as soon as the phone has told its state. */
export function subscribeToNetwork(listener: () => void) {
  listeners.add(listener);
  if (!subscription) {
    subscription = Network.addNetworkStateListener(update);
    Network.getNetworkStateAsync().then(update, () => {});
  }
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    subscription?.remove();
    subscription = undefined;
  };
}

let latest: Network.NetworkState | undefined;

async function update(state: Network.NetworkState) {
  latest = state;
  const { isConnected, isInternetReachable, type = Network.NetworkStateType.UNKNOWN } = state;
  const ipAddress = await Network.getIpAddressAsync().catch(() => '');
  // Addresses may come out of turn, and an earlier state would keep the app offline.
  if (state !== latest) return;
  const next: NetworkStatus = {
    isConnected: isConnected ?? null,
    isInternetReachable: isInternetReachable ?? null,
    type: type.toLowerCase(),
    ipAddress,
  };
  // Android also reports when nothing but the signal's strength has changed.
  if (JSON.stringify(next) === JSON.stringify(status)) return;
  status = next;
  for (const listener of listeners) listener();
}
