import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import { KS_COLORS } from '../colors';
import type { MODULE_ID } from '../constants';
import { loyaltyHeader } from '../ui/loyaltyHeader';

interface PurseletRoutes {
  PurseletTransactions: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, PurseletRoutes> {}
}

export const screens: ScreenRows<PurseletRoutes> = {
  PurseletTransactions: {
    component: lazyScreen(async () => (await import('./PurseletTransactions')).PurseletTransactions),
    fromOutside: true,
    options: {
      title: 'MY KUDO SAVINGS',
      header: loyaltyHeader({
        showBackButton: true,
        titleOverride: 'MY KUDO SAVINGS',
        headerGradientOverride: KS_COLORS.purseletTransactionHeaderGradient,
        headerTitleColorOverride: KS_COLORS.headerTitle,
        compact: true,
        showDivider: false,
      }),
    },
  },
};
