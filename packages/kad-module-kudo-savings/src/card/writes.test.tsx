import type { LoyaltyCard } from 'kad-contracts/gateway';
import { testLoyaltyWrites } from '../testing';
import * as api from './api';

testLoyaltyWrites(api, {
  stopLoyaltyCard: {
    args: async () => (await api.loadUserProfile()).result?.response?.user?.loyaltyCards?.cards[0]?.cardNumber ?? '',
    held: ({ loyaltyCards }: { loyaltyCards: LoyaltyCard[] }) => loyaltyCards[0]?.active,
    becomes: false,
  },
});
