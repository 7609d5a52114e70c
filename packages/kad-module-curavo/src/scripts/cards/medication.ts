import type { RepeatInfo, ScriptProduct } from 'kad-contracts/pharmacy';
import { formatRefillDate } from '../dates';

export const maxAllowedQuantityOf = ({ quantity }: Pick<ScriptProduct, 'quantity'>) => (quantity > 0 ? quantity : 1);

function getRepeatTagTitle(repeatInfo?: RepeatInfo | null) {
  const { thisRepeatNumber, numberOfRepeats } = repeatInfo ?? {};
  const isCounted = typeof thisRepeatNumber === 'number' && typeof numberOfRepeats === 'number';
  return isCounted ? `Repeat ${thisRepeatNumber} of ${numberOfRepeats}` : null;
}

export function getMedicationTag({ state, repeatInfo }: Pick<ScriptProduct, 'state' | 'repeatInfo'>) {
  if (state) return { title: state, variant: 'status' } as const;
  const title = getRepeatTagTitle(repeatInfo);
  return title ? ({ title, variant: 'repeat' } as const) : null;
}

export function getMedicationPill(line: Pick<ScriptProduct, 'repeatInfo' | 'isCollectInStore' | 'serviceOptionId'>): {
  title: string;
  leftIcon?: 'oneDay' | 'rushko';
} {
  const refillDate = formatRefillDate(line.repeatInfo?.nextRepeatDate);
  if (refillDate) return { title: `Refill ${refillDate}` };
  if (line.isCollectInStore) return { title: 'Collect in store' };
  if (line.serviceOptionId === 'one-day-delivery') return { title: '1 Day', leftIcon: 'oneDay' };
  return { title: '60 Min', leftIcon: 'rushko' };
}

export const toRands = (price: number, priceFactor?: number | null) =>
  priceFactor && priceFactor > 0 ? price / priceFactor : price;

export function buildMedicationImageUrl(url?: string | null, size?: { width: number; height: number }) {
  if (!url || !size) return url ?? '';
  return `${url}${url.includes('?') ? '&' : '?'}width=${size.width}&height=${size.height}`;
}
