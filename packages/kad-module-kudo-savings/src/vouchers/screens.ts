import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID, VoucherBrand } from '../constants';

interface VoucherRoutes {
  /** `brand` opens first; `balance` stands in where the Purselet voucher comes without one. */
  MyVouchers: { brand?: VoucherBrand; balance?: string } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, VoucherRoutes> {}
}

export const screens: ScreenRows<VoucherRoutes> = {
  MyVouchers: {
    component: lazyScreen(async () => (await import('./MyVouchers')).MyVouchers),
    fromOutside: true,
    options: { title: 'MY KUDO SAVINGS PLUS', header: screenHeader() },
  },
};
