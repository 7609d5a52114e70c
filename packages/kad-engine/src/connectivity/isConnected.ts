import { getNetworkStatus, subscribeToNetwork } from 'kad-platform/network';

/** False only when the phone is known to be offline. */
export function isConnected(): boolean {
  const status = getNetworkStatus();
  return status.isConnected !== false || status.isInternetReachable === null;
}

export const untilConnected = () =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (!isConnected()) return;
      stopListening();
      resolve();
    };
    const stopListening = subscribeToNetwork(check);
    check();
  });
