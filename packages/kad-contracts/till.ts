// What the loyalty programme knows of shopping in the stores. Amounts are rands, date-times ISO 8601.
import type { Wrapped } from './gateway';

type Rands = number | string;

/** Some answers stand at the top level of the body, some in `response`. */
export type PerhapsWrapped<Body> = Body & { response?: Body | null };

export interface TillSlipsRequest {
  uid: string;
  /** YYYY-MM-DD */
  startDate: string;
  endDate: string;
  maxRows: string;
}

/** The service wants the whole record back for the slip's picture, also the fields that are not named here. */
export interface TillSlip {
  tranId: string;
  storeId?: string | number | null;
  startDateTime?: string | null;
  totalAmount?: Rands | null;
}

export type TillSlipsResponse = Wrapped<TillSlip[] | null>;

/** A PNG file as Base64. */
export type SlipImageResponse = Wrapped<string>;

export interface Vouchers {
  segments?: { barcode?: string | null; brand?: string | null; footerText?: string | null }[] | null;
  purselet?: { purseletBarcode?: string | null; purseletTotal?: Rands | null; footerText?: string | null } | null;
}

export interface PurseletEntry {
  transactionId?: string | number | null;
  /** "earn"; anything else is credit that was used. */
  type?: string | null;
  earnValue?: Rands | null;
  redeemValue?: Rands | null;
  storeId?: string | null;
  storeName?: string | null;
  startDateTime?: string | null;
  posDateTime?: string | null;
  imageSmallId?: string | null;
}

export interface PurseletOverview {
  balance?: { swipeBalance?: Rands | null } | null;
  transactions?: PurseletEntry[] | null;
}
