import { ask, rememberCustomer, safeNavigate, useSendOnce, withLoader } from 'kad-engine';
import { useState } from 'react';
import { deliveryActions } from '../../../store';
import { getMonetaryValue } from '../../../text/money';
import type { CreditRequestItem } from '../slice';
import { DialogTitle } from '../ui/ModalText';
import { submitCreditRequest, submitCreditRequestUserFeedback } from './submission';

export const leaveForHome = () => safeNavigate('kad-module-rushko-Home', { clearCreditRequestState: true });

/** Sends the items as a claim or as feedback, and tells what came of it. What went through leaves the request. */
export function useClaimSubmission(items: CreditRequestItem[], isFeedback: boolean) {
  const [isThanked, setIsThanked] = useState(false);

  const { send: submit } = useSendOnce(async ({ retry }) => {
    const isSameCustomer = rememberCustomer();
    const isTaken = isFeedback ? await sendFeedback(items) : await sendClaim(items);
    if (!isSameCustomer()) return;
    if (!isTaken) tellFailure(retry);
    else if (isFeedback) setIsThanked(true);
  });

  return { submit, isThanked, closeThanks: () => setIsThanked(false) };
}

/** False when some are left to send again. */
async function sendFeedback(items: CreditRequestItem[]) {
  const accepted = await withLoader(() => submitCreditRequestUserFeedback(items));
  const left = items.filter((item) => !accepted.includes(item));
  if (accepted.length) deliveryActions().creditRequest.updateCreditRequestItems(left);
  return !left.length;
}

/** False when nothing was credited. */
async function sendClaim(items: CreditRequestItem[]) {
  const { credited, totalAmountCredited, failedOrderIds } = await withLoader(() => submitCreditRequest(items));
  if (!credited.length) return false;
  deliveryActions().creditRequest.markItemsCredited(credited);

  const amount = getMonetaryValue(totalAmountCredited);
  if (failedOrderIds.length) {
    ask({
      title: 'Partial Success',
      message: `${amount} will be credited shortly, but there was an issue with the rest of your request. You can try submitting it again.`,
      primary: ['Got it'],
      dismissable: false,
    });
  } else {
    ask({
      title: (
        <DialogTitle fontSize={20} textTransform="uppercase">
          You will be credited {amount} shortly
        </DialogTitle>
      ),
      primary: ['Got It', leaveForHome],
      dismissable: false,
    });
  }
  return true;
}

const tellFailure = (retry: () => void) =>
  ask({
    title: 'Something went wrong',
    message: "We couldn't submit your request. Please try again.",
    primary: ['Try again', retry],
    secondary: ['Cancel'],
    dismissable: false,
  });
