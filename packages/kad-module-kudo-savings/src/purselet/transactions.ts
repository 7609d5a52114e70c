import { parseISO } from 'date-fns/parseISO';
import type { PerhapsWrapped, PurseletEntry, PurseletOverview } from 'kad-contracts/till';
import { formatDateAs } from 'kad-engine/time';
import { formatRandAmount } from '../format/money';

export interface PurseletTransaction {
  id: string | number;
  /** Signed: "R45.00" was earned, "-R45.00" used. */
  amount: string;
  dateTime: string;
  imageId?: string | null;
  location: string;
  /** 0 without a readable date. */
  timestamp: number;
  displayType: 'earn' | 'redeem';
}

const isEarnTransaction = (type?: string | null) => type?.toLowerCase() === 'earn';

export const unwrapPurseletOverview = (body?: PerhapsWrapped<PurseletOverview>): PurseletOverview =>
  body?.response || body || {};

/** Newest first. */
export const mapPurseletTransactions = (entries?: PurseletEntry[] | null) =>
  (entries ?? []).map(toTransaction).sort((one, other) => other.timestamp - one.timestamp);

function toTransaction(entry: PurseletEntry, position: number): PurseletTransaction {
  const isEarned = isEarnTransaction(entry.type);
  const value = Math.abs(Number(isEarned ? entry.earnValue : entry.redeemValue));
  const date = parseISO(entry.startDateTime ?? entry.posDateTime ?? '');
  return {
    id: entry.transactionId ?? `${entry.storeId ?? 'purselet'}-${position}`,
    amount: formatRandAmount(isEarned ? value : -value, true),
    dateTime: formatDateAs(date, 'dd MMMM ‘yy • HH:mm', ''),
    imageId: entry.imageSmallId,
    location: entry.storeName ?? (isEarned ? 'Unknown location' : 'Applied on Rushko'),
    timestamp: date.getTime() || 0,
    displayType: isEarned ? 'earn' : 'redeem',
  };
}
