import type { PaymentCard, PaymentMethodTypeName } from 'kad-contracts/payments';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { PAYMENT_METHODS_ASSET_MAP, PaymentCardIssuers, PaymentCardType } from '../constants';

/** The first match wins. */
const CARD_TYPES: [RegExp, PaymentCardType][] = [
  [/^5[1-5]/, PaymentCardType.MasterCard],
  [/^4/, PaymentCardType.Visa],
  [/^3[47]/, PaymentCardType.AmericanExpress],
  [/^(56147500|502219|601024|60901900|735328)/, PaymentCardType.RCS],
  [/^971008[45]\d/, PaymentCardType.TallybankCard],
  [/^9/, PaymentCardType.StaffCard],
];

const ISSUERS: [RegExp, PaymentCardIssuers][] = [
  [/^4/, PaymentCardIssuers.Visa],
  [/^5[1-5]/, PaymentCardIssuers.MasterCard],
  [/^(6011|644|65)/, PaymentCardIssuers.Discover],
  [/^3[47]/, PaymentCardIssuers.AmericanExpress],
];

const isAccepted = (type: PaymentCardType) =>
  type !== PaymentCardType.AmericanExpress || isUserFeatureFlagEnabled(FeatureFlagKey.EnableAmex);

export function getCardType(cardNumber?: string | null): PaymentCardType {
  const match = CARD_TYPES.find(([start, type]) => start.test(cardNumber ?? '') && isAccepted(type));
  return match?.[1] ?? PaymentCardType.Unknown;
}

/** Nothing uses it yet. */
export const determineCardIssuer = (cardNumber: string) => ISSUERS.find(([start]) => start.test(cardNumber))?.[1] ?? '';

/** "Visa 41111111****6789". Nothing uses it yet. */
export const getPaymentCardInfo = (card?: Pick<PaymentCard, 'maskedCardNumber'> | null) =>
  card?.maskedCardNumber ? `${determineCardIssuer(card.maskedCardNumber)} ${card.maskedCardNumber}` : '';

export function getPaymentImagesForAvailableMethods(types: PaymentMethodTypeName[]) {
  return types
    .flatMap((type) => [PAYMENT_METHODS_ASSET_MAP[type] ?? []].flat())
    .filter(({ source }) => isAccepted(source))
    .sort((one, other) => one.sortIndex - other.sortIndex);
}
