import type { PaymentMethod, PaymentMethodsResponse, PaymentMethodTypeName } from 'kad-contracts/payments';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { type BankCard, cardsOf, cardWithToken, isChallenged } from './cards';

/** The card or bank account behind one payment. */
export interface Payer {
  type: PaymentMethodTypeName;
  /** A card's token. */
  identifier: string;
  /** The masked number. */
  displayIdentifier: string;
}

export const cardPayer = ({ token, maskedCardNumber }: BankCard): Payer => ({
  type: 'ecentric-card',
  identifier: token,
  displayIdentifier: maskedCardNumber,
});

export const capitecPayer = ({ identifier, customerId }: Customer): Payer => ({
  type: 'stitch-capitec-pay',
  identifier: `account-${identifier}`,
  displayIdentifier: `******${customerId.slice(-4)}`,
});

/** Refuses another customer's card, and a card that asks for its CVV without one. */
export function checkedCardPayer(shop: Shop, customer: Customer, token: string, cvv = '') {
  const card = cardWithToken(shop, customer, token);
  if (isChallenged(card) && !/^\d{3,4}$/.test(cvv)) refuse(400, { success: false, message: 'This card needs its CVV' });
  return cardPayer(card);
}

/** How the first payment flow names a card. The token is empty when wallet credit pays all. */
export const cardDetails = v.object({ cardToken: v.string(), cardSecurityCode: v.optional(v.string()) });

/** How the second payment flow names a method. It is empty when wallet credit pays all. */
export const methodChoice = v.object({
  ecentricCardPayment: v.optional(v.object({ token: v.string(), cvv: v.optional(v.string()) })),
  stitchCapitecPay: v.optional(v.object({})),
});

/** A card that is named but not charged needs no CVV. */
export function payerOfCard(shop: Shop, customer: Customer, card: v.InferOutput<typeof cardDetails>, isCharged = true) {
  if (!card.cardToken) return undefined;
  if (!isCharged) return cardPayer(cardWithToken(shop, customer, card.cardToken));
  return checkedCardPayer(shop, customer, card.cardToken, card.cardSecurityCode);
}

export function payerOfChoice(shop: Shop, customer: Customer, choice: v.InferOutput<typeof methodChoice>) {
  const { ecentricCardPayment: card, stitchCapitecPay } = choice;
  if (card?.token) return checkedCardPayer(shop, customer, card.token, card.cvv);
  return stitchCapitecPay && capitecPayer(customer);
}

/** Capitec Pay is among the saved methods once it has paid. */
export function savedMethodsOf(shop: Shop, customer: Customer): PaymentMethod[] {
  const methods = cardsOf(shop, customer).map(
    (card): PaymentMethod => ({
      type: 'ecentric-card',
      previouslyUsed: card.cardHasBeenUsed,
      selected: card.isDefault,
      options: {
        ...card,
        cvvRequired: isChallenged(card),
        optionIdentifier: card.token,
        displayIdentifier: card.maskedCardNumber,
      },
    }),
  );
  if (!shop.state.payments.hasUsedCapitecPay[customer.uid]) return methods;
  const { type, identifier, displayIdentifier } = capitecPayer(customer);
  const options = { optionIdentifier: identifier, maskedAccountNumber: displayIdentifier, displayIdentifier };
  return [...methods, { type, previouslyUsed: true, selected: methods.length === 0, options }];
}

export const paymentMethodsOf = (shop: Shop, customer: Customer): PaymentMethodsResponse => ({
  paymentOptions: savedMethodsOf(shop, customer),
  enabledPaymentMethods: customer.featureFlags['enable-v2-payments-orders']
    ? [{ type: 'ecentric-card' }, { type: 'stitch-capitec-pay' }]
    : [{ type: 'ecentric-card' }],
});
