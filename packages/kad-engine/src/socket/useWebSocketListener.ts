import { useEffect, useEffectEvent, useId } from 'react';
import { type WebSocketEventSubscription, type WebSocketListener, webSocketManager } from './webSocketManager';

interface Subscription extends Omit<WebSocketListener, 'id'> {
  id?: string;
  enabled?: boolean;
}

/** Listens for as long as its owner is shown. */
export function useWebSocketListener({ id, codes, onMessage, enabled = true }: Subscription) {
  const ownId = useId();
  const listenerId = id ?? ownId;
  // An equal list made afresh is no change.
  const signature = JSON.stringify(codes);
  const forward = useEffectEvent(onMessage);

  useEffect(() => {
    if (!enabled) return;
    const subscribed: WebSocketEventSubscription[] = JSON.parse(signature);
    return webSocketManager.registerListener({
      id: listenerId,
      codes: subscribed,
      onMessage: (message) => forward(message),
    });
  }, [listenerId, signature, enabled]);
}
