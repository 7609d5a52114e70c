import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../../constants';

interface SlotRoutes {
  DeliverySlotModalScreen: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, SlotRoutes> {}
}

export const screens: ScreenRows<SlotRoutes> = {
  DeliverySlotModalScreen: {
    component: lazyScreen(async () => (await import('./DeliverySlotModalScreen')).DeliverySlotModalScreen),
    fromOutside: true,
    options: { title: 'Delivery Slot', presentation: 'modal' },
  },
};
