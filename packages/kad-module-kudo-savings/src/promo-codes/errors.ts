import type { PromoCodeServerError } from 'kad-contracts/plan';

export interface PromoCodeErrorContent {
  title: string;
  message?: string;
}

export const PROMO_CODE_ERROR_FALLBACK: PromoCodeErrorContent = {
  title: 'Could not apply promo code',
  message: 'Please ensure you enter the code correctly.',
};

export const PROMO_CODE_ERRORS = {
  generic: PROMO_CODE_ERROR_FALLBACK,
  expired: { title: 'Your promo code has expired' },
  redeemed: { title: 'Your promo code has been redeemed' },
};

export const getPromoCodeErrorContent = (variant?: string): PromoCodeErrorContent =>
  variant === 'expired' || variant === 'redeemed' ? PROMO_CODE_ERRORS[variant] : PROMO_CODE_ERROR_FALLBACK;

export function resolvePromoCodeErrorContent(body?: PromoCodeServerError | null): PromoCodeErrorContent {
  const title = body?.title?.trim();
  if (body?.code && title) return { title, message: body.message?.trim() || undefined };
  const isRedeemed = /ERR_COUPON_(ALREADY_APPLIED|ID_DUPLICATE)/.test(body?.exception ?? '');
  return isRedeemed ? PROMO_CODE_ERRORS.redeemed : PROMO_CODE_ERROR_FALLBACK;
}
