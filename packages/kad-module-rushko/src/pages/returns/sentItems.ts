import type { ReturnableItem } from 'kad-contracts/returns';
import { whenSigningOut } from 'kad-engine';
import { useSyncExternalStore } from 'react';

// The pages under the summary still hold the items that it has sent. They hide them until the order group reloads.

let sentIds: ReadonlySet<string> = new Set();
const listeners = new Set<() => void>();

function setSentIds(ids: string[]) {
  sentIds = new Set(ids);
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const markAsSent = (itemIds: string[]) => setSentIds([...sentIds, ...itemIds]);

export const forgetSentItems = () => setSentIds([]);

export const useSentIds = () => useSyncExternalStore(subscribe, () => sentIds);

export function useUnsent<Item extends ReturnableItem>(items: Item[]) {
  const sent = useSentIds();
  return items.filter(({ orderItemId }) => !sent.has(orderItemId));
}

whenSigningOut(forgetSentItems);
