/*
 * Lists the routes of the digital pages with their parameters, and gives each one a screen row.
 * DigitalRoutes ties the two together: it is merged into the engine's route types and also types
 * the rows. The components are wrapped in lazyScreen, so their loaders are passed on as functions.
 */
import {
  BottomTabId,
  lazyScreen,
  optionalText,
  type RoutesOf,
  type ScreenRows,
  screenHeader,
  unbuilt,
} from 'kad-engine';
import type { MODULE_ID } from '../constants';

/**
 * A route whose type allows undefined can be opened without parameters; the others need an object.
 */
interface DigitalRoutes {
  DigitalOrderSummary: object;
  DigitalDeliveriesHistory: { digitalOrderId?: string } | undefined;
  DigitalOrderDetail: object;
  WhoIsThisFor: object | undefined;
  AddContact: object | undefined;
  BillPayments: undefined;
  BillsList: object;
  PayAccount: { referenceNumber: string };
}

/**
 * Only an interface can be merged into another module's types, hence the empty body.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, DigitalRoutes> {}
}

/**
 * fromOutside is false for exactly those routes that can't do without parameters.
 * DigitalDeliveriesHistory names a check for its optional id instead of a plain true.
 */
export const screens: ScreenRows<DigitalRoutes> = {
  DigitalOrderSummary: { component: lazyScreen(() => unbuilt('digital/DigitalOrderSummary')), fromOutside: false },
  DigitalDeliveriesHistory: {
    component: lazyScreen(() => unbuilt('digital/DigitalDeliveriesHistory')),
    fromOutside: { digitalOrderId: optionalText },
    options: { title: 'Digital Deliveries', header: screenHeader({ back: { title: 'My Profile' } }) },
  },
  DigitalOrderDetail: { component: lazyScreen(() => unbuilt('digital/DigitalOrderDetail')), fromOutside: false },
  WhoIsThisFor: { component: lazyScreen(() => unbuilt('digital/WhoIsThisFor')), fromOutside: true },
  AddContact: { component: lazyScreen(() => unbuilt('digital/AddContact')), fromOutside: true },
  BillPayments: {
    component: lazyScreen(() => unbuilt('digital/BillPayments')),
    fromOutside: true,
    tab: BottomTabId.Home,
  },
  BillsList: {
    component: lazyScreen(() => unbuilt('digital/BillsList')),
    fromOutside: false,
    options: { title: 'Bill Payments', header: screenHeader({ back: { title: 'Bill Payments' } }) },
  },
  PayAccount: { component: lazyScreen(() => unbuilt('digital/PayAccount')), fromOutside: false },
};
