import type { AppliedCoupon, PromoCodeResponse } from 'kad-contracts/plan';
import { type ApiFailure, captureException, withLoader } from 'kad-engine';
import { useState } from 'react';
import { PROMO_CODE_ERROR_FALLBACK, type PromoCodeErrorContent, resolvePromoCodeErrorContent } from './errors';

export interface PromoCodeSuccess {
  promoCode: AppliedCoupon;
  /** The services' confirmation; the gateway gives none. */
  content: { title: string; message: string } | null;
}

type PromoCodeOperationResult = { ok: true; value: PromoCodeSuccess } | { ok: false; error: PromoCodeErrorContent };

export const promoCodeOperationSuccess = (value: PromoCodeSuccess): PromoCodeOperationResult => ({ ok: true, value });

/** For a refusal, a time-out, or a good answer that lacks what it should hold. */
export const promoCodeOperationFailure = (error?: ApiFailure | null): PromoCodeOperationResult => ({
  ok: false,
  error: resolvePromoCodeErrorContent(error?.response?.data),
});

export function confirmationOf(body: PromoCodeResponse | null) {
  const title = body?.title?.trim();
  const message = body?.message?.trim();
  return title && message ? { title, message } : null;
}

/** Runs a validation or an application under the loader, and holds its outcome until the next one or `reset`. */
export function usePromoCodeOperation() {
  const [state, setState] = useState<'idle' | 'loading' | PromoCodeOperationResult>('idle');

  async function execute(operation: () => Promise<PromoCodeOperationResult>) {
    setState('loading');
    const result = await withLoader(operation).catch(mapCaughtPromoCodeError);
    setState(result);
    return result.ok ? result.value : null;
  }

  const outcome = typeof state === 'string' ? undefined : state;
  return {
    execute,
    reset: () => setState('idle'),
    isLoading: state === 'loading',
    error: outcome?.ok === false ? outcome.error : null,
    value: outcome?.ok ? outcome.value : null,
  };
}

function mapCaughtPromoCodeError(caught: unknown): PromoCodeOperationResult {
  captureException(caught);
  return { ok: false, error: PROMO_CODE_ERROR_FALLBACK };
}
