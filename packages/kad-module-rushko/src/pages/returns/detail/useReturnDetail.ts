import type { ReturnTimestamps } from 'kad-contracts/returns';
import {
  ask,
  rememberCustomer,
  showToast,
  startLoaderTask,
  ToastyType,
  useLoad,
  useSendOnce,
  withLoader,
} from 'kad-engine';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { fetchReturnCollectionByReturnId } from '../../../customer/returns/api';
import {
  handleCancelReturn,
  handleUpdateCollectionNote,
  handleUpdateContactNumber,
  handleUpdateRefundMethod,
} from '../submittedReturn';
import { useReturnTracking } from '../tracking/useReturnTracking';
import { mapDisplayTextToRefundMethod, mapReturnWithDetailsToReturnDetailData } from './returnDetailData';

export const LOAD_FAILED = 'Failed to load return details';

/** The calls that save the fields which the customer can change. */
const SAVES = {
  contactNumber: handleUpdateContactNumber,
  collectionNote: handleUpdateCollectionNote,
  paymentMethod: (returnId: string, text: string) =>
    handleUpdateRefundMethod(returnId, mapDisplayTextToRefundMethod(text)),
};

export type ChangeReturn = (field: keyof typeof SAVES, value: string) => void;

/** One return with its own tracking record. `knownTimes` stand in for those that the service leaves out. */
export function useReturnDetail(returnId: string, knownTimes: ReturnTimestamps) {
  const { tracking, refreshTracking } = useReturnTracking(returnId);
  const [changes, setChanges] = useState<Partial<Record<keyof typeof SAVES, string>>>({});
  const { data, isLoading, failure, reload } = useLoad(['return', returnId], () =>
    fetchReturnCollectionByReturnId(returnId),
  );
  const details = data?.return;
  const hasFailed = !details && (!!failure || !!data);

  useEffect(() => (isLoading ? startLoaderTask() : undefined), [isLoading]);
  useEffect(() => {
    if (hasFailed) tellFailure(LOAD_FAILED);
  }, [hasFailed]);
  useOnStatusChange(tracking?.currentStatus?.statusCode, reload);

  /** Shows the change at once, and takes it back when the service refuses it. */
  const change: ChangeReturn = async (field, value) => {
    const isSameCustomer = rememberCustomer();
    setChanges((shown) => ({ ...shown, [field]: value }));
    const isSaved = await SAVES[field](returnId, value);
    if (isSaved || !isSameCustomer()) return;
    showToast({ type: ToastyType.Error, message: "We couldn't save your change. Please try again." });
    await reload();
    setChanges((shown) => (shown[field] === value ? { ...shown, [field]: undefined } : shown));
  };

  const { send: cancel } = useSendOnce(async () => {
    const isSameCustomer = rememberCustomer();
    const outcome = await withLoader(() => handleCancelReturn(returnId));
    if (!isSameCustomer()) return;
    refreshTracking();
    if (!outcome.success) return tellFailure(outcome.error || 'Failed to cancel return. Please try again.');
    showToast({ type: ToastyType.Info, message: 'Your return collection has been cancelled.', hasDismissButton: true });
    reload();
    return true;
  });

  const loaded =
    details &&
    mapReturnWithDetailsToReturnDetailData({
      return: { ...details, cancelledTimestamp: details.cancelledTimestamp ?? knownTimes.cancelledTimestamp },
    });
  const record = loaded && {
    ...loaded,
    contactNumber: changes.contactNumber ?? loaded.contactNumber,
    collectionNote: changes.collectionNote ?? loaded.collectionNote,
    paymentMethod: changes.paymentMethod ?? loaded.paymentMethod,
  };
  return { record, tracking, hasFailed, change, cancel };
}

const tellFailure = (message: string) => ask({ title: 'Something went wrong', message, primary: ['OK'] });

/** The status title and the verdicts on the items come with the details, not with the tracking record. */
function useOnStatusChange(statusCode: string | undefined, onChange: () => void) {
  const former = useRef(statusCode);
  const changed = useEffectEvent(onChange);
  useEffect(() => {
    if (former.current && former.current !== statusCode) changed();
    former.current = statusCode;
  }, [statusCode]);
}
