import { subscribeToNetwork } from 'kad-platform/network';
import { useSyncExternalStore } from 'react';
import { isConnected } from './isConnected';

export const useIsConnected = () => useSyncExternalStore(subscribeToNetwork, isConnected);
