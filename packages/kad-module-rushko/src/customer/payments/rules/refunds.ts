import type { PaymentMethod, V2RefundPayload } from 'kad-contracts/payments';
import { PaymentCardType } from '../constants';
import { checkIfPaymentCardExpired, formatCardExpirationDate } from './cards';
import { getCardType } from './cardType';
import { isCapitecPay, isCard } from './methods';

export const getRefundMethodCardType = (method: PaymentMethod) =>
  isCapitecPay(method) ? PaymentCardType.CapitecPay : getCardType(method.options?.maskedCardNumber);

export const getRefundMethodMaskedNumber = (method: PaymentMethod) =>
  isCapitecPay(method) ? method.options?.maskedAccountNumber : method.options?.maskedCardNumber;

export const isRefundMethodExpired = (method: PaymentMethod) =>
  !isCapitecPay(method) && checkIfPaymentCardExpired(method.options ?? {});

export const formatRefundMethodExpirationDate = (method: PaymentMethod) =>
  isCapitecPay(method) ? '' : formatCardExpirationDate(method.options ?? {});

/** Nothing for a method of an unknown type. */
export function resolvePaymentMethodIdentifier(method: PaymentMethod): string | undefined {
  if (isCard(method)) return method.options?.token;
  return isCapitecPay(method) ? method.options?.optionIdentifier : undefined;
}

/** Null without a method that the money could go to. */
export function buildV2RefundPayload(
  customerId: string,
  creditGroup: string,
  method?: PaymentMethod | null,
): V2RefundPayload | null {
  const identifier = method && resolvePaymentMethodIdentifier(method);
  if (!identifier) return null;
  return {
    userID: customerId,
    source: { creditGroups: [creditGroup] },
    destination: { type: method.type, identifier },
  };
}
