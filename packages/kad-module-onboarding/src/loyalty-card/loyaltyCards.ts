import type { UserProfile } from 'kad-engine';

export const userHasInactiveOrNoLoyaltyCards = ({ loyaltyCards }: UserProfile) =>
  !loyaltyCards?.cards?.some(({ active }) => active);
