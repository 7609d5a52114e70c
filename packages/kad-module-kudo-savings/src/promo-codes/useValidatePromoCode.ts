import { arePromoCodesEnabled } from 'kad-engine';
import { KSPlusPromoCodeAPI } from './api';
import { isValidCoupon } from './coupons';
import {
  confirmationOf,
  promoCodeOperationFailure,
  promoCodeOperationSuccess,
  usePromoCodeOperation,
} from './usePromoCodeOperation';

/** Asks what a code is worth, and changes nothing. */
export function useValidatePromoCode() {
  const { execute, isLoading, error, reset } = usePromoCodeOperation();
  const validateCode = (code: string) =>
    execute(() => (arePromoCodesEnabled() ? validate(code) : validateAtGateway(code)));
  return { validateCode, isLoading, error, reset };
}

async function validate(code: string) {
  const response = await KSPlusPromoCodeAPI.validatePromoCode(code);
  const promoCode = response.result?.response;
  const content = confirmationOf(response.result);
  return isValidCoupon(promoCode) && content
    ? promoCodeOperationSuccess({ promoCode, content })
    : promoCodeOperationFailure(response.error);
}

async function validateAtGateway(code: string) {
  const response = await KSPlusPromoCodeAPI.validateLegacyPromoCode(code);
  return isValidCoupon(response.result)
    ? promoCodeOperationSuccess({ promoCode: response.result, content: null })
    : promoCodeOperationFailure(response.error);
}
