import type { CancelReturnResponse, RefundMethod, ReturnWithDetails } from 'kad-contracts/returns';
import { handleApiSuccess } from 'kad-engine';
import {
  cancelReturn,
  fetchReturnCollectionByReturnId,
  fetchReturnTrackingStatus,
  updateCollectionNote,
  updateContactNumber,
  updateRefundMethod,
} from '../../customer/returns/api';
import { showRetryModal } from './retryModal';
import { sendChecked } from './sendChecked';

/** Nothing after a failure, which offers "Retry"; what a retry brings goes to `onRetried`. */
export async function getReturnCollectionByReturnId(
  returnId: string,
  onRetried?: (result: ReturnWithDetails) => void,
): Promise<ReturnWithDetails | undefined> {
  const response = await fetchReturnCollectionByReturnId(returnId);
  if (response.ok) return response.result;
  showRetryModal(response, async () => {
    const result = await getReturnCollectionByReturnId(returnId, onRetried);
    if (result) onRetried?.(result);
  });
  return undefined;
}

// These return true when the service has accepted the change.

export const handleUpdateRefundMethod = async (returnId: string, method: RefundMethod) =>
  (await updateRefundMethod(returnId, method)).ok;

export const handleUpdateContactNumber = async (returnId: string, mobile: string) =>
  (await updateContactNumber(returnId, mobile)).ok;

export const handleUpdateCollectionNote = async (returnId: string, note: string) =>
  (await updateCollectionNote(returnId, note)).ok;

export async function handleCancelReturn(
  returnId: string,
): Promise<{ success: true } | { success: false; error: string }> {
  const { result, error } = await sendChecked<CancelReturnResponse>(`cancel ${returnId}`, {
    send: () => cancelReturn(returnId),
    async look() {
      const tracking = await fetchReturnTrackingStatus(returnId);
      if (!tracking.ok) return tracking;
      const isCancelled = tracking.result.item?.currentStatus?.statusCode === 'cancelled';
      return handleApiSuccess(isCancelled ? { success: true } : null);
    },
  });
  if (result?.success) return { success: true };
  return { success: false, error: error?.message || result?.message || 'Failed to cancel return' };
}
