import type { SubmitReturnResponse } from 'kad-contracts/returns';
import { ask, getFormattedAmount, safeNavigate, type WriteFailure, writeFailureText } from 'kad-engine';
import { Fonts } from 'kad-ui-library';
import { ReturnValidationErrorType } from '../../../customer/returns/constants';
import { DialogMessage, DialogTitle } from '../../credits/ui/ModalText';
import type { OrderGroupData } from '../selection';

// The dialogs that tell what became of a submission cannot be tapped away.

export function showValueTooLow({ minimumReturnValue, priceFactor }: OrderGroupData) {
  const minimum = getFormattedAmount((minimumReturnValue ?? 0) / (priceFactor ?? 100));
  ask({
    title: 'Your return value is too low',
    message: (
      <DialogMessage>
        Your return must have a total value of at least{' '}
        <DialogMessage fontFamily={Fonts.OpenSansBold700}>{`${minimum} `}</DialogMessage>
        to be submitted.
      </DialogMessage>
    ),
    primary: ['Okay, Got It'],
  });
}

export const showSlotGone = () =>
  ask({
    title: 'Something has changed',
    message: 'The collection slot you selected is no longer available. Please choose another timeslot',
    primary: ['Got it'],
  });

export const showSubmissionFailure = (message: string | undefined, retry: () => void) =>
  ask({
    title: 'Something went wrong',
    message: message || 'Failed to submit return collection. Please try again.',
    primary: ['Try again', retry],
    secondary: ['Cancel'],
    dismissable: false,
  });

/** A refusal brings its own reason. */
export function showReturnFailure(failure: WriteFailure, retry: () => void) {
  const refusal = failure.state === 'refused' ? failure.error : undefined;
  if (refusal?.message === ReturnValidationErrorType.INVALID_TIME_SLOT) return showSlotGone();
  const reply = refusal?.response?.data as (SubmitReturnResponse & { message?: string }) | undefined;
  showSubmissionFailure(writeFailureText(failure, reply?.error?.message ?? reply?.message ?? ''), retry);
}

export const askToCheckReturn = () =>
  ask({
    title: 'Please check your return',
    message: 'It reached us before your last changes, so they may be missing.',
    primary: ['View My Returns', () => safeNavigate('kad-module-rushko-MyReturns')],
    secondary: ['Close'],
  });

export const showCredited = (amount: string, { isReturnLeft }: { isReturnLeft: boolean }) =>
  ask({
    bodyContent: (
      <DialogTitle fontSize={20} textTransform="uppercase">{`You will be credited ${amount} shortly`}</DialogTitle>
    ),
    primary: ["Thanks, I'm Done", () => safeNavigate('kad-module-rushko-Home')],
    secondary: isReturnLeft ? ['Continue Return'] : undefined,
    dismissable: false,
    // The return to go on with is gone with its screens.
    isResult: !isReturnLeft,
  });

const mixedOutcomes = {
  onlyCredit:
    'Your credit request was submitted successfully, but there was an issue with the return collection. You can try submitting the return again.',
  onlyReturn:
    'Your return collection was submitted successfully, but there was an issue with the credit request. You can try submitting the credit request again.',
};

/** For both halves sent together, of which one has failed. */
export const showWhatWentThrough = (outcome: keyof typeof mixedOutcomes) =>
  ask({
    title: 'Partial Success',
    message: mixedOutcomes[outcome],
    primary: ['Got it'],
    dismissable: false,
    isResult: true,
  });

export function showBothFailed(failure?: WriteFailure | 'signed out') {
  if (!failure || failure === 'signed out') return;
  const couldNot = 'Both credit request and return collection failed to submit. You can try submitting them again.';
  const message = writeFailureText(failure, couldNot);
  const title = message === couldNot ? 'Submission Failed' : 'Something went wrong';
  ask({ title, message, primary: ['Got it'], dismissable: false });
}
