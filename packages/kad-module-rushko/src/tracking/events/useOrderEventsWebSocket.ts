import { AuthAPI, useIsConnected, useStoreState, webSocketStatus } from 'kad-engine';
import { useEffect, useEffectEvent } from 'react';
import { MODULE_ID } from '../../constants';
import { FeatureFlagKey } from '../../customer/flags';
import { selectUserFeatureFlag, selectUserIdentifier } from '../../customer/selectors';
import { useDelivery } from '../../store';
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

  // A socket that reconnects by itself keeps the token in its address, and gives up in the end.
  const reviveSocket = useEffectEvent(() => {
    if (userId && storeIds !== undefined && !webSocketStatus.isConnected)
      connectOrderEvents({ userId, storeIds, isV2Enabled });
  });
  useEffect(() => {
    if (token && isActive && isOnline) reviveSocket();
  }, [token, isActive, isOnline]);

  // A refused socket is told no reason. If its token has ended, the profile call renews it, which revives the socket.
  useEffect(() => {
    if (!token || !isActive || !isOnline) return;
    return webSocketStatus.whenReconnectionFails(() => AuthAPI.getUserProfileV2(uid, token, MODULE_ID));
  }, [uid, token, isActive, isOnline]);
}
