import type { PaymentMethod } from 'kad-contracts/payments';
import type { ComponentProps } from 'react';
import { CardIcons, type PaymentCardType } from '../constants';
import { getCardType } from '../rules/cardType';
import { isCapitecPay, isCard } from '../rules/methods';
import { CardSvgIcon } from './CardSvgIcon';

interface PaymentCardIconProps extends Omit<ComponentProps<typeof CardSvgIcon>, 'icon'> {
  /** Wins over the number. */
  cardType?: PaymentCardType;
  maskedCardNumber?: string;
}

export function PaymentCardIcon({ cardType, maskedCardNumber, ...drawing }: PaymentCardIconProps) {
  return <CardSvgIcon icon={cardType ?? getCardType(maskedCardNumber)} {...drawing} />;
}

interface PaymentMethodTypeIconProps {
  paymentMethod?: PaymentMethod | null;
  useBaseIcon?: boolean;
}

export function PaymentMethodTypeIcon({ paymentMethod, useBaseIcon: isSmall = true }: PaymentMethodTypeIconProps) {
  if (isCapitecPay(paymentMethod)) return <CardSvgIcon icon={CardIcons.CapitecPay} useBaseIcon={isSmall} />;
  if (!isCard(paymentMethod)) return null;
  return <PaymentCardIcon maskedCardNumber={paymentMethod?.options?.maskedCardNumber} useBaseIcon={isSmall} />;
}
