import type { WalletAccount, WalletResponse } from 'kad-contracts/payments';
import { get } from '../core/route';
import { defineService } from '../core/service';
import type { ByUid } from '../core/stored';
import { seededCustomer } from '../customer/customer';
import { type Charge, chargesOf } from './charges';
import { seedWallet, walletOf } from './wallet';

declare module '../core/shop' {
  interface State {
    payments: { wallets: ByUid<WalletAccount>; charges: ByUid<Charge[]> };
  }
}

export const paymentsService = defineService({
  name: 'payments',
  routes: [
    get('/payments/api/v1/account/:customerId').answers<WalletResponse>(({ shop, customer }) => ({
      account: walletOf(shop, customer),
    })),
  ],
  seed: (shop) => ({ wallets: { [seededCustomer(shop, 7).uid]: seedWallet(shop) }, charges: {} }),
  account: (shop, customer) => ({ wallet: walletOf(shop, customer), charges: chargesOf(shop, customer) }),
});
