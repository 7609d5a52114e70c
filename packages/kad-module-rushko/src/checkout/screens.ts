import { lazyScreen, type RoutesOf, type ScreenRows, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface CheckoutRoutes {
  ReviewMyBackups: undefined;
  ValidateTvLicenceScreen: object;
  OrderSummary: object | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, CheckoutRoutes> {}
}

export const screens: ScreenRows<CheckoutRoutes> = {
  ReviewMyBackups: { component: lazyScreen(() => unbuilt('checkout/ReviewMyBackups')), fromOutside: true },
  ValidateTvLicenceScreen: {
    component: lazyScreen(() => unbuilt('checkout/ValidateTvLicenceScreen')),
    fromOutside: false,
    options: { title: 'Validate TV Licence', header: () => null, animation: 'slide_from_bottom' },
  },
  OrderSummary: {
    component: lazyScreen(() => unbuilt('checkout/OrderSummary')),
    fromOutside: false,
    options: { title: 'Order Summary' },
  },
};
