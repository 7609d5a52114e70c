import { hasPromoCodes, mayHaveBeenCarriedOut, useProfile, useSendOnce } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { lookUpPlan } from '../plan/lookUpPlan';
import { currentSession } from '../profile';
import { KSPlusPromoCodeAPI } from './api';
import {
  confirmationOf,
  promoCodeOperationFailure,
  promoCodeOperationSuccess,
  usePromoCodeOperation,
} from './usePromoCodeOperation';

/** Puts a code on the running plan. */
export function useApplyPromoCode({ onApplied }: { onApplied: () => void }) {
  const { getUserKudoSavingsProfile } = useProfile();
  const { execute, value, error, reset } = usePromoCodeOperation();

  async function apply(code: string) {
    const { uid, accessToken } = currentSession();
    const response = await KSPlusPromoCodeAPI.applyPromoCode(uid, code);
    const promoCode = response.result?.response;
    const content = confirmationOf(response.result);
    if (promoCode?.id?.trim() && content) {
      await getUserKudoSavingsProfile(MODULE_ID, accessToken);
      return promoCodeOperationSuccess({ promoCode, content });
    }
    // Behind the error, the list comes to show whether the code was taken after all.
    if (response.ok || mayHaveBeenCarriedOut(response)) lookUpPlan();
    return promoCodeOperationFailure(response);
  }

  const { send: applyPromoCode } = useSendOnce(async (_attempt, code: string) => {
    if (hasPromoCodes() && (await execute(() => apply(code)))) onApplied();
  });

  return { applyPromoCode, promoCodeData: value?.promoCode, successContent: value?.content, error, reset };
}
