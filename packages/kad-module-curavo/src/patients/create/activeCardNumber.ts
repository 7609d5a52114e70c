import type { UserProfile } from 'kad-engine';

/** Only the first loyalty card counts. */
export function activeCardNumber({ loyaltyCards }: UserProfile) {
  const card = loyaltyCards?.cards?.[0];
  return card?.active ? (card.cardNumber ?? '') : undefined;
}
