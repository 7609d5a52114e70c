import { useEffect, useId, useLayoutEffect, useRef } from 'react';
import { type WebSocketEventSubscription, type WebSocketListener, webSocketManager } from './webSocketManager';

interface Subscription extends Omit<WebSocketListener, 'id'> {
  id?: string;
  enabled?: boolean;
}

/** Listens for as long as the component is mounted. */
export function useWebSocketListener({ id, codes, onMessage, enabled = true }: Subscription) {
  const ownId = useId();
  const listenerId = id ?? ownId;
  // Compared by content, so that an inline list does not register again at each render.
  const signature = JSON.stringify(codes);
  // Not useEffectEvent: React never updates it inside a `memo` or `forwardRef` component.
  const handler = useRef(onMessage);
  useLayoutEffect(() => {
    handler.current = onMessage;
  });

  useEffect(() => {
    if (!enabled) return;
    const subscribed: WebSocketEventSubscription[] = JSON.parse(signature);
    return webSocketManager.registerListener({
      id: listenerId,
      codes: subscribed,
      onMessage: (message) => handler.current(message),
    });
  }, [listenerId, signature, enabled]);
}
