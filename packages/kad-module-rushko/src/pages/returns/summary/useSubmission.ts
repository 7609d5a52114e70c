import { navigationRef, type Step, useSendOnce, withLoader, writeFailureText } from 'kad-engine';
import { useState } from 'react';
import { isSlotAvailable } from '../../../customer/returns/api';
import { getCurrentInProgressReturn, getReturnTrackingStatus } from '../../../customer/returns/followedReturn';
import { getMonetaryValue } from '../../../text/money';
import { failureOf, failureToTell } from '../../credits/request/submission';
import { tellPartlyCredited } from '../../credits/request/useClaimSubmission';
import { tellAtHome } from '../../home/tellAtHome';
import { getTotal } from '../selection';
import {
  showBothFailed,
  showCredited,
  showReturnFailure,
  showSlotGone,
  showSubmissionFailure,
  showValueTooLow,
  showWhatWentThrough,
} from './dialogs';
import { bookReturn, type CreditPart, type ReturnPart, sendCredit } from './sendParts';
import type { Summary } from './useSummary';

export type Submitted = 'return' | 'credit' | 'both';

/** One guard and one loader for the footer and the buttons in the cards. */
export function useSubmission(summary: Summary) {
  const { orderGroupData, returnProducts, creditProducts, place, slot, isFeedbackOnly } = summary;
  const [sheet, setSheet] = useState<'return submitted' | 'thanks'>();
  const creditPart: CreditPart = { orderGroupData, products: creditProducts, isFeedbackOnly };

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
    const outcome = await withLoader(() => bookReturn(part));
    if (outcome === 'signed out') return;
    if (outcome.state !== 'done') return showReturnFailure(outcome, retry);

    const returnId = outcome.result.returnIds?.[0];
    if (returnId) getReturnTrackingStatus(returnId);
    else getCurrentInProgressReturn();
    if (creditProducts.length > 0) setSheet('return submitted');
    else tellAtHome({ showReturnSubmittedModal: true });
  }

  async function submitCredit(retry: () => void) {
    const { cents, failure } = await withLoader(() => sendCredit(creditPart));
    if (failure === 'signed out') return;
    if (failure && cents) tellPartlyCredited(getMonetaryValue(cents));
    else if (failure) showSubmissionFailure(writeFailureText(failure, 'Credit request submission failed'), retry);
    else if (isFeedbackOnly) setSheet('thanks');
    else {
      // A lost network has taken the return with its screens.
      const isReturnLeft = returnProducts.length > 0 && navigationRef.isReady();
      showCredited(getMonetaryValue(cents), { isReturnLeft });
    }
  }

  async function submitBoth(part: ReturnPart, step: Step) {
    const send = () => Promise.all([sendCredit(creditPart), bookReturn(part)]);
    const outcomes = await step(withLoader(async () => (await isSlotAvailable(part.slot)) && send()));
    if (!outcomes) return showSlotGone();
    const [credit, booking] = outcomes;
    const returnFailure = failureOf(booking);
    // One of several deliveries may have been credited.
    if (credit.failure && returnFailure && credit.cents) tellPartlyCredited(getMonetaryValue(credit.cents));
    else if (credit.failure && returnFailure) showBothFailed(failureToTell([credit.failure, returnFailure]));
    else if (returnFailure) showWhatWentThrough('onlyCredit');
    else if (credit.failure) showWhatWentThrough('onlyReturn');
    else if (isFeedbackOnly) tellAtHome({ showReturnSubmittedModal: true });
    else tellAtHome({ showRequestAndReturnSubmittedModal: true, creditAmount: getMonetaryValue(credit.cents) });
  }

  const { send: submit } = useSendOnce(async ({ retry, step }, what: Submitted) => {
    if (what === 'credit') return creditProducts.length > 0 && (await submitCredit(retry));
    const part = returnProducts.length > 0 && checkedReturn();
    if (part) await (what === 'both' ? submitBoth(part, step) : submitReturn(part, retry));
  });

  return { submit, sheet, closeSheet: () => setSheet(undefined) };
}
