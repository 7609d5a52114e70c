import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import type { PaymentMethod } from 'kad-contracts/payments';
import type { APIResponse } from 'kad-engine';
import type { PaymentMethods } from './methods';

/** What can be paid for. Each owner adds its kind in its `feature.ts`, where it also registers what that kind needs. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the owners
export interface PaymentOwners {}

export interface PaidThing {
  paidFor: keyof PaymentOwners;
  orderGroupId?: string;
  digitalOrderId?: string;
}

export interface PaymentChallengeParams extends PaidThing {
  challengeCompletionUrl: string;
}

interface LeftChallenge {
  hasPageFailed: boolean;
  /** False when the payment's event has taken the customer on already. */
  isInFront(): boolean;
}

/** What becomes of one kind's payments. An owner leaves out the pages that never open for its kind. */
export interface PaymentOwner {
  /** By their codes, of which two kinds may share one. */
  events?: { [code: string]: (message: OrderEventMessage) => unknown };
  /** Whether what an event tells is still so, by what is paid for as the service has it now. */
  holds?(message: OrderEventMessage): Promise<boolean>;
  /** The bank's page. */
  challenge?: {
    /** Leaves the page when the payment no longer needs it. */
    recheck(challenge: PaymentChallengeParams, isInFront: () => boolean): unknown;
    /** The customer has gone back, and the bank still waits. */
    abandon(challenge: PaymentChallengeParams): unknown;
    /** The page is done, or has failed. Gives true once the customer knows how the payment has ended. */
    leave(challenge: PaymentChallengeParams, how: LeftChallenge): Promise<boolean>;
  };
  /** The page that pays again after a failure. */
  retry?: {
    fetchMethods(thing: PaidThing): Promise<APIResponse<PaymentMethods>>;
    pay(thing: PaidThing, method: PaymentMethod, cvv: string): unknown;
  };
}

const loads: (() => Promise<void>)[] = [];
const owners = new Map<keyof PaymentOwners, PaymentOwner>();

export function registerPaymentOwner(kind: keyof PaymentOwners, load: () => Promise<PaymentOwner>) {
  loads.push(async () => void owners.set(kind, await load()));
}

/** Before an owner is told of an event, and before a page opens that asks for one. */
export const loadPaymentOwners = () => Promise.all(loads.map((load) => load()));

/** What the owner does on a page that has opened for its kind. */
export function paymentOwner<Page extends 'challenge' | 'retry'>({ paidFor }: PaidThing, page: Page) {
  const owner = owners.get(paidFor)?.[page];
  if (!owner) throw new Error(`Nobody owns the ${page} of a payment for: ${paidFor}`);
  return owner;
}

/** Events come late, come again, and reach every phone of the account. Gives the way to act on what still holds. */
export async function checkPaymentEvent(message: OrderEventMessage) {
  const handlers = await Promise.all(
    [...owners.values()].map(async ({ events, holds }) => {
      const handle = events?.[message.code ?? ''];
      return handle && (!holds || (await holds(message))) ? handle : undefined;
    }),
  );
  return () => Promise.all(handlers.map((handle) => handle?.(message)));
}
