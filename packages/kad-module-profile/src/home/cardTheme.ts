import type { User } from 'kad-contracts/gateway';

export const LoyaltyCardType = {
  BRINDLE: 'Brindle',
  BRINDLE_CARD_PREFIX: '9710084',
  TOLLMARK: 'Tollmark',
  TOLLMARK_CARD_PREFIX: '9710085',
} as const;

const { BRINDLE, BRINDLE_CARD_PREFIX, TOLLMARK, TOLLMARK_CARD_PREFIX } = LoyaltyCardType;

/** The group's card shows only for a customer who holds it and no card of the supermarket. */
export function getCardTheme(loyaltyCards: User['loyaltyCards']) {
  const holds = (theme: string, prefix: string) =>
    loyaltyCards?.cards?.some((card) => card.theme === theme && card.active && card.cardNumber?.startsWith(prefix));
  return !holds(BRINDLE, BRINDLE_CARD_PREFIX) && holds(TOLLMARK, TOLLMARK_CARD_PREFIX) ? TOLLMARK : BRINDLE;
}
