/*
 * Requests a payout of credit and tells the customer how it went, along one of two paths chosen by
 * a feature flag. Without the flag, the answer to the request is itself the result. With it, the
 * request only opens a wait: an event normally brings the result, and a countdown reads the
 * account instead if none comes. Both paths separate a refund that surely failed from one whose
 * fate is unclear, so that nobody is told of a failure while money may be on its way.
 */
import type { PaymentMethod } from 'kad-contracts/payments';
import { ask, showToast, ToastyType, withLoader } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { reportFailedWrite } from '../../../api/reportFailure';
import { retrieveUserAccount } from '../../../customer/payments/account';
import { isPaidOut, requestRefund, requestRefundV2 } from '../../../customer/payments/api';
import type { CreditGroupTypes } from '../../../customer/payments/constants';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { startPaymentCountdown, withPaymentWait } from '../../../customer/payments/paymentWait';
import { buildV2RefundPayload, resolvePaymentMethodIdentifier } from '../../../customer/payments/rules/refunds';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled, selectUserIdentifier } from '../../../session/selectors';
import { deliveryState } from '../../../store';
import { callHelpCentre } from '../../../ui/callHelpCentre';
import { BoldMarkdownStyledText } from '../../../ui/text/BoldMarkdownStyledText';

const { WalletRefund } = PaymentsFallbackTimerKey;

/**
 * Reads the flag at the moment of the call and is no hook, so plain functions such as the loader
 * of refund methods can use it too.
 */
export const hasV2Refunds = () => isUserFeatureFlagEnabled(FeatureFlagKey.EnableV2PaymentsRefunds);

/**
 * The amount is text for the dialog only. Neither request carries it; they name just the credit
 * type and where the money goes.
 */
interface Refund {
  method: PaymentMethod;
  selectedCreditType: CreditGroupTypes;
  refundAmount: string;
  /** Returns to the wallet. */
  leave(): void;
}

/** Pays one kind of credit out, and tells how it went. */
export const refundToBank = (refund: Refund) => (hasV2Refunds() ? refundByEvent(refund) : refundAtOnce(refund));

async function refundAtOnce({ method, selectedCreditType: creditType, refundAmount, leave }: Refund) {
  const card = { cardToken: resolvePaymentMethodIdentifier(method) ?? '', cardSecurityCode: '' };
  const outcome = await withLoader(() => requestRefund({ ...card, creditType }));
  // Someone who was signed out meanwhile gets no message, and the page is not left from here.
  if (outcome === 'signed out') return;
  if (outcome.state !== 'done') reportFailedWrite(outcome, 'Failed to request a refund');
  // The wallet must not offer credit that has been paid out.
  retrieveUserAccount();
  // A refusal, or an outcome marked as missing, counts as failed. Any other outcome that is not
  // done leaves open whether the refund went through, so the customer hears that it is still being
  // confirmed. The account reload above is not awaited and holds up neither the message nor the
  // return to the wallet.
  if (outcome.state === 'done') tellSubmitted(refundAmount);
  else if (outcome.state === 'refused' || outcome.isMissing) tellFailed();
  else tellUnconfirmed();
  leave();
}

/** The event tells the result and leaves the screen by itself. */
function refundByEvent({ method, selectedCreditType, refundAmount, leave }: Refund) {
  // The payload can come back empty. No request is sent then, and the flow ends at the failure
  // message below.
  const payload = buildV2RefundPayload(selectUserIdentifier(deliveryState()) ?? '', selectedCreditType, method);

  // Runs when the countdown ends. The event can still arrive while the account is being fetched,
  // so the wait is checked again afterwards; without that check the customer could be told twice
  // and taken back twice.
  const endWithoutEvent = async (isAwaited: () => boolean) => {
    const { result } = await retrieveUserAccount();
    if (!isAwaited()) return;
    leave();
    if (isPaidOut(result?.account, selectedCreditType)) tellSubmitted(refundAmount);
    else tellUnconfirmed();
  };

  return withPaymentWait(WalletRefund, async (isAwaited) => {
    const outcome = payload && (await requestRefundV2(payload));
    // If the wait is over by now, the event came before the answer to the request and has already
    // told the result.
    if (outcome === 'signed out' || !isAwaited()) return;
    if (outcome && outcome.state !== 'done') reportFailedWrite(outcome, 'Failed to request a refund');
    // Not only a request that is done starts the countdown, but also one that ended unclearly,
    // since the refund may still be carried out. Only a refusal or a missing payload falls through
    // to the failure message.
    if (outcome && outcome.state !== 'refused') return startPaymentCountdown(WalletRefund, endWithoutEvent);
    tellFailed();
    leave();
  });
}

const tellUnconfirmed = () =>
  showToast({ type: ToastyType.Info, message: "We're still confirming your refund.", toastyTimer: 5000 });

/**
 * The amount arrives formatted, for instance as R99.00, and the asterisks around it mark it as
 * bold.
 */
function tellSubmitted(amount: string) {
  ask({
    title: 'Bank refund submitted',
    bodyContent: (
      <BoldMarkdownStyledText
        text={`We have instructed your bank to process the refund of *${amount}*. It may take 3-5 working days to reflect in your account depending on your bank.`}
        fontColor={theme.colors.greyLight}
        style={{ marginHorizontal: theme.margin }}
      />
    ),
    primary: ['Okay, got it'],
    isResult: true,
  });
}

function tellFailed() {
  ask({
    title: 'Something went wrong',
    message:
      'We have tried contacting your bank to request a refund, but something has gone wrong. Please contact our Help Centre for further support. We apologise for the inconvenience.',
    primary: ['Call Us', callHelpCentre],
    secondary: ['Close'],
    isResult: true,
  });
}
