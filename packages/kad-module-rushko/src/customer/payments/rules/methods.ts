import type { PaymentCard, PaymentMethod, PaymentMethodTypeName, V2RetryPaymentPayload } from 'kad-contracts/payments';
import { serviceOptionId } from '../../../serviceOptions';
import { PaymentMethodType } from '../constants';
import { getCardType } from './cardType';
import { isCvvComplete } from './cvv';

type MaybeMethod = PaymentMethod | null | undefined;

export const isCard = (method: MaybeMethod) => method?.type === PaymentMethodType.EcentricCard;
export const isCapitecPay = (method: MaybeMethod) => method?.type === PaymentMethodType.StitchCapitecPay;

export const getPaymentMethodToAutoSelect = (methods?: PaymentMethod[] | null, takeFirst = false) =>
  methods?.find(({ options }) => takeFirst || options?.isDefault) ?? methods?.[0];

export const mapCardToPaymentMethod = (
  card: PaymentCard & { cvvRequired?: boolean },
  selected = false,
): PaymentMethod => ({
  type: PaymentMethodType.EcentricCard,
  previouslyUsed: card.cardHasBeenUsed,
  selected,
  options: card,
});

/** A card whose month has two digits. */
export const formatCardExpiryMonth = (method: PaymentMethod): PaymentMethod =>
  isCard(method) && method.options
    ? { ...method, options: { ...method.options, expiryMonth: method.options.expiryMonth?.padStart(2, '0') } }
    : method;

export function getUsedPaymentMethodDisplayText(method: MaybeMethod): string {
  if (isCapitecPay(method)) return 'Capitec Pay';
  return (isCard(method) && method?.options?.maskedCardNumber) || '';
}

export function canRetryPayment(method: MaybeMethod, cvv?: string | null): boolean {
  if (!isCard(method)) return isCapitecPay(method);
  return !method?.options?.cvvRequired || isCvvComplete(cvv ?? '', getCardType(method.options.maskedCardNumber));
}

/** An order may name no method, such as one that wallet credit has paid. */
export function buildV2Payment(method: MaybeMethod, cvv?: string): V2RetryPaymentPayload {
  const type = method?.type ?? PaymentMethodType.StitchCapitecPay;
  switch (type) {
    case PaymentMethodType.EcentricCard:
      return { ecentricCardPayment: { token: method?.options?.token ?? '', cvv } };
    case PaymentMethodType.StitchCapitecPay:
      return { stitchCapitecPay: {} };
  }
}

export const isPaymentMethodSelected = (method: PaymentMethod, selected: MaybeMethod) =>
  method.type === selected?.type && (isCapitecPay(method) || method.options?.token === selected.options?.token);

export const isPaymentMethodEnabled = (enabled: { type: string }[] | undefined, type: PaymentMethodTypeName) =>
  !!enabled?.some((entry) => entry.type === type);

type Cart = { id: string } | null | undefined;

/** The carts that a checkout pays for. */
export function determineCartIds(option: serviceOptionId | undefined, sixtyMinCart: Cart, oneDayCart: Cart): string[] {
  if (option === serviceOptionId.SixtyMinute && sixtyMinCart) return [sixtyMinCart.id];
  if (option === serviceOptionId.OneDay && oneDayCart) return [oneDayCart.id];
  return [sixtyMinCart, oneDayCart].flatMap((cart) => cart?.id ?? []);
}
