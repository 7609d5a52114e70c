/*
 * Defines the stored purchase, creates it, finds it and turns it into what the app gets to see.
 * Purchases of all customers share one list, and `uid` says whose each one is. A purchase starts
 * as `Created` with its payment under way. The stored form holds more than the app should get, so
 * answers are built through `historyItemOf` and `subOrderOf`.
 */
import type { DigitalOrderHistoryItem, DigitalSubOrder } from 'kad-contracts/digital';
import type { RecipientInput } from 'kad-contracts/recipients';
import type { Product } from '../catalogue/product';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import type { Stored } from '../core/stored';
import type { Customer } from '../customer/customer';
import type { Payer } from '../payments/methods';
import { challengeUrlOf, openPaymentFor } from '../payments/payments';

/**
 * The fields every purchase has from its creation on.
 */
type Known = 'productId' | 'productName' | 'productImageId' | 'amount' | 'createdAt' | 'tbpReconReference';

export interface Purchase extends Stored<DigitalOrderHistoryItem, Known> {
  uid: string;
  status: 'Created' | 'Placed' | 'InProgress' | 'Completed' | 'Failed';
  latestWebsocketUpdate?: { title: string; message: string };
  /**
   * How the latest attempt to pay stands. It is separate from `status`, which stays `Created` when
   * a payment fails.
   */
  payment: {
    status: 'in-progress' | 'challenged' | 'completed' | 'failed';
    /** The share of the amount that came from the wallet. */
    credit: number;
    payer?: Payer;
    failureReason?: string;
  };
}

/** The app shows the message to the customer. */
export function turnDown(status: number, message: string): never {
  // The refusal carries an object with `success: false`, not just a text.
  refuse(status, { success: false, message });
}

/** Newest first. */
export const purchasesOf = ({ state }: Shop, { uid }: Customer) =>
  state.digital.purchases.filter((purchase) => purchase.uid === uid);

/**
 * Searches the purchases of all customers, for work that has only an id. Requests by a customer
 * belong with `ownPurchase`.
 */
export const findPurchase = ({ state }: Shop, id: string) => state.digital.purchases.find((each) => each.id === id);

/**
 * Another customer's purchase gets the same 404 as one that does not exist.
 */
export const ownPurchase = (shop: Shop, customer: Customer, id: string) =>
  purchasesOf(shop, customer).find((each) => each.id === id) ?? turnDown(404, 'There is no such purchase');

export const isTopUp = ({ fulfilmentPattern }: Pick<Purchase, 'fulfilmentPattern'>) =>
  fulfilmentPattern === 'airtime-direct-top-up';

interface Order {
  product: Product;
  amount: number;
  recipient?: RecipientInput;
  time: number;
}

/**
 * Makes the purchase but does not store it; that is left to the caller.
 */
export function newPurchase({ uid }: Customer, { product, amount, recipient, time }: Order): Purchase {
  // The app refuses a link whose id lies in the phone's future, as it would after `/local/clock`.
  const seconds = Math.floor(Math.min(time, Date.now()) / 1000);
  // The seconds in hex take the place of the first eight characters of a new object id: 1700000000
  // gives `6553f100`. The rest of the id stays as generated, and the reference below uses its last
  // eight characters, so `1a2b3c4d` becomes `DG1A2B3C4D`.
  const id = seconds.toString(16) + newObjectId().slice(8);
  return {
    id,
    uid,
    status: 'Created',
    productId: product.id,
    productName: product.name,
    productImageId: product.imageId,
    fulfilmentPattern: product.particulars.fulfilmentPattern,
    amount,
    createdAt: new Date(time).toISOString(),
    recipientName: recipient?.name,
    recipientPhoneNumber: recipient?.mobile,
    tbpReconReference: `DG${id.slice(-8).toUpperCase()}`,
    payment: { status: 'in-progress', credit: 0 },
  };
}

/**
 * Takes out the owner, the payment and the latest message; everything else on the purchase goes to
 * the app, so a new internal field has to be named here too.
 */
export const historyItemOf = ({ uid, payment, latestWebsocketUpdate, ...item }: Purchase): DigitalOrderHistoryItem =>
  item;

export function subOrderOf(shop: Shop, purchase: Purchase): DigitalSubOrder {
  const { status, payer, failureReason } = purchase.payment;
  // The link comes from the payment still open for this purchase. Without one, `challenge` is left
  // undefined below.
  const challengeCompletionURL = challengeUrlOf(openPaymentFor(shop, 'digital', purchase.id));
  return {
    ...historyItemOf(purchase),
    latestWebsocketUpdate: purchase.latestWebsocketUpdate,
    paymentDetails: {
      status,
      failureReason,
      challenge: challengeCompletionURL ? { challengeCompletionURL } : undefined,
      paymentMethodType: payer?.type,
      latestPaymentMethodDescription: payer && { ...payer, maskedOptionDisplayIdentifier: payer.displayIdentifier },
    },
    permissions: { canRequestInvoice: purchase.status === 'Completed' },
  };
}
