import { mayHaveBeenCarriedOut, rememberCustomer, useSendOnce, withLoader } from 'kad-engine';
import { formatDate, getDayWithOrdinal, getNumberWithOrdinal } from '../../format/dates';
import { currentSession } from '../../profile';
import { DialogText, ExtraBold } from '../../ui/RichText';
import { BillingDateApi } from '../api';
import { lookUpPlan, storedPlan } from '../lookUpPlan';
import { askAboutPlan } from '../planDialog';
import { subscriptionOf } from '../useSubscriptionStatus';

const refusals = new Map<number | undefined, string>([
  [411, 'You cannot change your billing date in the first month.'],
  [412, 'You can only change your billing date once every 90 days.'],
]);
const OTHER_REFUSAL =
  'We were unable to change your billing date. Please check your payment method or try again later.';

/** Moves the billing to another day of the month, and tells how it went. */
export function useBillingDateFlow() {
  const { send: moveBillingDay } = useSendOnce(async (_attempt, day: number) => {
    const isSameCustomer = rememberCustomer();
    const { response, newDate } = await withLoader(() => sendBillingDay(day));
    if (!isSameCustomer()) return;
    if (response.ok || newDate) return tellNewDate(day, newDate);
    askAboutPlan({
      title: 'Billing date cannot be changed',
      message: refusals.get(response.error?.status) ?? OTHER_REFUSAL,
      primary: ['Got it'],
    });
  });
  return moveBillingDay;
}

/** `newDate` is there when the reloaded plan shows the change. */
async function sendBillingDay(day: number) {
  const formerDate = subscriptionOf(storedPlan())?.nextBillingAt;
  const response = await BillingDateApi.changeBillingDate(currentSession().customerId, day);
  const plan = response.ok || mayHaveBeenCarriedOut(response) ? await lookUpPlan() : undefined;
  const date = subscriptionOf(plan)?.nextBillingAt;
  return { response, newDate: date === formerDate ? undefined : date };
}

function tellNewDate(chosenDay: number, newDate?: string) {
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
