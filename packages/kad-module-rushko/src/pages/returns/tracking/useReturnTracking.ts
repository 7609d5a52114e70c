import type { ReturnTrackingStatus } from 'kad-contracts/returns';
import { useEffect, useState } from 'react';
import { getReturnTrackingStatus } from '../../../customer/returns/followedReturn';
import { useDelivery } from '../../../store';

/** The newest record of one return. It stays when the store goes on to follow another. Key the caller by the id. */
export function useReturnTracking(returnId: string) {
  const followed = useDelivery(({ creditAndReturns: { returnTrackingStatus } }) =>
    returnTrackingStatus.returnId === returnId ? returnTrackingStatus : undefined,
  );
  const [kept, setKept] = useState<ReturnTrackingStatus>();
  if (followed && followed !== kept) setKept(followed);

  useEffect(() => {
    load(returnId, setKept);
  }, [returnId]);

  return { tracking: followed ?? kept, refreshTracking: () => load(returnId, setKept) };
}

async function load(returnId: string, keep: (record: ReturnTrackingStatus) => void) {
  const record = await getReturnTrackingStatus(returnId);
  if (record) keep(record);
}
