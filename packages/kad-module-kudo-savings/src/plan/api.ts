import { addMonths } from 'date-fns/addMonths';
import { setDate } from 'date-fns/setDate';
import type { BillingInformation } from 'kad-contracts/payments';
import type { PaidTier, PaymentCardsResponse } from 'kad-contracts/plan';
import {
  type APICall,
  arePromoCodesEnabled,
  defineWrite,
  formatDateAs,
  loadEntitlements,
  lookIn,
  makeApiCall,
  writeCall,
} from 'kad-engine';
import { INSTORE_DISCOUNT_NAME, MODULE_ID } from '../constants';
import { formatStringToDate } from '../format/dates';
import { currentSession, getUserProfileState } from '../profile';
import * as services from '../services';
import { loadPlan } from './lookUpPlan';
import { statusOf, subscriptionOf } from './useSubscriptionStatus';

/** With promo codes the plan lives on the back end for the front end, without them on the identity gateway. */
type Twins = readonly [bff: string, gateway: string];

const ENTITLEMENTS: Twins = [services.KSPLUS_ENTITLEMENTS, services.ENTITLEMENTS];
const BILLING: Twins = [services.BILLING_INFORMATION, services.LEGACY_BILLING_INFORMATION];
const CANCEL: Twins = [services.CANCEL_SUBSCRIPTION, services.LEGACY_CANCEL_SUBSCRIPTION];
const REGISTER: Twins = [services.PAY_SUBSCRIPTION, services.LEGACY_PAY_SUBSCRIPTION];
const ADD: Twins = [services.KSPLUS_ADD, services.LEGACY_KSPLUS_ADD];

function writeToTwin(
  method: APICall['method'],
  [bff, gateway]: Twins,
  { query = {}, data }: { query?: Record<string, string>; data?: object },
) {
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return writeCall({
    method,
    url: (arePromoCodesEnabled() ? bff : gateway) + (pairs.length ? `?${pairs.join('&')}` : ''),
    moduleId: MODULE_ID,
    headers: arePromoCodesEnabled()
      ? services.buildKsPlusBffHeaders(currentSession().accessToken)
      : services.clientTokenHeaders(),
    customHeaders: services.loyaltyKey,
    data,
  });
}

export interface PlanOrder {
  subscriptionItemId: string;
  couponIds: string[];
}

/** The gateway takes one coupon only. */
const orderBody = ({ subscriptionItemId, couponIds }: PlanOrder) =>
  arePromoCodesEnabled() ? { subscriptionItemId, couponIds } : { subscriptionItemId, couponId: couponIds[0] ?? '' };

const lookAtPlan = (isSo: (plan: PaidTier) => boolean) => lookIn(loadPlan(), isSo);

interface PlanPayment {
  uid: string;
  billing: BillingInformation;
  order: PlanOrder;
}

// The services charge the card each time, also for a plan that is running.

export const startPlan = defineWrite({
  subject: ({ uid }: PlanPayment) => uid,
  send: ({ uid, billing, order }) => writeToTwin('POST', REGISTER, { data: { uid, ...billing, ...orderBody(order) } }),
  rememberedAs: 'startPlan',
  look: () => lookAtPlan((plan) => statusOf(plan).isActive),
});

/** Bills the card on file. */
export const reactivatePlan = defineWrite({
  subject: ({ uid }: Omit<PlanPayment, 'billing'>) => uid,
  send: ({ uid, order }) => writeToTwin('POST', ADD, { data: { uid, ...orderBody(order) } }),
  rememberedAs: 'reactivatePlan',
  look: () => lookAtPlan((plan) => statusOf(plan).isActive),
});

export const billCard = defineWrite({
  subject: ({ uid }: Omit<PlanPayment, 'order'>) => uid,
  send: ({ uid, billing }) => writeToTwin('PATCH', BILLING, { query: { uid }, data: billing }),
  rememberedAs: 'billCard',
  look: ({ billing }) => lookAtPlan(({ paymentMethod }) => paymentMethod?.token === billing.paymentCardToken),
});

interface Stop {
  uid: string;
  subscriptionId: string;
}

export const stopPlan = defineWrite({
  subject: ({ subscriptionId }: Stop) => subscriptionId,
  send: (query) => writeToTwin('PATCH', CANCEL, { query: { ...query } }),
  rememberedAs: 'stopPlan',
  look: () => lookAtPlan((plan) => !statusOf(plan).isActive),
});

/** This day of next month; a day that the month lacks runs on into the following one. */
const termEndOn = (day: number) => formatDateAs(setDate(addMonths(new Date(), 1), day), 'yyyy-MM-dd');

export const isBilledOn = (plan: PaidTier | undefined, day: number) =>
  formatStringToDate(subscriptionOf(plan)?.nextBillingAt) === termEndOn(day);

interface BillingDay {
  uid: string;
  /** Of the month. */
  day: number;
}

export const changeBillingDay = defineWrite({
  subject: ({ uid }: BillingDay) => uid,
  send: ({ uid, day }) => writeToTwin('PATCH', BILLING, { query: { uid }, data: { termEndDate: termEndOn(day) } }),
  rememberedAs: 'changeBillingDay',
  look: ({ day }) => lookAtPlan((plan) => isBilledOn(plan, day)),
});

interface DiscountSwitch {
  uid: string;
  enable: boolean;
}

export const switchInstoreDiscount = defineWrite({
  subject: ({ uid }: DiscountSwitch) => uid,
  send: ({ uid, enable }) =>
    writeToTwin('POST', ENTITLEMENTS, { data: { uid, entitlementName: INSTORE_DISCOUNT_NAME, enable } }),
  look: ({ enable }) =>
    lookIn(loadEntitlements(), (entitlements) => {
      const discount = Object.values(entitlements).find((each) => each.entitlementName === INSTORE_DISCOUNT_NAME);
      return Boolean(discount?.enable) === enable;
    }),
});

export const PaymentCards = {
  getPaymentCards: () =>
    makeApiCall<PaymentCardsResponse>({
      method: 'GET',
      url: services.GET_PAYMENT_CARDS,
      moduleId: MODULE_ID,
      headers: { access_token: currentSession().accessToken },
      customHeaders: services.loyaltyKey,
    }),
};

/** Names a saved card as the one to bill. */
export function billingInformationFor(mongoUserId: string, cardToken: string): BillingInformation {
  const { email, mobileNumber } = getUserProfileState() ?? {};
  return { email: email ?? '', mobileNumber: mobileNumber ?? '', paymentCardToken: `${mongoUserId}/${cardToken}` };
}
