import type { OrderGroup } from 'kad-contracts/orders';
import { whenSigningOut } from 'kad-engine';
import { reportFailure } from '../../../api/reportFailure';
import { deliveryState } from '../../../store';
import { fetchOrderGroupById } from '../api';
import { selectOrderGroupById } from '../selectors';
import { commitGroup, takeTurn } from './commitGroups';
import { LoadWindow } from './LoadWindow';

const windows = new Map<string, LoadWindow>();

/** Null when it could not be loaded. Leaves the store alone. */
export async function getOrderGroupById(orderGroupId: string, origin?: string): Promise<OrderGroup | null> {
  const response = await fetchOrderGroupById(orderGroupId, origin);
  reportFailure(response, 'Failed to load an order group');
  return response.result?.orderGroups?.[0] ?? null;
}

/**
 * Null when it could not be loaded. Within a second of the group's last load it answers from the store and loads when
 * that second is over; whoever acts on the answer sets `force`.
 */
export async function getSingleOrderGroupAndCommitToStore(
  orderGroupId: string,
  origin?: string,
  force = false,
): Promise<OrderGroup | null> {
  const loadWindow = windows.get(orderGroupId) ?? new LoadWindow();
  windows.set(orderGroupId, loadWindow);
  if (loadWindow.isRunning && !force) {
    loadWindow.runAtEnd(orderGroupId, () => getSingleOrderGroupAndCommitToStore(orderGroupId, origin, true));
    return selectOrderGroupById(orderGroupId)(deliveryState()) ?? null;
  }

  loadWindow.start();
  const turn = takeTurn();
  const group = await getOrderGroupById(orderGroupId, origin);
  return group && commitGroup(group, turn);
}

export function resetSingleGroupFetchCache() {
  for (const loadWindow of windows.values()) loadWindow.reset();
  windows.clear();
}

whenSigningOut(resetSingleGroupFetchCache);
