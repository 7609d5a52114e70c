import type { CustomerProfile } from 'kad-contracts/customer';
import type { WalletAccount } from 'kad-contracts/payments';
import { defineSlice } from 'kad-engine/slices';

interface UserState {
  user: CustomerProfile | null;
  /** The wallet account; empty until it has loaded. */
  userAccount: Partial<WalletAccount>;
  /** Ids of the favourite products. */
  userFavourites: string[];
}

const USER_STORE_INITIAL_STATE: UserState = { user: null, userAccount: {}, userFavourites: [] };

export const userStoreState = defineSlice({
  data: USER_STORE_INITIAL_STATE,
  isPII: true,
  setters: {
    updateUser: 'user',
    updateUserAccount: 'userAccount',
    updateUserFavourites: 'userFavourites',
  },
});

declare module '../../store' {
  interface DeliverySlices {
    userStoreState: typeof userStoreState;
  }
}
