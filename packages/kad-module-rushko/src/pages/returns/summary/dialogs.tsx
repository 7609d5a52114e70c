import { ask, getFormattedAmount, safeNavigate } from 'kad-engine';
import { Fonts } from 'kad-ui-library';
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

export const showCredited = (amount: string, { isReturnLeft }: { isReturnLeft: boolean }) =>
  ask({
    bodyContent: (
      <DialogTitle fontSize={20} textTransform="uppercase">{`You will be credited ${amount} shortly`}</DialogTitle>
    ),
    primary: ["Thanks, I'm Done", () => safeNavigate('kad-module-rushko-Home')],
    secondary: isReturnLeft ? ['Continue Return'] : undefined,
    dismissable: false,
  });

const mixedOutcomes = {
  onlyCredit: {
    title: 'Partial Success',
    message:
      'Your credit request was submitted successfully, but there was an issue with the return collection. You can try submitting the return again.',
  },
  onlyReturn: {
    title: 'Partial Success',
    message:
      'Your return collection was submitted successfully, but there was an issue with the credit request. You can try submitting the credit request again.',
  },
  neither: {
    title: 'Submission Failed',
    message: 'Both credit request and return collection failed to submit. You can try submitting them again.',
  },
};

/** For both halves sent together, of which at least one has failed. */
export const showWhatWentThrough = (outcome: keyof typeof mixedOutcomes) =>
  ask({ ...mixedOutcomes[outcome], primary: ['Got it'], dismissable: false });
