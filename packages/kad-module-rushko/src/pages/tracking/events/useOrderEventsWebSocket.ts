import { AuthAPI, useIsConnected, useStoreState, webSocketStatus } from 'kad-engine';
import { useEffect, useEffectEvent } from 'react';
import { MODULE_ID } from '../../../constants';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag, selectUserIdentifier } from '../../../session/selectors';
import { useDelivery } from '../../../store';
import { closeOrderEvents, connectOrderEvents } from './connection';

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

  useEffect(() => {
    if (!userId || !hasToken || storeIds === undefined) return;
    connectOrderEvents({ userId, storeIds, isV2Enabled });
    return closeOrderEvents;
  }, [userId, hasToken, storeIds, isV2Enabled]);

  // A socket reconnects by itself, but with the old token in its address, and only a few times.
  const reviveSocket = useEffectEvent(() => {
    if (userId && storeIds !== undefined && !webSocketStatus.isConnected)
      connectOrderEvents({ userId, storeIds, isV2Enabled });
  });
  useEffect(() => {
    if (token && isActive && isOnline) reviveSocket();
  }, [token, isActive, isOnline]);

  // The server does not say why it refuses a socket. If the token has ended, this call renews it, and a new one opens.
  useEffect(() => {
    if (!token || !isActive || !isOnline) return;
    return webSocketStatus.whenReconnectionFails(() => AuthAPI.getUserProfileV2(uid, token, MODULE_ID));
  }, [uid, token, isActive, isOnline]);
}
