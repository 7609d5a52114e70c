import { getFormattedAmount, rememberCustomer, safeNavigate, useSendOnce, withLoader } from 'kad-engine';
import { useState } from 'react';
import { ReturnValidationErrorType } from '../../../customer/returns/constants';
import { getCurrentInProgressReturn, getReturnTrackingStatus } from '../../../customer/returns/followedReturn';
import { getTotal, getTotalInRands } from '../selection';
import { showCredited, showSlotGone, showSubmissionFailure, showValueTooLow, showWhatWentThrough } from './dialogs';
import {
  type CreditPart,
  handleSubmitReturn,
  type ReturnPart,
  sendCredit,
  validateAvailableDeliverySlot,
} from './sendParts';
import type { Summary } from './useSummary';

export type Submitted = 'return' | 'credit' | 'both';

/** One guard and one loader for the footer and the buttons in the cards. */
export function useSubmission(summary: Summary) {
  const { orderGroupData, returnProducts, creditProducts, place, slot, isFeedbackOnly } = summary;
  const [sheet, setSheet] = useState<'return submitted' | 'thanks'>();
  const creditAmount = getFormattedAmount(getTotalInRands(creditProducts));
  const { storeContexts } = place;
  const creditPart: CreditPart = { orderGroupData, storeContexts, products: creditProducts, isFeedbackOnly };

  /** Nothing while something is missing; the customer is then led to it. */
  function checkedReturn(): ReturnPart | undefined {
    if (!summary.isAddressConfirmed) summary.confirmAddress();
    else if (getTotal(returnProducts) < (orderGroupData.minimumReturnValue ?? 0)) showValueTooLow(orderGroupData);
    else if (!slot) summary.chooseTime();
    else {
      const { collectionNote, refundType } = summary;
      const { orderGroupId } = orderGroupData;
      return { ...place, orderGroupId, products: returnProducts, slot, collectionNote, refundType };
    }
    return undefined;
  }

  async function submitReturn(part: ReturnPart, retry: () => void) {
    const outcome = await runUnderLoader(() => handleSubmitReturn(part));
    if (!outcome) return;
    const { success, returnIds, error } = outcome.result;
    if (error?.message === ReturnValidationErrorType.INVALID_TIME_SLOT) return showSlotGone();
    if (!success) return showSubmissionFailure(error?.message, retry);

    if (returnIds?.[0]) getReturnTrackingStatus(returnIds[0]);
    else getCurrentInProgressReturn();
    if (creditProducts.length > 0) setSheet('return submitted');
    else safeNavigate('kad-module-rushko-Home', { showReturnSubmittedModal: true });
  }

  async function submitCredit(retry: () => void) {
    const outcome = await runUnderLoader(() => sendCredit(creditPart));
    if (!outcome) return;
    if (!outcome.result) showSubmissionFailure('Credit request submission failed', retry);
    else if (isFeedbackOnly) setSheet('thanks');
    else showCredited(creditAmount, { isReturnLeft: returnProducts.length > 0 });
  }

  async function submitBoth(part: ReturnPart) {
    const outcome = await runUnderLoader(
      async () =>
        (await validateAvailableDeliverySlot(part.slot)) &&
        Promise.all([sendCredit(creditPart), handleSubmitReturn(part)]),
    );
    if (!outcome) return;
    if (!outcome.result) return showSlotGone();
    const [isCredited, { success: isBooked }] = outcome.result;
    if (!isBooked) showWhatWentThrough(isCredited ? 'onlyCredit' : 'neither');
    else if (!isCredited) showWhatWentThrough('onlyReturn');
    else if (isFeedbackOnly) safeNavigate('kad-module-rushko-Home', { showReturnSubmittedModal: true });
    else safeNavigate('kad-module-rushko-Home', { showRequestAndReturnSubmittedModal: true, creditAmount });
  }

  const { send: submit } = useSendOnce(async ({ retry }, what: Submitted) => {
    if (what === 'credit') return creditProducts.length > 0 && (await submitCredit(retry));
    const part = returnProducts.length > 0 && checkedReturn();
    if (part) await (what === 'both' ? submitBoth(part) : submitReturn(part, retry));
  });

  return { submit, sheet, closeSheet: () => setSheet(undefined) };
}

/** Undefined when the customer has signed out meanwhile. */
async function runUnderLoader<Result>(task: () => Promise<Result>) {
  const isSameCustomer = rememberCustomer();
  const result = await withLoader(task);
  return isSameCustomer() ? { result } : undefined;
}
