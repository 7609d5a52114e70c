/*
 * Holds the fixed data behind the bill pages: a list of billers, six past payments and one
 * account. Each row of the payment table becomes an object that is both an order history item and
 * a set of bill texts, so one object can feed an order list and a bill payment sheet. The search
 * helper at the end compares a name with the typed term, and lets a name through when the term is
 * blank.
 */
import type { DigitalOrderHistoryItem } from 'kad-contracts/digital';
import { getFormattedAmount } from 'kad-engine/text';
import { DEFAULT_AMOUNT_FACTOR } from '../../../constants';
import { DigitalFulfilmentPatternId, DigitalOrderStatus } from '../constants';
import { type BillPaymentTexts, formatDateShort } from '../details/sections';

// No service knows bills yet: the bill pages show these samples, and pay nothing.

export interface Biller {
  /**
   * The position in the list counted from 1, as text, so a biller put in the middle shifts the ids
   * after it.
   */
  id: string;
  title: string;
  /** Stands in for the logo. */
  placeholderColor?: string;
}

/**
 * The closing map adds the ids: the first biller gets '1' and the twelfth '12'.
 */
export const BILLERS: Biller[] = [
  { title: 'Anchorstone Insurance', placeholderColor: '#1C62BD' },
  { title: 'Baobab Shade Life', placeholderColor: '#2C9147' },
  { title: 'Kestrel Cover', placeholderColor: '#EE7615' },
  { title: 'Longview Mutual', placeholderColor: '#1D2F63' },
  { title: 'Umbrella Thorn Insure', placeholderColor: '#D42A2F' },
  { title: 'Evenlight Funerals', placeholderColor: '#6D3A9C' },
  { title: 'Quiet Waters Funerals' },
  { title: 'Kinfold Funeral Cover', placeholderColor: '#148181' },
  { title: 'Crossways Forex', placeholderColor: '#DCA53A' },
  { title: 'City of Silverbay', placeholderColor: '#3AA5DD' },
  { title: 'Rietkloof Municipality', placeholderColor: '#7D4A2A' },
  { title: 'Thabeng Municipality', placeholderColor: '#A4CB39' },
].map((biller, index) => ({ ...biller, id: String(index + 1) }));

export type SampleBillPayment = DigitalOrderHistoryItem & BillPaymentTexts;

/**
 * Newest first, with amounts in whole cents and times in UTC. The two City of Silverbay rows agree
 * with SAMPLE_ACCOUNT: 128450 cents there is 1284.5 rands.
 */
const PAID: [biller: string, cents: number, time: string, account: string, transaction: string, helpline: string][] = [
  ['City of Silverbay', 128450, '2025-11-03T07:42:00.000Z', '4005123456789012', '73100458821', '0800 555 010'],
  ['Kinfold Funeral Cover ***214', 18900, '2025-10-28T16:05:00.000Z', '811200045567214', '73100391764', '0800 555 020'],
  ['Kinfold Funeral Cover ***687', 24500, '2025-10-28T15:58:00.000Z', '811200078812687', '73100391702', '0800 555 020'],
  ['Kestrel Cover', 64275, '2025-10-15T10:20:00.000Z', '52290011873400561', '73100287319', '0800 555 030'],
  ['Parcelpine Online', 39999, '2025-10-09T18:31:00.000Z', '90417700235518864203', '73100214480', '0800 555 040'],
  ['City of Silverbay', 119830, '2025-10-03T06:55:00.000Z', '4005123456789012', '73100160937', '0800 555 010'],
];

/**
 * Ids run from '101' to '106' by position. The failed payment is picked by position too, so
 * reordering PAID moves the failure to another row. The transaction number fills both
 * tbpReferenceId, for the order, and transactionReference, for the bill texts.
 */
export const mockBillPaymentOrderItems = PAID.map(
  ([productName, amount, createdAt, referenceNumber, transaction, payPointHelpline], index): SampleBillPayment => ({
    id: String(101 + index),
    status: index === 2 ? DigitalOrderStatus.Failed : DigitalOrderStatus.Completed,
    fulfilmentPattern: DigitalFulfilmentPatternId.BillPayment,
    productName,
    amount,
    createdAt,
    tbpReferenceId: transaction,
    referenceNumber,
    accountHolder: 'L Daniels',
    paymentDate: formatDateShort(createdAt),
    paymentAmount: getFormattedAmount(amount / DEFAULT_AMOUNT_FACTOR),
    transactionReference: transaction,
    payPointHelpline,
  }),
);

/** Amounts are in rands. */
export const SAMPLE_ACCOUNT = {
  biller: 'City of Silverbay',
  holder: 'Lindiwe Daniels',
  balance: 1342.6,
  previousPayments: [
    { date: '2025/11/03', amount: 1284.5 },
    { date: '2025/10/03', amount: 1198.3 },
    { date: '2025/09/02', amount: 1251.75 },
  ],
};

/** In any letter case; a term of blanks only is none. */
export const matchesSearch = (name: string | undefined, term: string) =>
  !term.trim() || !!name?.toLowerCase().includes(term.toLowerCase());
