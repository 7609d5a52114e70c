/*
 * Turns an order into the labelled rows of its sheet, grouped in sections. The fulfilment pattern
 * picks one of three layouts, built from small row helpers that fill gaps and decide what can be
 * copied. A bill payment is first reduced to BillPaymentTexts, so a caller who already has those
 * texts can build the same sheet without an order.
 */
import type { DigitalOrderHistoryItem } from 'kad-contracts/digital';
import { containsSupportedHtml, encodeHtmlEntities, getFormattedAmount } from 'kad-engine/text';
import { formatDateAs } from 'kad-engine/time';
import { DEFAULT_AMOUNT_FACTOR } from '../../../constants';
import { DigitalFulfilmentPatternId } from '../constants';

const MISSING = '-';

export interface DetailRow {
  label: string;
  value: string;
  copyEnabled?: boolean;
  /** All other values are plain text, whatever they hold. */
  isHtml?: boolean;
}

/** A purchase as its sheet shows it. */
export interface PurchaseDetails {
  mechanism: 'Direct top-up' | 'Voucher code' | 'Bill payment';
  sections: DetailRow[][];
}

/** "1 Nov 2025 6:51 PM" */
export const formatDateShort = (date?: string | number | null) =>
  formatDateAs(date || null, 'd MMM yyyy h:mm a', MISSING);

/**
 * An empty string is kept and shows as a blank; only null and undefined become "-".
 */
const row = (label: string, value?: string | null): DetailRow => ({ label, value: value ?? MISSING });

/**
 * Copying is off for a missing or empty value and for "-" itself, so the placeholder can't land on
 * the clipboard.
 */
const copyableRow = (label: string, value?: string | null): DetailRow => ({
  ...row(label, value),
  copyEnabled: !!value && value !== MISSING,
});

export function buildPurchaseDetails(order: DigitalOrderHistoryItem): PurchaseDetails {
  switch (order.fulfilmentPattern) {
    case DigitalFulfilmentPatternId.SingleUseVoucherCode:
    case DigitalFulfilmentPatternId.AirtimeVoucherCode:
      return { mechanism: 'Voucher code', sections: buildVoucherSections(order) };
    case DigitalFulfilmentPatternId.BillPayment:
      // No account holder or helpline is passed on, so those two rows stay blank. An amount of
      // 50000 reads R500.00, and a missing one counts as 0.
      return buildBillPaymentDetails({
        referenceNumber: order.tbpReconReference,
        paymentDate: formatDateShort(order.createdAt),
        paymentAmount: getFormattedAmount((order.amount ?? 0) / DEFAULT_AMOUNT_FACTOR),
        transactionReference: order.tbpReferenceId,
      });
    // Also takes an order with no pattern, or with one that has no case above.
    default:
      return { mechanism: 'Direct top-up', sections: buildDirectTopUpSections(order) };
  }
}

/**
 * Instructions take the place of the helpline, which shows only when the list is missing or empty.
 */
const buildVoucherSections = (order: DigitalOrderHistoryItem) => [
  [copyableRow('Voucher code', order.voucherCode), row('Expiration date', formatDateShort(order.voucherExpiryDate))],
  buildTransactionDetailsSection(order),
  order.redemptionInstructions?.length
    ? buildRedemptionInstructionsSection(order.redemptionInstructions)
    : [row('Help and support', order.vendorHelpline)],
];

const buildDirectTopUpSections = (order: DigitalOrderHistoryItem) => [
  [row('Recipient', order.recipientName), row('Mobile number', order.recipientPhoneNumber)],
  buildTransactionDetailsSection(order),
  [row('Help and support', order.vendorHelpline)],
];

const buildTransactionDetailsSection = (order: DigitalOrderHistoryItem) => [
  copyableRow('Reference number', order.tbpReconReference),
  copyableRow('TB TRX ID', order.tbpReferenceId),
];

/** Steps with markup bring their own line breaks. */
function buildRedemptionInstructionsSection(instructions: string[]): DetailRow[] {
  // Ampersands and angle brackets in a plain step are escaped, so that they read as typed once the
  // value is shown as HTML. A step with supported markup keeps its tags.
  const steps = instructions.map(encodeHtmlEntities);
  // One step with markup is enough to join the whole list without breaks. A list holding just an
  // empty step joins to nothing and reads "-".
  const value = steps.join(steps.some(containsSupportedHtml) ? '' : '<br/>') || MISSING;
  return [{ label: 'How to redeem', value, isHtml: true }];
}

/**
 * The date and the amount arrive already formatted, as they go on the sheet unchanged.
 */
export interface BillPaymentTexts {
  referenceNumber?: string;
  accountHolder?: string;
  paymentDate: string;
  paymentAmount: string;
  transactionReference?: string;
  payPointHelpline?: string;
}

/**
 * Missing texts become empty strings before the row helpers see them, so they show as blanks and
 * not as "-".
 */
export const buildBillPaymentDetails = (bill: BillPaymentTexts): PurchaseDetails => ({
  mechanism: 'Bill payment',
  sections: [
    [row('Reference Number', bill.referenceNumber ?? ''), row('Account holder', bill.accountHolder ?? '')],
    [
      row('Payment date', bill.paymentDate),
      row('Payment amount', bill.paymentAmount),
      copyableRow('Transaction reference', bill.transactionReference ?? ''),
    ],
    [row('Help and support', bill.payPointHelpline ?? '')],
  ],
});
