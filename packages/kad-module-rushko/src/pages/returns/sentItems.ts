import type { ReturnableItem } from 'kad-contracts/returns';
import { whenSigningOut } from 'kad-engine';
import { createObservable, useObserved } from 'kad-engine/slices';

// The pages under the summary still hold the items that it has sent. They hide them until the order group reloads.

const sentIds = createObservable<ReadonlySet<string>>(new Set());

export const markAsSent = (itemIds: string[]) => sentIds.set(new Set([...sentIds.get(), ...itemIds]));

export const forgetSentItems = () => sentIds.set(new Set());

export const useSentIds = () => useObserved(sentIds, (ids) => ids);

export function useUnsent<Item extends ReturnableItem>(items: Item[]) {
  const sent = useSentIds();
  return items.filter(({ orderItemId }) => !sent.has(orderItemId));
}

whenSigningOut(forgetSentItems);
