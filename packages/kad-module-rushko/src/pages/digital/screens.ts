/*
 * Declares the routes of digital purchases, their recipients and bills, and the screen behind
 * each. `DigitalRoutes` holds the params, is merged into the engine's `Routes` for typed
 * navigation, and also types the `screens` table, so a route and its row have to be changed
 * together. The components sit behind dynamic imports, which keeps their modules from loading
 * along with this table.
 */
import type { RecipientInput, SavedRecipient } from 'kad-contracts/recipients';
import { BottomTabId, lazyScreen, optionalText, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../../constants';
import type { Product } from '../../shop/catalogue/product';
import type { Biller } from './bills/samples';

/**
 * A route whose type includes `undefined` can be opened without params. The summary and the detail
 * page can't, and their rows have `fromOutside: false`.
 */
interface DigitalRoutes {
  /** Only a direct top-up has a recipient. */
  DigitalOrderSummary: { product: Product; recipient?: SavedRecipient };
  /** With an id, that purchase's details open at once. */
  DigitalDeliveriesHistory: { digitalOrderId?: string } | undefined;
  /** Reference and date are those of the order group. */
  DigitalOrderDetail: { digitalOrderId: string; orderReference?: string; orderDate?: string };
  WhoIsThisFor: { product?: Product } | undefined;
  /**
   * The callback is a function, which no link can carry, so this page also has to work without it.
   */
  AddContact:
    | { existingRecipientMobiles?: string[]; onSelectRecipient?: (contact: RecipientInput) => void }
    | undefined;
  BillPayments: undefined;
  BillsList: { bills?: Biller[] } | undefined;
  PayAccount: { referenceNumber?: string } | undefined;
}

/**
 * Declaration merging adds the routes to the engine's own interface. `MODULE_ID` is needed only as
 * a type, so nothing is imported at run time for it.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, DigitalRoutes> {}
}

/**
 * `fromOutside` is a boolean or, as for the history page, an object that names the param and how
 * it is read.
 */
export const screens: ScreenRows<DigitalRoutes> = {
  DigitalOrderSummary: {
    component: lazyScreen(async () => (await import('./purchase/DigitalOrderSummary')).DigitalOrderSummary),
    fromOutside: false,
    isForm: true,
  },
  DigitalDeliveriesHistory: {
    component: lazyScreen(async () => (await import('./history/DigitalDeliveriesHistory')).DigitalDeliveriesHistory),
    fromOutside: { digitalOrderId: optionalText },
    options: { title: 'Digital Deliveries', header: screenHeader({ back: { title: 'My Profile' } }) },
  },
  DigitalOrderDetail: {
    component: lazyScreen(async () => (await import('./details/DigitalOrderDetail')).DigitalOrderDetail),
    fromOutside: false,
  },
  WhoIsThisFor: {
    component: lazyScreen(async () => (await import('./recipients/WhoIsThisFor')).WhoIsThisFor),
    fromOutside: true,
    isForm: true,
  },
  AddContact: {
    component: lazyScreen(async () => (await import('./recipients/AddContact')).AddContact),
    fromOutside: true,
  },
  BillPayments: {
    component: lazyScreen(async () => (await import('./bills/BillPayments')).BillPayments),
    fromOutside: true,
    tab: BottomTabId.Home,
  },
  BillsList: {
    component: lazyScreen(async () => (await import('./bills/BillsList')).BillsList),
    fromOutside: true,
    options: { title: 'Bill Payments', header: screenHeader({ back: { title: 'Bill Payments' } }) },
  },
  PayAccount: {
    component: lazyScreen(async () => (await import('./bills/PayAccount')).PayAccount),
    fromOutside: false,
    isForm: true,
  },
};
