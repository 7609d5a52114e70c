import type { NetworkStatus } from './types';

const statusNow = (): NetworkStatus => ({
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
  type: navigator.onLine ? 'wifi' : 'none',
  ipAddress: '',
});

let status = statusNow();

/** The same record until something changes. */
export function getNetworkStatus() {
  if (status.isConnected !== navigator.onLine) status = statusNow();
  return status;
}

export function subscribeToNetwork(listener: () => void) {
  window.addEventListener('online', listener);
  window.addEventListener('offline', listener);
  return () => {
    window.removeEventListener('online', listener);
    window.removeEventListener('offline', listener);
  };
}

export const untilConnected = () =>
  new Promise<void>((resolve) => {
    if (navigator.onLine) resolve();
    else window.addEventListener('online', () => resolve(), { once: true });
  });
