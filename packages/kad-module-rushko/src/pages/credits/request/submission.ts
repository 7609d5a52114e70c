import type { OrderItem } from 'kad-contracts/orders';
import type { WriteFailure, WriteOutcome } from 'kad-engine';
import * as api from '../api';
import { getClaimReasonForDamagedItem } from '../rules/claimableItems';
import type { CreditRequestItem } from '../slice';

let claimsSent = 0;

/** Grows with every claim that may have changed an order: a list that was loaded at a lower count is stale. */
export const countClaimsSent = () => claimsSent;

type Failure = WriteFailure | 'signed out';

interface Credited {
  itemIds: string[];
  cents: number;
  /** Why the other items are not credited. */
  failure?: Failure;
}

/** For one delivery. When an earlier claim turns out to have credited some of the items, the rest is claimed now. */
export async function claimForDelivery(claim: api.DeliveryClaim): Promise<Credited> {
  claimsSent += 1;
  const outcome = await api.submitCreditRequest(claim, claim.orderId);
  if (outcome === 'signed out' || outcome.state !== 'done') return { itemIds: [], cents: 0, failure: outcome };

  const itemIds = outcome.args.issues.map(({ orderItemId }) => orderItemId);
  const cents = outcome.result.item?.totalAmountCredited ?? 0;
  const issues = claim.issues.filter(({ orderItemId }) => !itemIds.includes(orderItemId));
  if (issues.length === 0) return { itemIds, cents };
  const rest = await claimForDelivery({ ...claim, issues });
  return { ...rest, itemIds: [...itemIds, ...rest.itemIds], cents: cents + rest.cents };
}

/** Of the failures of several deliveries, the one to tell: what may still have gone through comes before a refusal. */
export function failureToTell(all: (Failure | undefined)[]): Failure | undefined {
  if (all.includes('signed out')) return 'signed out';
  const failures = all.filter((failure) => failure !== undefined && failure !== 'signed out');
  return failures.find((failure) => failure.state === 'unknown' && !failure.isMissing) ?? failures[0];
}

/** One claim for each delivery. The service may accept one and refuse the other. */
export async function claimCredits(items: CreditRequestItem[]) {
  const outcomes = await Promise.all(
    byOrder(items).map(({ orderId, items }) =>
      claimForDelivery({
        orderId,
        photos: photosOf(items),
        issues: items.map(({ orderItem, creditQuantity, selectedCreditRequestReason: reason }) => ({
          issueId: reason?.id ?? '',
          orderItemId: orderItem.id,
          quantity: creditQuantity,
        })),
      }),
    ),
  );
  return {
    credited: items.filter(({ orderItem }) => outcomes.some(({ itemIds }) => itemIds.includes(orderItem.id))),
    cents: outcomes.reduce((sum, { cents }) => sum + cents, 0),
    failure: failureToTell(outcomes.map(({ failure }) => failure)),
  };
}

/** `accepted` are the items of the deliveries whose feedback was taken. */
export async function giveFeedback(items: CreditRequestItem[]) {
  const claims = byOrder(items);
  const outcomes = await Promise.all(
    claims.map(({ orderId, items }) =>
      api.submitCreditRequestUserfeedback({
        orderId,
        photos: photosOf(items),
        issues: items.map(({ orderItem, selectedCreditRequestReason: reason }) => ({
          customerFeedback: reason?.name ?? '',
          orderItemId: orderItem.id,
        })),
      }),
    ),
  );
  return {
    accepted: claims.flatMap(({ items }, index) => (failureOf(outcomes[index]) ? [] : items)),
    failure: failureToTell(outcomes.map(failureOf)),
  };
}

export const failureOf = (outcome?: WriteOutcome): Failure | undefined =>
  outcome === 'signed out' || outcome?.state !== 'done' ? outcome : undefined;

/** Undefined when the service names no reason under which a damaged item is credited. */
export async function claimDamagedItem({ id, orderId = '' }: OrderItem) {
  const reasons = await api.getClaimReasons(orderId, id, false);
  const reason = getClaimReasonForDamagedItem(reasons.result?.items);
  if (!reason) return undefined;
  claimsSent += 1;
  return api.claimDamagedItem({ orderId, issues: [{ issueId: reason.id, orderItemId: id, quantity: 1 }] });
}

function byOrder(items: CreditRequestItem[]) {
  const orderIds = new Set(items.flatMap(({ orderItem }) => orderItem.orderId ?? []));
  return [...orderIds].map((orderId) => ({
    orderId,
    items: items.filter(({ orderItem }) => orderItem.orderId === orderId),
  }));
}

const photosOf = (items: CreditRequestItem[]) =>
  items.flatMap(({ orderItem: { id, subOrderId }, damagedProductImageInfo = [] }) =>
    damagedProductImageInfo.map((photo) => ({ subOrderId, orderItemId: id, ...photo })),
  );
