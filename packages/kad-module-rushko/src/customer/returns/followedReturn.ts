import type { ReturnTrackingStatus } from 'kad-contracts/returns';
import { safeNavigate, whenScreenIsFree, whenSigningOut } from 'kad-engine';
import { deliveryActions } from '../../store';
import { fetchReturnCollections, fetchReturnTrackingStatus } from './api';
import { hasReturnEnded } from './status';

// The store follows one return: the one that was asked about last. Calls are numbered, since answers can come late.

let calls = 0;
let storedCall = 0;
const newestRecords = new Map<string, { call: number; record: ReturnTrackingStatus }>();
const runningCalls = new Map<string, Promise<ReturnTrackingStatus | undefined>>();
const announcedGroupIds = new Set<string>();

whenSigningOut(() => {
  newestRecords.clear();
  runningCalls.clear();
  announcedGroupIds.clear();
});

/**
 * Follows the return, and gives its newest record; nothing when the call fails. A new status must not share a running
 * call, which may have been answered before the change.
 */
export async function getReturnTrackingStatus(returnId?: string, { sharesRunningCall = false } = {}) {
  if (!returnId) return undefined;
  const call = (sharesRunningCall && runningCalls.get(returnId)) || track(returnId);
  runningCalls.set(returnId, call);
  const record = await call;
  if (runningCalls.get(returnId) === call) runningCalls.delete(returnId);
  return record;
}

async function track(returnId: string) {
  const call = ++calls;
  const record = (await fetchReturnTrackingStatus(returnId)).result?.item;
  if (!record) return undefined;
  const newest = newestRecords.get(returnId);
  if (newest && newest.call > call) return newest.record;

  newestRecords.set(returnId, { call, record });
  if (call > storedCall) {
    storedCall = call;
    deliveryActions().creditAndReturns.updateReturnTrackingStatus(record);
  }
  if (hasReturnEnded(record.currentStatus?.statusCode)) getCurrentInProgressReturn();
  return record;
}

/** Has Home announce a return that was completed or, when none is due, follows the first that is under way. */
export async function getCurrentInProgressReturn() {
  const lists = (await fetchReturnCollections(1)).result?.returns;
  const inProgress = lists?.inProgressReturnGroups ?? [];
  const due = [...inProgress, ...(lists?.completedReturnGroups ?? [])].find(
    ({ returnPeekaboo }) => returnPeekaboo?.pending && !returnPeekaboo.done,
  );
  const completed = due?.profileReturns?.[0];
  if (due && completed) return announceOnce(completed.id, due.returnGroupId);

  // The list may lag behind the records. Following an ended return would start this search again, without end.
  const running = inProgress
    .flatMap(({ profileReturns }) => profileReturns ?? [])
    .find(({ id, statusCode }) => !hasReturnEnded(statusCode) && !isKnownToHaveEnded(id));
  await getReturnTrackingStatus(running?.id);
}

const isKnownToHaveEnded = (returnId: string) =>
  hasReturnEnded(newestRecords.get(returnId)?.record.currentStatus?.statusCode);

function announceOnce(returnId: string, returnGroupId: string) {
  if (announcedGroupIds.has(returnGroupId)) return;
  announcedGroupIds.add(returnGroupId);
  showReturnComplete(returnId, returnGroupId);
}

/** Opening Home closes every page over the tabs, and ends an offer to pay again that is due: it waits for both. */
export function showReturnComplete(returnId: string, returnGroupId?: string) {
  whenScreenIsFree(
    () => safeNavigate('kad-module-rushko-Home', { showReturnPeekabooModal: true, returnId, returnGroupId }),
    { onlyOnTabs: true, opensPage: true },
  );
}
