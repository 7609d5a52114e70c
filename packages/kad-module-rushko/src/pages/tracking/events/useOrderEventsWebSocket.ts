import { AuthAPI, useIsConnected, useStoreState, webSocketStatus } from 'kad-engine';
import { getNetworkStatus, subscribeToNetwork } from 'kad-platform/network';
import { useEffect, useSyncExternalStore } from 'react';
import { MODULE_ID } from '../../../constants';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag, selectUserIdentifier } from '../../../session/selectors';
import { useDelivery } from '../../../store';
import { closeOrderEvents, connectOrderEvents, reopenOrderEvents } from './connection';

/** Keeps the customer's order events coming for as long as the app runs. */
export function useOrderEventsWebSocket() {
  const userId = useDelivery(selectUserIdentifier);
  const storeIds = useDelivery(({ catalogue }) => catalogue.storeContexts?.map(({ storeId }) => storeId).join());
  const isV2Enabled = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableWebSocketServiceV2));
  const uid = useStoreState(({ auth }) => auth.uid);
  const token = useStoreState(({ tokens }) => tokens.accessToken);
  const isActive = useStoreState(({ appInfo }) => appInfo.appStatus === 'active');
  const isOnline = useIsConnected();
  const hasToken = !!token;

  // From one network to the next, a socket dies without a word. Both can count as online, as from wifi to mobile data.
  const network = useSyncExternalStore(subscribeToNetwork, () => getNetworkStatus().type);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each network needs a socket of its own
  useEffect(() => {
    if (!userId || !hasToken || storeIds === undefined || !isOnline) return;
    connectOrderEvents({ userId, storeIds, isV2Enabled });
    return closeOrderEvents;
  }, [userId, hasToken, storeIds, isV2Enabled, isOnline, network]);

  // A lost socket reconnects by itself, but with the old token in its address, and only a few times.
  useEffect(() => {
    if (token && !webSocketStatus.isConnected) reopenOrderEvents();
  }, [token]);

  // The server does not say why it refuses a socket. If the token has ended, this call renews it, and a new one opens.
  useEffect(() => {
    if (!token || !isActive || !isOnline) return;
    return webSocketStatus.whenReconnectionFails(() => AuthAPI.getUserProfileV2(uid, token, MODULE_ID));
  }, [uid, token, isActive, isOnline]);
}
