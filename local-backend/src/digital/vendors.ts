/*
 * Plays the vendors who deliver digital products. One function decides whether a vendor refuses a
 * purchase, the other makes up the receipt for one that was carried out. Nothing is stored here:
 * the receipt is a set of fields for the caller to merge into the purchase.
 */
import { randomInt } from 'node:crypto';
import { productWithId } from '../catalogue/products';
import { isTopUp, type Purchase } from './purchases';

const VALID_YEARS = 3;

/**
 * Keyed by the product's brand. Instructions may be left out, and may be plain text or HTML.
 */
const vendors = new Map<string, { helpline: string; instructions?: string[] }>([
  [
    'Veldfone',
    {
      helpline: '0800 555 135',
      instructions: ['Dial *135*, then the code, then #.', 'Press call & wait for the SMS.'],
    },
  ],
  ['Sunbird Mobile', { helpline: '0800 555 181' }],
  [
    'Reelhouse',
    {
      helpline: '0800 555 733',
      instructions: [
        '<p>Sign in to Reelhouse and open <b>Account</b>.</p>',
        '<p>Choose <b>Redeem a voucher</b> and enter the code.</p>',
      ],
    },
  ],
  [
    'Pixel Pier',
    { helpline: '0800 555 749', instructions: ['Open the Pixel Pier store.', 'Enter the code under Wallet.'] },
  ],
  ['Long Road', { helpline: '0800 555 566' }],
]);

/**
 * Padding keeps leading zeros: for a count of 4, a draw of 42 becomes 0042.
 */
const digits = (count: number) => String(randomInt(10 ** count)).padStart(count, '0');

/** Why the vendor will not deliver. */
export const vendorsRefusalOf = ({ recipientPhoneNumber }: Purchase) =>
  recipientPhoneNumber?.endsWith('0000') ? 'The network does not know this number.' : undefined;

/** What the vendor answers to a purchase that it has carried out. */
export function vendorsReceiptOf(purchase: Purchase): Partial<Purchase> {
  // A product or brand that is not found gives no vendor, and the receipt then has no helpline or
  // instructions.
  const vendor = vendors.get(productWithId(purchase.productId)?.brand ?? '');
  const receipt = { tbpReferenceId: digits(11), vendorHelpline: vendor?.helpline };
  // A top-up goes straight to a phone number, so it gets no voucher code or expiry.
  if (isTopUp(purchase)) return receipt;
  const expiry = new Date(purchase.createdAt);
  // Counted in UTC from the purchase. A voucher bought on 29 February 2024 runs to 1 March 2027,
  // as 2027 has no such day.
  expiry.setUTCFullYear(expiry.getUTCFullYear() + VALID_YEARS);
  return {
    ...receipt,
    voucherCode: [4, 4, 4, 4].map(digits).join('-'),
    voucherExpiryDate: expiry.toISOString(),
    redemptionInstructions: vendor?.instructions,
  };
}
