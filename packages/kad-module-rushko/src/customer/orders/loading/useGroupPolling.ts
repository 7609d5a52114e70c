import { useEffect } from 'react';
import { getSingleOrderGroupAndCommitToStore } from './singleGroup';

const INTERVAL_MS = 5000;

/** For a page that cannot go on without what it has missed: its event is lost, or the load after it has failed. */
export function useGroupPolling(orderGroupId: string | undefined) {
  useEffect(() => {
    if (!orderGroupId) return;
    const poll = setInterval(() => getSingleOrderGroupAndCommitToStore(orderGroupId), INTERVAL_MS);
    return () => clearInterval(poll);
  }, [orderGroupId]);
}
