import { addMonths } from 'date-fns/addMonths';
import { setDate } from 'date-fns/setDate';
import type { BillingInformation } from 'kad-contracts/payments';
import type { PaymentCardsResponse } from 'kad-contracts/plan';
import { type APICall, formatDateAs, hasPromoCodes, makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { currentSession, getUserProfileState } from '../profile';
import * as services from '../services';

/** With promo codes the plan lives on the back end for the front end, without them on the identity gateway. */
type Twins = readonly [bff: string, gateway: string];

const ENTITLEMENTS: Twins = [services.KSPLUS_ENTITLEMENTS, services.ENTITLEMENTS];
const BILLING: Twins = [services.BILLING_INFORMATION, services.LEGACY_BILLING_INFORMATION];
const CANCEL: Twins = [services.CANCEL_SUBSCRIPTION, services.LEGACY_CANCEL_SUBSCRIPTION];
const REGISTER: Twins = [services.PAY_SUBSCRIPTION, services.LEGACY_PAY_SUBSCRIPTION];
const ADD: Twins = [services.KSPLUS_ADD, services.LEGACY_KSPLUS_ADD];

function callTwin(
  method: APICall['method'],
  [bff, gateway]: Twins,
  { query = {}, data }: { query?: Record<string, string>; data?: object },
) {
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return makeApiCall({
    method,
    url: (hasPromoCodes() ? bff : gateway) + (pairs.length ? `?${pairs.join('&')}` : ''),
    moduleId: MODULE_ID,
    headers: hasPromoCodes()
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
  hasPromoCodes() ? { subscriptionItemId, couponIds } : { subscriptionItemId, couponId: couponIds[0] ?? '' };

const updateBillingInfo = (uid: string, billing: BillingInformation) =>
  callTwin('PATCH', BILLING, { query: { uid }, data: billing });

export const KSPlusSubscriptionAPI = {
  makePaymentSubscription: (uid: string, billing: BillingInformation, order: PlanOrder) =>
    callTwin('POST', REGISTER, { data: { uid, ...billing, ...orderBody(order) } }),

  /** Bills the card on file. */
  reactivateSubscription: (uid: string, order: PlanOrder) =>
    callTwin('POST', ADD, { data: { uid, ...orderBody(order) } }),

  updateBillingInfo,
};

export const ManageKudoSavingsPlusApi = {
  stopMyPlanApiCall: (uid: string, subscriptionId: string) =>
    callTwin('PATCH', CANCEL, { query: { uid, subscriptionId } }),

  changePaymentMethodApiCall: updateBillingInfo,
};

export const BillingDateApi = {
  /** To this day of next month; a day that the month lacks runs on into the following one. */
  changeBillingDate: (uid: string, day: number) =>
    callTwin('PATCH', BILLING, {
      query: { uid },
      data: { termEndDate: formatDateAs(setDate(addMonths(new Date(), 1), day), 'yyyy-MM-dd') },
    }),
};

export const EntitlementApi = {
  activeUserEntitlement: (uid: string, entitlementName: string, enable: boolean) =>
    callTwin('POST', ENTITLEMENTS, { data: { uid, entitlementName, enable } }),
};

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
