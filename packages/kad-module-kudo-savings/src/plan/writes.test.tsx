import type { LoyaltyEntitlement } from 'kad-contracts/gateway';
import type { PaymentCard } from 'kad-contracts/payments';
import type { PaidTier } from 'kad-contracts/plan';
import { COUPON_ID, SUBSCRIPTION_ITEM_ID } from '../constants';
import { currentSession } from '../profile';
import { MEMBER, testLoyaltyWrites } from '../testing';
import * as api from './api';
import { lookUpPlan } from './lookUpPlan';
import { subscriptionOf } from './useSubscriptionStatus';

interface Account {
  cards: PaymentCard[];
  charges: object[];
  entitlements: LoyaltyEntitlement[];
  membership: PaidTier;
}
interface Backend {
  steer(method: string, path: string, body: object): Promise<unknown>;
}

const uid = () => currentSession().customerId;
const order = { subscriptionItemId: SUBSCRIPTION_ITEM_ID, couponIds: [COUPON_ID] };
const hasPlan = (backend: Backend, status: string) =>
  backend.steer('POST', '/local/membership', { mobile: MEMBER, status });

async function billing(digits: string) {
  const { result } = await api.PaymentCards.getPaymentCards();
  const { cards = [], userId = '' } = result?.response ?? {};
  const token = cards.find(({ maskedCardNumber }) => maskedCardNumber?.endsWith(digits))?.token ?? '';
  return api.billingInformationFor(userId, token);
}

const statusOf = ({ membership, charges }: Account) => [subscriptionOf(membership)?.subscriptionStatus, charges.length];

testLoyaltyWrites(api, {
  startPlan: {
    async args(backend) {
      await hasPlan(backend, 'none');
      return { uid: uid(), billing: await billing('6789'), order };
    },
    held: statusOf,
    becomes: ['active', 1],
  },
  reactivatePlan: {
    async args(backend) {
      await hasPlan(backend, 'cancelled');
      return { uid: uid(), order };
    },
    held: statusOf,
    becomes: ['active', 1],
  },
  billCard: {
    args: async () => ({ uid: uid(), billing: await billing('3220') }),
    held: ({ cards, membership }: Account) =>
      cards.find(({ token }) => membership.paymentMethod?.token?.endsWith(token))?.maskedCardNumber?.slice(-4),
    becomes: '3220',
  },
  stopPlan: {
    args: async () => ({ uid: uid(), subscriptionId: subscriptionOf(await lookUpPlan())?.subscriptionId ?? '' }),
    held: statusOf,
    becomes: ['non_renewing', 0],
  },
  changeBillingDay: {
    args: () => ({ uid: uid(), day: 25 }),
    held: ({ membership }: Account) => subscriptionOf(membership)?.nextBillingAt?.slice(0, 10),
    becomes: '2026-04-25',
  },
  switchInstoreDiscount: {
    args: () => ({ uid: uid(), enable: true }),
    held: ({ entitlements }: Account) => entitlements.map(({ enable }) => enable),
    becomes: [true],
  },
});
