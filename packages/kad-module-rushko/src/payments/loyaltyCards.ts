import type { UserProfile } from 'kad-engine';

/** A profile that says nothing about cards isn't one without a card. */
export function userHasInactiveOrNoLoyaltyCards({ loyaltyCards }: UserProfile): boolean {
  return !!loyaltyCards && !loyaltyCards.cards?.some(({ active }) => active);
}
