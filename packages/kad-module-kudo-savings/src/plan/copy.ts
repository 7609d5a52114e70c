/*
 * Holds fixed wording for the plan's dialogs, toasts and sign-up page as read-only constants. The
 * text is plain except for the wallet toast, which has the monthly price built in when the module
 * loads.
 */
import { KS_PLUS_MONTHLY_PRICE } from '../constants';

/** A failed payment: `status400` when the card was refused, `statusOther` for everything else. */
export const ERROR_STATUS = {
  status400: {
    title: 'We couldn’t charge your card. Please check your payment details and try again.',
    message: 'We had a slight issue on our end. Please submit your payment again in a few minutes.',
  },
  statusOther: { title: 'Your payment method has failed', message: 'Something has gone wrong' },
} as const;

/**
 * The texts that end in "on" or "until" are left open: the callers append a space and a formatted
 * date. A rewording has to keep the place for the date at the end.
 */
export const KS_PLUS_STOP_PLAN_COPY = {
  inactiveToast: `${KS_PLUS_MONTHLY_PRICE} added to your wallet`,
  inactiveToastTitle: 'Your plan is inactive',
  openWalletCta: 'Open Wallet',
  scheduledEndToast: 'Your plan is scheduled to end on',
  cannotReactivateTitle: 'You cannot reactivate your subscription at this time',
  cannotReactivateBenefits: 'Not to worry, your benefits are still active until',
  cannotReactivateRetry: 'Please try to reactivate on',
} as const;

/**
 * The old price, the savings and the limits are plain text and are not derived from the monthly
 * price, so a change of that price leaves them as they are.
 */
export const KS_PLUS_SIGNUP_COPY = {
  launchOffer: 'Launch offer only',
  wasPrice: 'R149',
  perMonth: 'Per month',
  saveUpTo: 'Save up to',
  monthlySavings: 'R450',
  startSaving: 'Start Saving!',
  termsConditions: 'Terms & Conditions',
  freeDeliveriesTitle: 'Unlimited free deliveries',
  freeDeliveriesSubtitle: 'R350 minimum spend per delivery',
  inStoreDiscountTitle: 'Save 10% Kudo In-Store',
  inStoreDiscountSubtitle: 'Max R200 savings once per month',
  personalisedOffersTitle: '2x personalised offers',
  personalisedOffersSubtitle: 'Available in-app and in-store',
  moneyBackTitle: '100% money-back guarantee',
  moneyBackSubtitle: 'Full refund if you cancel within the first 30 days',
} as const;
