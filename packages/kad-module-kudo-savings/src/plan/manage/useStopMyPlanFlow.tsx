/*
 * Asks whether the plan should really stop, stops it behind a loader and tells the result. The
 * write reloads the plan before it finishes, because the closing message is chosen from the status
 * in the store. With the promo codes flag on, the customer goes to the home screen and sees a
 * refund, an end date or a farewell; with it off, the farewell is shown in place.
 */
import {
  announceMessage,
  ButtonVariant,
  safeNavigate,
  showToast,
  ToastyType,
  useWrite,
  type WriteOutcome,
  withLoader,
} from 'kad-engine';
import { StyleSheet, View } from 'react-native';
import { FeatureFlags } from '../../constants';
import { formatDate } from '../../format/dates';
import { currentSession, getUserProfileState, useCustomerFlag } from '../../profile';
import { Bold, DialogText, ExtraBold, RichText } from '../../ui/RichText';
import { stopPlan } from '../api';
import { KS_PLUS_STOP_PLAN_COPY } from '../copy';
import { lookUpPlan, storedPlan } from '../lookUpPlan';
import { askAboutPlan } from '../planDialog';
import { statusOf, subscriptionOf } from '../useSubscriptionStatus';

const OUTCOME_TOAST_MS = 5000;
const FAREWELL = 'We’re sorry to see you go...';

/** Asks, stops the plan and tells what has become of it. */
export function useStopMyPlanFlow() {
  const hasPromoCodes = useCustomerFlag(FeatureFlags.EnablePromoCodes);
  // No handler for failures is given here, so this flow adds no wording of its own for them.
  const { send: stop } = useWrite(() => withLoader(stopMyPlan), {
    done(isStoppedNow) {
      if (!hasPromoCodes) return sayFarewell();
      safeNavigate('module-kudo-savings-Home');
      tellOutcome(isStoppedNow);
    },
  });

  const handleStopMyPlan = () => {
    // Read from the store at the press, so the check and the end date in the question reflect the
    // plan as it is then.
    const { isActive, subscription } = statusOf(storedPlan());
    // With the flag on, a press does nothing for a plan that is not active. With it off, the
    // question is asked whatever the status is.
    if (hasPromoCodes && !isActive) return;
    const firstName = getUserProfileState()?.firstName;
    askAboutPlan({
      title: firstName ? `We’ll miss you, ${firstName}!` : 'We’ll miss you!',
      bodyContent: <Consequences termEnd={subscription?.currentTermEnd} />,
      primary: ['Stop My Plan', stop],
      secondary: ["Don't Stop My Plan"],
    });
  };

  return { handleStopMyPlan };
}

/**
 * Afterwards the store holds the new status, unless the reload has failed. The result is false for a plan that was only
 * found stopped: it may have ended by itself, without a refund.
 */
async function stopMyPlan(): Promise<WriteOutcome<boolean>> {
  const subscriptionId = subscriptionOf(storedPlan())?.subscriptionId ?? '';
  const outcome = await stopPlan({ uid: currentSession().customerId, subscriptionId });
  if (outcome === 'signed out' || outcome.state !== 'done') return outcome;
  // Awaited for its effect on the store, not for its value: tellOutcome reads the status from
  // there right afterwards and would otherwise see the plan as it was before the stop.
  await lookUpPlan();
  return { ...outcome, result: !outcome.isFound };
}

/**
 * The refund paragraph always shows, while the one about remaining benefits needs an end date to
 * name and is left out without it.
 */
function Consequences({ termEnd }: { termEnd?: string }) {
  return (
    <View style={styles.paragraphs}>
      <DialogText style={styles.paragraph}>
        If you’re stopping your plan within the first 30 days, we’ll refund your wallet and deactivate your benefits
        immediately.
      </DialogText>
      {termEnd ? (
        <DialogText style={styles.paragraph}>
          {'If you’re no longer within the first 30 days, your benefits will remain active until \n'}
          <Bold>{formatDate(termEnd)}</Bold>
        </DialogText>
      ) : null}
    </View>
  );
}

function tellOutcome(isStoppedNow: boolean) {
  const { isCancelled, scheduledCancellationDate } = statusOf(storedPlan());
  // The order matters. A refund is announced when the plan is cancelled and this request did the
  // stopping; a cancelled plan that was merely found stopped moves on to the next checks. With a
  // scheduled date the toast names it, and without one, as after a failed reload of a plan that
  // had no such date, the neutral farewell is shown.
  if (isCancelled && isStoppedNow) return tellOfRefund();
  if (!scheduledCancellationDate) return sayFarewell();
  showToast({
    type: ToastyType.Success,
    message: `${KS_PLUS_STOP_PLAN_COPY.scheduledEndToast} ${formatDate(scheduledCancellationDate)}`,
    hasDismissButton: true,
    toastyTimer: OUTCOME_TOAST_MS,
  });
}

function tellOfRefund() {
  const { inactiveToastTitle, inactiveToast, openWalletCta } = KS_PLUS_STOP_PLAN_COPY;
  showToast({
    type: ToastyType.None,
    message: (
      <RichText>
        {`${inactiveToastTitle}\n`}
        <ExtraBold>{inactiveToast}</ExtraBold>
      </RichText>
    ),
    primaryActionTitle: openWalletCta,
    primaryActionButtonVariant: ButtonVariant.PrimaryAction,
    primaryAction: () => safeNavigate('kad-module-rushko-WalletBalance'),
    toastyTimer: OUTCOME_TOAST_MS,
  });
  // The toast's message is an element, so the same words are announced separately as plain text.
  announceMessage(`${inactiveToastTitle}. ${inactiveToast}`, false);
}

function sayFarewell() {
  const message = (
    <RichText>
      <Bold>{FAREWELL}</Bold>
    </RichText>
  );
  showToast({ type: ToastyType.Success, message });
  announceMessage(FAREWELL, false);
}

const styles = StyleSheet.create({
  paragraphs: { gap: 10 },
  paragraph: { fontSize: 16 },
});
