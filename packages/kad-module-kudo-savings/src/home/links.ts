import type { DeepLinkDefinition } from 'kad-engine';

function buildPromoCodeParams(link: string): { promoCode?: string } {
  const query = link.match(/\?([^#]*)/)?.[1];
  const { promoCode = '' } = Object.fromEntries(new URLSearchParams(query));
  return promoCode.trim() ? { promoCode: promoCode.trim().toUpperCase() } : {};
}

/** The payment link comes first: the last pattern matches it too. */
export const deepLinksConfig: DeepLinkDefinition[] = [
  {
    patterns: [/my-profile\/my-kudo-savings-plus\/payment([/?]|$)/i],
    screenId: 'Payment',
    parseParams: buildPromoCodeParams,
  },
  {
    patterns: [/my-profile\/my-kudo-savings([/?]|$)/i],
    screenId: 'Home',
    parseParams: () => ({ isActive: false }),
  },
  {
    patterns: [/my-profile\/my-kudo-savings-plus([/?]|$)/i],
    screenId: 'Home',
    parseParams: () => ({ isActive: true }),
  },
];

/** A flag that may have come as text. Null when it is not given. */
export function toBoolean(value: unknown): boolean | null {
  if (value === undefined || value === null) return null;
  return typeof value === 'string' ? value.toLowerCase() === 'true' : Boolean(value);
}
