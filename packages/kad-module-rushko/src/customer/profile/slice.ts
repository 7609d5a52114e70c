import type { CustomerProfile } from 'kad-contracts/customer';
import type { WalletAccount } from 'kad-contracts/payments';
import { defineSlice } from 'kad-engine/slices';

/** Each part is missing until it has loaded once. */
interface UserState {
  user: CustomerProfile | null;
  /** The wallet account. */
  userAccount?: WalletAccount;
  /** Ids of the favourite products. */
  userFavourites?: string[];
}

const USER_STORE_INITIAL_STATE: UserState = { user: null };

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
