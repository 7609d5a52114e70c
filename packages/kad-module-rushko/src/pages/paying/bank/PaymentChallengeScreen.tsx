/*
 * Shows the bank's challenge page and decides when to leave it. Three things can end the wait: the
 * page's completion message, a fatal page error if the flag allows it, or a re-check of the
 * payment, which runs on a timer and when the app becomes active again. Leaving by message or
 * error goes through one `useSendOnce`, whose state also stops the timer and the clean-up for
 * "back".
 */
import { useIsFocused } from '@react-navigation/native';
import { type ScreenProps, useSendOnce, useStoreState } from 'kad-engine';
import { useEffect, useEffectEvent, useRef } from 'react';
import { PAYMENT_FALLBACK_INTERVAL } from '../../../constants';
import { PaymentsWebviewMessageTypes } from '../../../customer/payments/constants';
import { tellPaymentNotStarted, tellPaymentUnconfirmed } from '../../../customer/payments/messages';
import { paymentOwner } from '../../../customer/payments/owners';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { BankPage } from './BankPage';
import { useWebviewFatalErrorHandler } from './useWebviewFatalErrorHandler';

/** The bank's page in the second payment flow. It may fail to tell when it is done, so the payment is re-checked too. */
export function PaymentChallengeScreen({ route, navigation }: ScreenProps<'kad-module-rushko-PaymentChallengeScreen'>) {
  const challenge = route.params;
  const payment = paymentOwner(challenge, 'challenge');
  const isFocused = useIsFocused();
  const isActive = useStoreState((state) => state.appInfo.appStatus === 'active');

  // Once the page has shown, the customer may have approved the payment before it failed.
  const hasShown = useRef<boolean>(undefined);
  // The first outcome is kept, so a later load or error does not change it.
  function keepFirstOutcome(isShown: boolean) {
    if (hasShown.current === undefined) hasShown.current = isShown;
  }
  const {
    send: leave,
    isSending,
    isSent,
  } = useSendOnce(async (_attempt, hasPageFailed: boolean) => {
    // A page that failed before it showed is reported before leaving. One that failed afterwards
    // is reported only if leaving did not bring a result.
    if (hasPageFailed && !hasShown.current) tellPaymentNotStarted();
    const isResultKnown = await payment.leave(challenge, { hasPageFailed, isInFront: navigation.isFocused });
    if (hasPageFailed && hasShown.current && !isResultKnown) tellPaymentUnconfirmed();
    return true;
  });
  const errorHandler = useWebviewFatalErrorHandler(() => {
    if (isUserFeatureFlagEnabled(FeatureFlagKey.NavToHomeOnWebViewError)) leave(true);
  });

  const recheck = useEffectEvent(() => payment.recheck(challenge, navigation.isFocused));
  // Re-checks stop as soon as leaving begins, or when another screen is in front.
  const isWaiting = isFocused && !isSending && !isSent;
  const wasAway = useRef(false);
  // A change of `isActive` runs this again and restarts the timer. `wasAway` keeps the first run
  // from re-checking at once.
  useEffect(() => {
    if (!isWaiting) return;
    // The customer may come back from the bank's app.
    if (isActive && wasAway.current) recheck();
    wasAway.current = !isActive;
    const poll = setInterval(() => recheck(), PAYMENT_FALLBACK_INTERVAL);
    return () => clearInterval(poll);
  }, [isWaiting, isActive]);

  // Runs on unmount and skips a payment that is already being left. As an effect event it reads
  // the latest send state; a plain closure in the effect below would keep that of the first
  // render.
  const turnBack = useEffectEvent(() => {
    if (!isSending && !isSent) payment.abandon(challenge);
  });
  useEffect(() => () => turnBack(), []);

  return (
    <BankPage
      {...errorHandler}
      onLoadEnd={() => keepFirstOutcome(true)}
      onError={(error) => {
        // `onLoadEnd` follows this too.
        keepFirstOutcome(false);
        errorHandler.onError(error);
      }}
      source={{ uri: challenge.challengeCompletionUrl }}
      onMessage={(text) => {
        // Other messages are ignored, and so is this one while the app is not active; the re-check
        // then has to find the result.
        if (isActive && text === PaymentsWebviewMessageTypes.PaymentChallengeCompleted) leave(false);
      }}
    />
  );
}
