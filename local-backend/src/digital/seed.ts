/*
 * Builds the digital part of the starting state for one seeded customer: a long list of recipients
 * and a history of purchases. The recipients come first because the top-ups among the purchases
 * are sent to them in turn. Purchases are made by newPurchase and then given their final outcome
 * directly, without passing through pay.
 */
import type { SavedRecipient } from 'kad-contracts/recipients';
import { digital } from '../catalogue/assortment/digital';
import { HOUR_MS } from '../core/durations';
import { newObjectId } from '../core/objectId';
import type { Shop } from '../core/shop';
import { seededCustomer } from '../customer/customer';
import { cardsOf } from '../payments/cards';
import { cardPayer } from '../payments/methods';
import { isTopUp, newPurchase, type Purchase } from './purchases';
import { ownNumberOf } from './recipients';
import { vendorsReceiptOf } from './vendors';

const PURCHASES = 45;

const NAMES = [
  'Gogo',
  'Sibusiso Nkosi',
  'Lerato Khumalo',
  'Anele',
  'Uncle Vusi',
  'Zanele Mthembu',
  'Kagiso',
  'Nomvula Annemarie van der Westhuizen-Mahlangu',
  'Palesa Molefe',
  'Themba',
  'Fatima Davids',
  'Bongani Zulu',
  'Ruth (next door)',
  'Karabo',
  'Spare phone',
];

/** The regular customer's recipients, and what she has bought since last year. */
export function seedDigital(shop: Shop) {
  const regular = seededCustomer(shop, 7);
  const [card] = cardsOf(shop, regular);
  // The own number leads, as recipientsOf has it. The 15 names get +27835551101 to +27835551115,
  // which fit the form that checkNumber demands.
  const recipients: SavedRecipient[] = [
    ownNumberOf(regular),
    ...NAMES.map((name, index) => ({ id: newObjectId(), name, mobile: `+2783555${1101 + index}`, canDelete: true })),
  ];

  const purchases = Array.from({ length: PURCHASES }, (_, index): Purchase[] => {
    // A stride that shares no factor with the number of products visits all of them.
    const product = digital[(index * 7 + 10) % digital.length];
    if (!product) return [];
    // Index 0 is 720 hours, or 30 days, old and each next one 173 hours older, so the array is
    // already newest first. The last, index 44, is 8332 hours old, about 347 days.
    const purchase = newPurchase(regular, {
      product,
      amount: product.price,
      recipient: isTopUp(product.particulars) ? recipients[index % recipients.length] : undefined,
      time: shop.now() - (30 * 24 + index * 173) * HOUR_MS,
    });
    // Indexes 2, 13, 24 and 35 fail; the other purchases get a vendor's receipt.
    const outcome: Partial<Purchase> =
      index % 11 === 2
        ? { status: 'Failed', failureReason: 'The provider is not answering.' }
        : { status: 'Completed', ...vendorsReceiptOf(purchase) };
    return [{ ...purchase, ...outcome, payment: { status: 'completed', credit: 0, payer: card && cardPayer(card) } }];
  }).flat();

  // Keyed by uid, as recipientsOf looks the list up.
  return { recipients: { [regular.uid]: recipients }, purchases };
}
