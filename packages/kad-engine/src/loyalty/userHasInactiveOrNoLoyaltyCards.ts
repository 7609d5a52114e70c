import type { UserProfile } from '../store/auth';

export const userHasInactiveOrNoLoyaltyCards = ({ loyaltyCards }: UserProfile) =>
  !loyaltyCards?.cards?.some(({ active }) => active);
