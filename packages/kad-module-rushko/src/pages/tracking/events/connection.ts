import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import {
  afterFirstPage,
  captureException,
  getLiveAccessToken,
  ReconnectingWebSocket,
  webSocketManager,
  whenSigningOut,
} from 'kad-engine';
import { device } from 'kad-platform/device';
import { envConfig } from '../../../api/environment';
import { OrderService } from '../../../customer/orders/OrderService';
import { RUSHKO_WS_EVENT_CODES, WS_LISTENER_ID } from '../../../customer/orders/trackingStates';
import { loadPaymentOwners } from '../../../customer/payments/owners';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { deliveryState } from '../../../store';

interface Subscription {
  userId: string;
  /** Joined by commas. */
  storeIds: string;
  /** Uses the engine's socket, which the packages share, instead of the package's own. */
  isV2Enabled: boolean;
}

type Listener = (message: OrderEventMessage) => void;

/** Set as soon as a connection is requested, before its socket opens. */
let connection: { subscription: Subscription; close?: () => void } | undefined;

/** Closes the present socket and opens one with a live token. */
export async function connectOrderEvents(subscription: Subscription) {
  closeOrderEvents();
  const attempt: typeof connection = { subscription };
  connection = attempt;
  try {
    // The handlers reach into most features, so they stay out of the first screen's script.
    const [token, { routeMessage }] = await Promise.all([getLiveAccessToken(), import('./routeMessage')]);
    if (!token || connection !== attempt) return;
    const listener: Listener = (message) => {
      if (connection === attempt) routeMessage(message).catch(captureException);
    };
    const open = subscription.isV2Enabled ? openEngineSocket : openOwnSocket;
    attempt.close = open(buildWsUrl(subscription, token), listener);
    // Before a payment's result comes, so that it shows at once.
    afterFirstPage(() => loadPaymentOwners().catch(captureException));
  } catch (error) {
    captureException(error);
  }
}

/** For a socket that may have died unnoticed: it would go on looking open. */
export function reopenOrderEvents() {
  if (connection) connectOrderEvents(connection.subscription);
}

export function closeOrderEvents() {
  connection?.close?.();
  connection = undefined;
}

whenSigningOut(closeOrderEvents);

function buildWsUrl({ userId, storeIds, isV2Enabled }: Subscription, token: string): string {
  const stores = `storeIds=${storeIds}&istio-storeIds=${storeIds}&aws-cf-cd-storeid=${storeIds}`;
  const app = `channel=super-app&appVersion=${encodeURIComponent(device.version)}&os=${encodeURIComponent(device.systemName)}`;
  const address = `${envConfig.ORDERS_API_URL.replace(/^http/, 'ws')}/ws/v3/events`;
  return `${address}?userId=${userId}&token=${token}&${stores}&${app}${isV2Enabled ? '&wsVersion=2' : ''}`;
}

function openEngineSocket(url: string, onMessage: Listener) {
  const deregister = webSocketManager.registerListener({
    id: WS_LISTENER_ID,
    codes: RUSHKO_WS_EVENT_CODES,
    onMessage: (message) => onMessage(message as OrderEventMessage),
  });
  webSocketManager.connect(url, catchUp);
  return () => {
    deregister();
    webSocketManager.disconnect();
  };
}

function openOwnSocket(url: string, onMessage: Listener) {
  const receive = ({ data }: MessageEvent) => {
    const message = parse(data);
    if (message?.messageId) socket.send(JSON.stringify({ messageId: message.messageId, type: 'ack' }));
    if (message) onMessage(message);
  };
  const socket = new ReconnectingWebSocket(url, receive, catchUp);
  return () => socket.close();
}

function parse(text: string): OrderEventMessage | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** Orders may have moved on while no socket was open. */
function catchUp() {
  if (isUserFeatureFlagEnabled(FeatureFlagKey.FetchOrderOnWsEstablished) && deliveryState().app.splashFetchCompleted) {
    afterFirstPage(() => OrderService.getOrderGroupsAndCommitToStore('Websocket'));
  }
}
