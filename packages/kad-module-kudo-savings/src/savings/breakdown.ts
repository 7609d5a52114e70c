import type { KsPlusSavings } from 'kad-contracts/plan';
import { SavingsPeriod } from '../constants';
import { renderFormattedPrice } from '../format/money';

const SINCE_JOINING_INDEX = 0;
export const THIS_MONTH_INDEX = 1;

/** By their indexes. */
export const SAVINGS_PERIODS: SavingsPeriod[] = [SavingsPeriod.SinceJoining, SavingsPeriod.ThisMonth];

export type Figure = number | string | null;

/** The figures of one period, as the service sent them. */
export interface SavingsBreakdownEntry {
  totalSavings?: Figure;
  deliverySavings?: Figure;
  discountSavings?: Figure;
  kudoSavings?: Figure;
  freeDeliveryCount?: Figure;
}

/** Since joining and this month; without the lifetime figures, this month alone. */
export function getSavingsBreakdownData(savings: KsPlusSavings | undefined, isLifetimeEnabled: boolean) {
  const entryOf = (period: 'total' | 'monthly'): SavingsBreakdownEntry => ({
    totalSavings: savings?.[`${period}SavingsAmount`],
    deliverySavings: savings?.[`${period}FreeDeliverySavings`],
    discountSavings: savings?.[`${period}DiscountSavings`],
    kudoSavings: savings?.[`${period}KudoSavings`],
    freeDeliveryCount: savings?.[`${period}FreeDeliveryCount`],
  });
  return isLifetimeEnabled ? [entryOf('total'), entryOf('monthly')] : [entryOf('monthly')];
}

export const normalizeSavingsBreakdownPeriod = (value: unknown) =>
  value === SINCE_JOINING_INDEX ? SINCE_JOINING_INDEX : THIS_MONTH_INDEX;

/** "R 12.50", also from a text that has its "R" already. */
export function formatSavingsValue(value?: Figure): string {
  const rands = Number.parseFloat(String(value).replace(/^\s*R/i, ''));
  return String(renderFormattedPrice(rands || 0));
}

export function formatHours(value?: Figure): string {
  const hours = String(value || 0);
  return `${hours} ${hours === '1' ? 'Hour' : 'Hours'}`;
}
