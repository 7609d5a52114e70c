import type { BillingInformation } from 'kad-contracts/payments';
import {
  arePromoCodesEnabled,
  ask,
  navigationRef,
  safeNavigate,
  useSendOnce,
  wasNotDone,
  withLoader,
  writeFailureText,
} from 'kad-engine';
import { StyleSheet } from 'react-native';
import { COUPON_ID, SUBSCRIPTION_ITEM_ID } from '../../constants';
import { KS_HOME_COPY } from '../../home/copy';
import { couponIdsForUpdate } from '../../promo-codes/coupons';
import { loyaltyActions } from '../../store';
import { DialogText, ExtraBold } from '../../ui/RichText';
import { ERROR_STATUS } from '../copy';
import { lookUpPlan } from '../lookUpPlan';
import { statusOf } from '../useSubscriptionStatus';
import { paySubscription, reactivateSubscription } from './chargePlan';
import { PopUp2 } from './PopUp2';

type PaymentOutcome = 'paid' | 'signed out' | 'already a member' | 'still running' | { title: string; message: string };

const openLoyaltyHome = () => safeNavigate('module-kudo-savings-Home');

/** Starts the plan, or a cancelled one again, and tells how it went. */
export function usePayNow() {
  const { send: payNow } = useSendOnce(async ({ step }, billing: BillingInformation, promoId?: string) => {
    const outcome = await step(withLoader(() => payForPlan(billing, couponIdsForUpdate([COUPON_ID], promoId))));
    if (outcome === 'signed out' || outcome === 'still running') return;
    if (outcome === 'paid') congratulate();
    else if (outcome === 'already a member') {
      // A link may have opened this page with no loyalty home behind it.
      navigationRef.goBack();
      openLoyaltyHome();
    } else ask({ ...outcome, primary: [KS_HOME_COPY.gotIt], isResult: true });
  });
  return payNow;
}

/** The stored plan may be out of date, and the services would charge a member again: so it is looked up first. */
async function payForPlan(billing: BillingInformation, couponIds: string[]): Promise<PaymentOutcome> {
  const plan = await lookUpPlan();
  if (!plan) return ERROR_STATUS.statusOther;
  const { isActive, isNonRenewing, isCancelled } = statusOf(plan);
  if (isActive) return 'already a member';
  if (isNonRenewing && arePromoCodesEnabled()) return 'still running';

  const pay = isCancelled ? reactivateSubscription : paySubscription;
  const payment = await pay(billing, { subscriptionItemId: SUBSCRIPTION_ITEM_ID, couponIds });
  if (payment === 'signed out') return payment;
  if (payment.state === 'done') return 'paid';
  if (payment.state === 'refused' && payment.error.status === 400) return ERROR_STATUS.status400;
  if (wasNotDone(payment)) return ERROR_STATUS.statusOther;
  return { title: 'Something went wrong', message: writeFailureText(payment) };
}

function congratulate() {
  loyaltyActions().checkoutPromo.clearPromo();
  safeNavigate('kad-module-rushko-Home');
  ask({
    header: <PopUp2 />,
    title: (
      <DialogText role="heading" style={styles.title}>
        <ExtraBold>Congratulations!</ExtraBold>
      </DialogText>
    ),
    bodyContent: (
      <>
        <DialogText>You're ready to save Kudo with</DialogText>
        <DialogText>
          <ExtraBold>UNLIMITED deliveries and so much more!</ExtraBold>
        </DialogText>
      </>
    ),
    primary: ["Let's Go Shopping!"],
    secondary: ['My Kudo Savings', openLoyaltyHome],
    isResult: true,
  });
}

const styles = StyleSheet.create({ title: { fontSize: 20, lineHeight: 28 } });
