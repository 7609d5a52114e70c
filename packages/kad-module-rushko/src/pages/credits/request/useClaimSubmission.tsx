import { ask, safeNavigate, useSendOnce, type WriteFailure, withLoader, writeFailureText } from 'kad-engine';
import { useState } from 'react';
import { deliveryActions } from '../../../store';
import { getMonetaryValue } from '../../../text/money';
import type { CreditRequestItem } from '../slice';
import { DialogTitle } from '../ui/ModalText';
import { claimCredits, giveFeedback } from './submission';

export const leaveForHome = () => safeNavigate('kad-module-rushko-Home', { clearCreditRequestState: true });

/** Sends the items as a claim or as feedback, and tells what came of it. What went through leaves the request. */
export function useClaimSubmission(items: CreditRequestItem[], isFeedback: boolean) {
  const [isThanked, setIsThanked] = useState(false);
  const { send: submit } = useSendOnce(async ({ retry }) => {
    if (!isFeedback) await claimAndTell(items, retry);
    else if (await giveFeedbackAndTell(items, retry)) setIsThanked(true);
  });
  return { submit, isThanked, closeThanks: () => setIsThanked(false) };
}

/** True when nothing is left to send. */
async function giveFeedbackAndTell(items: CreditRequestItem[], retry: () => void) {
  const { accepted, failure } = await withLoader(() => giveFeedback(items));
  if (failure === 'signed out') return false;
  const left = items.filter((item) => !accepted.includes(item));
  if (accepted.length) deliveryActions().creditRequest.updateCreditRequestItems(left);
  if (failure) tellFailure(failure, retry);
  return !failure;
}

async function claimAndTell(items: CreditRequestItem[], retry: () => void) {
  const { credited, cents, failure } = await withLoader(() => claimCredits(items));
  if (failure === 'signed out') return;
  if (failure && !cents) return tellFailure(failure, retry);
  deliveryActions().creditRequest.markItemsCredited(credited);

  const amount = getMonetaryValue(cents);
  if (failure) return tellPartlyCredited(amount);
  ask({
    title: (
      <DialogTitle fontSize={20} textTransform="uppercase">
        You will be credited {amount} shortly
      </DialogTitle>
    ),
    primary: ['Got It', leaveForHome],
    dismissable: false,
    isResult: true,
  });
}

export const tellPartlyCredited = (amount: string) =>
  ask({
    title: 'Partial Success',
    message: `${amount} will be credited shortly, but there was an issue with the rest of your request. You can try submitting it again.`,
    primary: ['Got it'],
    dismissable: false,
    isResult: true,
  });

const tellFailure = (failure: WriteFailure, retry: () => void) =>
  ask({
    title: 'Something went wrong',
    message: writeFailureText(failure, "We couldn't submit your request. Please try again."),
    primary: ['Try again', retry],
    secondary: ['Cancel'],
    dismissable: false,
  });
