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

async function update(state: Network.NetworkState) {
  const next = {
    isConnected: state.isConnected ?? null,
    isInternetReachable: state.isInternetReachable ?? null,
    type: (state.type ?? 'unknown').toLowerCase(),
  };
  publish({ ...next, ipAddress: status.ipAddress });
  const ipAddress = await Network.getIpAddressAsync().catch(() => '');
  if (ipAddress !== status.ipAddress) publish({ ...status, ipAddress });
}

function publish(next: NetworkStatus) {
  status = next;
  for (const listener of listeners) listener();
}
