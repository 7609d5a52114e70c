import type { DriverTipAmounts } from 'kad-contracts/payments';
import { removeCurrencyFromTipAmount } from './tipText';

/** The tip of one delivery, in cents. */
export interface Tip {
  amount: number;
  /** The last amount that was none of the offered ones; its chip keeps it while another is chosen. */
  custom: number;
}

export const NO_TIP: Tip = { amount: 0, custom: 0 };

export const removeZeroTip = ({ amountFactor, driverTipAmounts }: DriverTipAmounts): DriverTipAmounts => ({
  amountFactor,
  driverTipAmounts: (driverTipAmounts ?? []).filter(Boolean),
});

/** Choosing the present amount again removes it. */
export const chooseTip = (tip: Tip, amount: number, offered: number[] = []): Tip => ({
  amount: amount === tip.amount ? 0 : amount,
  custom: offered.includes(amount) ? tip.custom : amount,
});

/** The field's "R 25" in whole cents; 0 for what is no amount. */
export function readTip(text: string, symbol: string, amountFactor: number): number {
  const cents = Math.round(Number(removeCurrencyFromTipAmount(text, symbol)) * amountFactor);
  return Number.isSafeInteger(cents) ? cents : 0;
}
