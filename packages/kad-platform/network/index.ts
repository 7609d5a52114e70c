import * as Network from 'expo-network';
import { getAppStatus, subscribeToAppStatus } from '../app-state';
import type { NetworkStatus } from './types';

/** Between two networks a phone has none for a moment, and pages must not close for that. */
const RECHECK_MS = 3000;

let status: NetworkStatus = { isConnected: null, isInternetReachable: null, type: 'unknown', ipAddress: '' };
const listeners = new Set<() => void>();
let stopWatching: (() => void) | undefined;
let recheck: ReturnType<typeof setTimeout> | undefined;
let latest: Network.NetworkState | undefined;

export const getNetworkStatus = () => status;

/** Calls the listener after every change; the first one comes as soon as the phone has told its state. */
export function subscribeToNetwork(listener: () => void) {
  listeners.add(listener);
  stopWatching ??= watch();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stopWatching?.();
    stopWatching = undefined;
  };
}

/** Asks the phone itself, since the status believes in a lost network only after some seconds. */
export async function untilConnected() {
  while ((await Network.getNetworkStateAsync().catch(() => undefined))?.isConnected === false) {
    await new Promise((resolve) => setTimeout(resolve, 1000));
  }
}

function watch() {
  const subscription = Network.addNetworkStateListener((state) => handleState(state));
  const unsubscribe = subscribeToAppStatus((appStatus) => {
    clearTimeout(recheck);
    if (appStatus === 'active') readState();
  });
  readState();
  return () => {
    clearTimeout(recheck);
    subscription.remove();
    unsubscribe();
  };
}

async function readState(isRecheck = false) {
  const before = latest;
  const state = await Network.getNetworkStateAsync().catch(() => undefined);
  if (state && latest === before) handleState(state, isRecheck);
}

function handleState(state: Network.NetworkState, isRecheck = false) {
  // Android may cut the app off in the background, and keeps quiet about the end of it.
  if (getAppStatus() === 'background') return;
  latest = state;
  clearTimeout(recheck);
  const isOffline = state.isConnected === false;
  if (isOffline) recheck = setTimeout(() => readState(true), RECHECK_MS);
  if (!isOffline || isRecheck || !status.isConnected) update(state);
}

async function update(state: Network.NetworkState) {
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
