import { arePromoCodesEnabled, useSendOnce, writeFailureText } from 'kad-engine';
import { lookUpPlan, storedPlan } from '../plan/lookUpPlan';
import { subscriptionOf } from '../plan/useSubscriptionStatus';
import { applyPromoCode } from './api';
import { mergeAppliedCoupons } from './coupons';
import {
  confirmationOf,
  promoCodeOperationFailure,
  promoCodeOperationSuccess,
  usePromoCodeOperation,
} from './usePromoCodeOperation';

/** Puts a code on the running plan. */
export function useApplyPromoCode({ onApplied }: { onApplied: () => void }) {
  const { execute, value, error, reset } = usePromoCodeOperation();
  const { send } = useSendOnce(async (_attempt, code: string) => {
    if (arePromoCodesEnabled() && (await execute(() => apply(code)))) onApplied();
  });
  return { applyPromoCode: send, promoCodeData: value?.promoCode, successContent: value?.content, error, reset };
}

async function apply(promoCode: string) {
  const outcome = await applyPromoCode(promoCode);
  if (outcome === 'signed out') return promoCodeOperationFailure();
  if (outcome.state === 'refused') return promoCodeOperationFailure(outcome.error);
  if (outcome.state === 'unknown') {
    // The page shows these, so the next press asks for another one.
    const shown = subscriptionOf(storedPlan());
    const ids = mergeAppliedCoupons(shown?.couponItems).map(({ id }) => id);
    applyPromoCode.know(ids, !!shown);
    return outcome.isMissing
      ? promoCodeOperationFailure()
      : { ok: false as const, error: { title: 'Something went wrong', message: writeFailureText(outcome) } };
  }
  await lookUpPlan();
  const { response: coupon } = outcome.result;
  const content = confirmationOf(outcome.result);
  return coupon?.id.trim() && content
    ? promoCodeOperationSuccess({ promoCode: coupon, content })
    : promoCodeOperationFailure();
}
