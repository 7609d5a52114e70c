const CREDIT_CARD_DISPLAY_NAMES = {
  AmericanExpress: 'American Express',
  Mastercard: 'Mastercard',
  RCS: 'RCS',
  StaffCard: 'Staff Card',
  VISA: 'Visa',
} as const;

/** Empty for American Express while it is not accepted. */
export type CreditCardType = keyof typeof CREDIT_CARD_DISPLAY_NAMES | '';

export function getCreditCardType(cardNumber?: string | null, isAmexEnabled = false): CreditCardType {
  const number = cardNumber ?? '';
  if (number.startsWith('4')) return 'VISA';
  if (/^3[47]/.test(number)) return isAmexEnabled ? 'AmericanExpress' : '';
  if (number.startsWith('9')) return 'StaffCard';
  if (/^(56147500|502219|601024|60901900|735328)/.test(number)) return 'RCS';
  return 'Mastercard';
}

export const getCreditCardDisplayName = (type: CreditCardType) => type && CREDIT_CARD_DISPLAY_NAMES[type];
