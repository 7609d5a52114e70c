import { act, render } from '@testing-library/react-native';
import type { DeliveryAddress } from 'kad-contracts/customer';
import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import type { OrderGroup } from 'kad-contracts/orders';
import type { PaymentCard } from 'kad-contracts/payments';
import { type Feature, navigationRef, type RouteName, reportFirstPage, signOut } from 'kad-engine';
import { connectToBackend, createPackageApp, FakeSocket, stopClockAt } from 'kad-engine/testing';
import { bffService } from 'local-backend/src/bff/service';
import type { Service } from 'local-backend/src/core/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { orderingServices } from 'local-backend/src/orderingServices';
import { type ComponentType, type ReactNode, useEffect } from 'react';
import { MODULE_ID } from '../../constants';
import { DeliveryPackage } from '../../DeliveryPackage';
import { aboutFeature } from '../../pages/about/feature';
import { addressesFeature } from '../../pages/addresses/feature';
import { cartFeature } from '../../pages/basket/feature';
import { checkoutFeature } from '../../pages/checkout/feature';
import { homeFeature } from '../../pages/home/feature';
import { ordersFeature } from '../../pages/orders/feature';
import { paymentsFeature } from '../../pages/paying/feature';
import { productFeature } from '../../pages/product/feature';
import { searchFeature } from '../../pages/search/feature';
import { startUpFeature } from '../../pages/start-up/feature';
import { trackingFeature } from '../../pages/tracking/feature';
import { catalogueFeature } from '../../shop/catalogue/feature';
import { slotsFeature } from '../../shop/slots/feature';
import { uiFeature } from '../../ui/feature';
import { customerFeature } from '../profile/feature';
// Its row loads it on demand. Imported here, a change to it also runs these tests.
import '../../pages/start-up/SplashScreen';

interface Account {
  addresses: DeliveryAddress[];
  cards: PaymentCard[];
  orderGroups: OrderGroup[];
  charges: { amount: number; for: string }[];
}

type ScreenName<Name = RouteName> = Name extends `${typeof MODULE_ID}-${infer Screen}` ? Screen : never;
/** Each is handed the props of its route. */
type Pages = Partial<Record<ScreenName, (props: never) => ReactNode>>;

/** From the start to a delivered order. */
const orderingFeatures = [
  startUpFeature,
  customerFeature,
  catalogueFeature,
  homeFeature,
  productFeature,
  searchFeature,
  addressesFeature,
  slotsFeature,
  cartFeature,
  checkoutFeature,
  paymentsFeature,
  ordersFeature,
  trackingFeature,
  aboutFeature,
  uiFeature,
];

let closeShop: (() => Promise<void>) | undefined;
afterEach(() => closeShop?.());

interface Needs {
  /** Besides those of the way from the start to a delivered order. */
  features?: Feature[];
  services?: Service[];
}

/**
 * For tests of flows: the package with its real store, navigator, start-up and socket client, against the local
 * services on a stopped clock. Pages are blank unless `pages` brings them.
 */
export async function openShop(mobile: string, pages: Pages = {}, { features = [], services = [] }: Needs = {}) {
  stopClockAt('2026-03-02T10:00:00+02:00');
  FakeSocket.install();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const { store, app } = await createPackageApp(withBlankPages([...orderingFeatures, ...features], pages));
  const shop = backendInProcess(bffService, ...orderingServices, ...services);
  const backend = connectToBackend(shop);
  let line: { socket: FakeSocket; close(): void } | undefined;

  /** Opens the app's newest socket and joins it to the services. */
  function acceptSocket() {
    const socket = FakeSocket.all.at(-1);
    if (line && line.socket.readyState !== FakeSocket.OPEN) line.close();
    if (socket?.readyState !== 0) return;
    socket.open();
    const { acknowledge, close } = shop.listen(store.getState().auth.uid, (text) => socket.receive(text));
    socket.send = (text) => {
      socket.sent.push(text);
      acknowledge(JSON.parse(text).messageId);
    };
    line = { socket, close };
  }

  /** Moves the clock, and lets the calls of every step be answered. */
  async function pass(ms: number) {
    const step = Math.max(100, ms / 40);
    for (let passed = 0; passed < ms; passed += step) {
      await act(async () => {
        for (let turn = 0; turn < 40; turn++) await new Promise(setImmediate);
        acceptSocket();
        await jest.advanceTimersByTimeAsync(step);
      });
    }
  }

  await pass(100);
  await backend.signIn(mobile);
  const { unmount } = render(app);
  closeShop = async () => {
    closeShop = undefined;
    unmount();
    signOut();
    await shop.close();
  };
  await pass(3000);

  /** Starts something without waiting for its end, and lets time pass. */
  async function does(step: () => unknown, ms = 200) {
    await act(async () => void step());
    await pass(ms);
  }
  const account = () => backend.steer<Account>('GET', `/local/account?mobile=${encodeURIComponent(mobile)}`);
  const steer = (route: string, body: object = {}) =>
    act(() => backend.steer('POST', `/local/${route}`, { mobile, ...body }));

  return {
    backend,
    store,
    pass,
    does,
    account,
    steer,
    fails: (fault: { path: string; status?: number; loseAnswer?: boolean; drop?: boolean; times?: number }) =>
      backend.steer('POST', '/local/faults', fault),
    receives: (message: OrderEventMessage, ms?: number) =>
      does(() => FakeSocket.latest.receive(JSON.stringify(message)), ms),

    /** An order from another phone, paid with the card that ends in these digits. */
    async orders(card: string) {
      const [product] = await backend.steer<{ name: string }[]>('GET', '/local/products');
      await steer('order', { lines: [{ name: product?.name, quantity: 10 }], card });
      await pass(2500);
      const [group] = (await account()).orderGroups;
      return { orderGroupId: group?.id ?? '', orderId: group?.orders?.[0]?.id ?? '' };
    },

    /** What is in front of the customer. */
    sees() {
      const { loader, toastyNotification, modal } = store.getState().ui;
      const route = navigationRef.getCurrentRoute();
      return {
        page: route?.name.replace(`${MODULE_ID}-`, ''),
        params: route?.params,
        isCovered: loader.isVisible,
        toast: toastyNotification.configs[0]?.message,
        dialog: modal.config.isVisible ? modal.config.title : undefined,
      };
    },
  };
}

/** It has all its content as soon as it opens. */
function Blank() {
  useEffect(reportFirstPage, []);
  return null;
}

function withBlankPages(features: Feature[], pages: Pages) {
  const given = new Map(Object.entries(pages).map(([screen, page]) => [`${MODULE_ID}-${screen}`, page]));
  return class extends DeliveryPackage {
    constructor() {
      super(features);
      const screens = this.screens().map((screen) =>
        screen.name === 'kad-module-rushko-SplashScreen'
          ? screen
          : { ...screen, component: (given.get(screen.name) ?? Blank) as ComponentType },
      );
      this.screens = () => screens;
    }
  };
}
