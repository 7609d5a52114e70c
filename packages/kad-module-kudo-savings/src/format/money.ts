export interface ZarAmount {
  currency: 'ZAR';
  /** Whole cents. */
  minorUnits: number;
}

const zar = (minorUnits: number): ZarAmount => ({ currency: 'ZAR', minorUnits: minorUnits || 0 });

/** Null for anything but a whole number that can be held exactly. */
const zarFromMinorUnits = (minorUnits: number | null) =>
  minorUnits !== null && Number.isSafeInteger(minorUnits) ? zar(minorUnits) : null;

/** "149.00" as 14900 cents; null for anything but a plain decimal number. */
export function parseZar(text?: string | null): ZarAmount | null {
  return zarFromMinorUnits(parseScaledDecimal(text ?? '', 2));
}

/** Never below zero. */
export const subtractZar = (a: ZarAmount, b: ZarAmount) => zar(Math.max(0, a.minorUnits - b.minorUnits));

export const sameZarAmount = (a: ZarAmount, b: ZarAmount) => a.minorUnits === b.minorUnits;

const WHOLE_IN_BASIS_POINTS = 10_000;

export function applyPercentageDiscount(amount: ZarAmount, percentage: string): ZarAmount | null {
  const basisPoints = parseScaledDecimal(percentage, 2);
  if (basisPoints === null || basisPoints < 0) return null;
  const product = amount.minorUnits * Math.min(basisPoints, WHOLE_IN_BASIS_POINTS);
  if (!Number.isSafeInteger(product)) return null;
  return subtractZar(amount, zar(Math.round(product / WHOLE_IN_BASIS_POINTS)));
}

/** Works on the digits, so no binary fraction can spoil a cent. Halves go away from zero. */
function parseScaledDecimal(text: string, decimals: number): number | null {
  const match = /^(-?)(\d+)(?:\.(\d+))?$/.exec(text.trim());
  if (!match) return null;
  const [, minus, whole, fraction = ''] = match;
  const roundsUp = Number(fraction[decimals] ?? 0) >= 5;
  const value = Number(whole + fraction.slice(0, decimals).padEnd(decimals, '0')) + (roundsUp ? 1 : 0);
  if (!Number.isSafeInteger(value)) return null;
  return minus ? -value : value;
}

interface RandFormat {
  withDecimals?: boolean;
  trimZeroCents?: boolean;
  includeCurrencySymbol?: boolean;
}

/** "R1 234", or with decimals (`true`) "R1 234.50". A plain number is in rands; cents are cut off, never rounded. */
export function formatRandAmount(value?: ZarAmount | number | string | null, options: RandFormat | boolean = {}) {
  const format = typeof options === 'boolean' ? { withDecimals: options } : options;
  const { withDecimals = false, trimZeroCents = false, includeCurrencySymbol = true } = format;
  const { isNegative, rands, cents } = splitAmount(value, withDecimals);
  const showsCents = withDecimals && !(trimZeroCents && cents === '00');
  return `${isNegative ? '-' : ''}${includeCurrencySymbol ? 'R' : ''}${groupThousands(rands)}${showsCents ? `.${cents}` : ''}`;
}

function splitAmount(value: ZarAmount | number | string | null | undefined, withDecimals: boolean) {
  if (typeof value === 'object' && value?.currency === 'ZAR' && Number.isSafeInteger(value.minorUnits)) {
    const digits = String(Math.abs(value.minorUnits)).padStart(3, '0');
    return { isNegative: value.minorUnits < 0, rands: digits.slice(0, -2), cents: digits.slice(-2) };
  }
  const amount = Number.isFinite(Number(value)) ? Number(value) : 0;
  const [rands = '0', cents] = Math.abs(withDecimals ? amount : Math.trunc(amount))
    .toFixed(2)
    .split('.');
  return { isNegative: amount < 0, rands, cents };
}

const groupThousands = (text: string) => text.replace(/(.)(?=(.{3})+$)/g, '$1 ');

/** "R 12.50", for slips and savings. A missing value gives the number 0, an unreadable one the empty text. */
export function renderFormattedPrice(value?: number | string | null): string | 0 {
  if (!value && value !== 0) return 0;
  const rands = Number.parseFloat(String(value));
  return Number.isFinite(rands) ? `R ${rands.toFixed(2)}` : '';
}

/** In place of an amount that has not been loaded. */
export const UNKNOWN_AMOUNT = '–';

/** For banners, which show neither cents nor groups of thousands; "R0" for what is no number. */
export const wholeRands = (value?: number | string | null) =>
  value === undefined ? UNKNOWN_AMOUNT : `R${Math.trunc(Number(value)) || 0}`;
