import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../../constants';

interface CheckoutRoutes {
  ReviewMyBackups: undefined;
  ValidateTvLicenceScreen: { cartId: string };
  OrderSummary: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, CheckoutRoutes> {}
}

export const screens: ScreenRows<CheckoutRoutes> = {
  ReviewMyBackups: {
    component: lazyScreen(async () => (await import('./backups/ReviewMyBackups')).ReviewMyBackups),
    fromOutside: false,
    isForm: true,
  },
  ValidateTvLicenceScreen: {
    component: lazyScreen(async () => (await import('./tv-licence/ValidateTvLicenceScreen')).ValidateTvLicenceScreen),
    fromOutside: false,
    options: { title: 'Validate TV Licence', header: () => null, animation: 'slide_from_bottom' },
    isForm: true,
  },
  OrderSummary: {
    component: lazyScreen(async () => (await import('./summary/OrderSummary')).OrderSummary),
    fromOutside: false,
    options: { title: 'Order Summary' },
    isForm: true,
  },
};
