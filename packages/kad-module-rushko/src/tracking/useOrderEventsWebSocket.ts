import { unbuilt } from 'kad-engine';
import { useEffect } from 'react';

/** Opens the channel of the customer's orders as soon as customer, token and stores are known. */
export function useOrderEventsWebSocket() {
  useEffect(() => {
    unbuilt('order events');
  }, []);
}
