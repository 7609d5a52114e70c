/*
 * Sends a change of the billing day behind a loader and reports the outcome in the plan dialog.
 * After a successful write the plan is reloaded, so that the success text can name the next
 * payment date. Failures skip the reload and are turned into a title and a reason.
 */
import { useWrite, type WriteFailure, type WriteOutcome, wasNotDone, withLoader, writeFailureText } from 'kad-engine';
import { formatDate, getDayWithOrdinal, getNumberWithOrdinal } from '../../format/dates';
import { currentSession } from '../../profile';
import { DialogText, ExtraBold } from '../../ui/RichText';
import { changeBillingDay, isBilledOn } from '../api';
import { lookUpPlan } from '../lookUpPlan';
import { askAboutPlan } from '../planDialog';
import { subscriptionOf } from '../useSubscriptionStatus';

/**
 * Keyed by the status of the refusal. The key type admits undefined so that an error without a
 * status can be looked up too; it finds nothing and gets the general text.
 */
const refusals = new Map<number | undefined, string>([
  [411, 'You cannot change your billing date in the first month.'],
  [412, 'You can only change your billing date once every 90 days.'],
]);
const OTHER_REFUSAL =
  'We were unable to change your billing date. Please check your payment method or try again later.';

/** Moves the billing to another day of the month, and tells how it went. */
export function useBillingDateFlow() {
  const { send } = useWrite((day: number) => withLoader(() => changeDay(day)), {
    done: tellNewDate,
    // The title separates a change that surely was not made from the other failures, where a flat
    // "cannot be changed" would claim too much.
    failed: (failure) =>
      askAboutPlan({
        title: wasNotDone(failure) ? 'Billing date cannot be changed' : 'Something went wrong',
        message: reasonOf(failure),
        primary: ['Got it'],
      }),
  });
  return send;
}

/** The result is the next billing, unless the reloaded plan does not show it. */
async function changeDay(day: number): Promise<WriteOutcome<string | undefined>> {
  const outcome = await changeBillingDay({ uid: currentSession().customerId, day });
  // Outcomes other than done go back unchanged and without a reload. The signed-out case is a bare
  // string, so it is ruled out before the state is read.
  if (outcome === 'signed out' || outcome.state !== 'done') return outcome;
  const plan = await lookUpPlan();
  // If day 15 was sent and the reloaded plan is billed on 15, its next billing date is the result.
  // Otherwise the result is undefined although the write is done, and the dialog names just the
  // 15th, without a payment date that could be out of date.
  return { ...outcome, result: isBilledOn(plan, day) ? subscriptionOf(plan)?.nextBillingAt : undefined };
}

/**
 * A refusal with status 411 gives the first-month text. A refusal with an unlisted status, or
 * another kind of failure, falls through to the engine's text, which is given the general refusal
 * to work with.
 */
const reasonOf = (failure: WriteFailure) =>
  (failure.state === 'refused' && refusals.get(failure.error.status)) || writeFailureText(failure, OTHER_REFUSAL);

function tellNewDate(newDate: string | undefined, chosenDay: number) {
  askAboutPlan({
    title: 'Your billing date was successfully updated',
    bodyContent: (
      <DialogText>
        {'Your new payment date has changed to the\n'}
        <ExtraBold>
          {newDate
            ? `${getDayWithOrdinal(newDate)} of every month. Your next payment would be on ${formatDate(newDate)}.`
            : `${getNumberWithOrdinal(chosenDay)} of every month.`}
        </ExtraBold>
      </DialogText>
    ),
    primary: ['Got It'],
  });
}
