import type { ReturnTimestamps } from 'kad-contracts/returns';
import { ask, showToast, ToastyType, useLoad, usePageLoader, useWrite, withLoader, writeFailureText } from 'kad-engine';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  cancelReturn,
  fetchReturnCollectionByReturnId,
  updateCollectionNote,
  updateContactNumber,
  updateRefundMethod,
} from '../../../customer/returns/api';
import { useReturnTracking } from '../tracking/useReturnTracking';
import { mapDisplayTextToRefundMethod, mapReturnWithDetailsToReturnDetailData } from './returnDetailData';

export const LOAD_FAILED = 'Failed to load return details';

/** The calls that save the fields which the customer can change. */
const SAVES = {
  contactNumber: (returnId: string, mobile: string) => updateContactNumber({ returnId, mobile }),
  collectionNote: (returnId: string, note: string) => updateCollectionNote({ returnId, note }),
  paymentMethod: (returnId: string, text: string) =>
    updateRefundMethod({ returnId, method: mapDisplayTextToRefundMethod(text) }),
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

  usePageLoader(isLoading);
  useEffect(() => {
    if (hasFailed) tellFailure(LOAD_FAILED);
  }, [hasFailed]);
  useOnStatusChange(tracking?.currentStatus?.statusCode, reload);

  /** Shows the change at once, and takes it back when the service refuses it. */
  const change: ChangeReturn = async (field, value) => {
    setChanges((shown) => ({ ...shown, [field]: value }));
    const outcome = await SAVES[field](returnId, value);
    if (outcome === 'signed out' || outcome.state === 'done') return;
    const message = writeFailureText(outcome, "We couldn't save your change. Please try again.");
    showToast({ type: ToastyType.Error, message });
    await reload();
    setChanges((shown) => (shown[field] === value ? { ...shown, [field]: undefined } : shown));
  };

  const { send: cancel } = useWrite(() => withLoader(() => cancelReturn(returnId)), {
    done() {
      refreshTracking();
      reload();
      showToast({
        type: ToastyType.Info,
        message: 'Your return collection has been cancelled.',
        hasDismissButton: true,
      });
      return true;
    },
    failed(failure) {
      refreshTracking();
      const refusal = failure.state === 'refused' && failure.error.message;
      tellFailure(writeFailureText(failure, refusal || 'Failed to cancel return'));
    },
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
