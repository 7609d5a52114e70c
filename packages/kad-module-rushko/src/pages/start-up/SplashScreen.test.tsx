import { act, render, waitFor } from '@testing-library/react-native';
import { StoreProvider } from 'easy-peasy';
import { Storage, signOut } from 'kad-engine';
import { playServices } from 'kad-engine/testing';
import { MODULE_ID } from '../../constants';
import { deliveryAddressStoreState, unreportedAddressState } from '../../customer/addresses/slice';
import { cartStoreState } from '../../customer/cart/slice';
import { orderCartStoreState } from '../../customer/orders/amendment/slice';
import { OrderService } from '../../customer/orders/OrderService';
import { ordersStoreState } from '../../customer/orders/slice';
import { deliveryActions, deliveryState } from '../../store';
import { createDeliveryStore } from '../../testing';
import { SplashScreen } from './SplashScreen';
import type { LastVisit } from './slice';
import { appStoreState, lastVisitState } from './slice';

const address = { identifier: 'home', coordinates: { latitude: -33.9, longitude: 18.4 } };
const userProfile = { identifier: 'customer', lastUsedAddress: address, userSegment: {}, addresses: [address] };
const identity = { uid: 'uid', firstName: 'Naledi', loyaltyCards: { cards: [{ cardNumber: '1', active: true }] } };

type Services = Parameters<typeof playServices>[0];

const healthy: Services = {
  '/token/dsl': () => ({ data: { access_token: 'client' } }),
  '/customer-profile/': () => ({ data: { userProfile, paymentPopUpAtCheckoutCounter: 0 } }),
  '/countries/ZA/users': () => ({ data: { response: { user: identity } } }),
  '/store-contexts': () => ({ data: { items: [{ storeId: '1101', serviceOptionIds: ['sixty-min-delivery'] }] } }),
};
const down = () => ({ status: 500 });

/** A signed-in customer opens the app, and did so before when there is a `lastVisit`. */
async function launch(changes: Services = {}, lastVisit?: LastVisit) {
  const services = playServices({ ...changes, ...healthy, ...changes });
  const store = createDeliveryStore({
    appStoreState,
    cartStoreState,
    lastVisitState,
    deliveryAddressStoreState,
    unreportedAddressState,
    ordersStoreState,
    orderCartStoreState,
  });
  await waitFor(() => expect(store.getState().isRehydrated).toBe(true));
  const actions = store.getActions();
  actions.modules.setModuleStatuses([{ id: MODULE_ID, status: 'loading' }]);
  actions.tokens.updateTokens({ accessToken: 'access', refreshToken: 'refresh', expiresIn: Date.now() + 3_600_000 });
  actions.auth.setUid('uid');
  // As the sign-in left it, before it added a card.
  actions.auth.setUserProfile({ loyaltyCards: { cards: [] } });
  actions.auth.setIsAuthenticated(true);
  if (lastVisit) deliveryActions().lastVisit.updateLastVisit(lastVisit);

  const reset = jest.fn();
  const show = () =>
    render(
      <StoreProvider store={store}>
        <SplashScreen navigation={{ reset }} />
      </StoreProvider>,
    );
  const opens = async (screen: string, params?: object) => {
    await waitFor(() => expect(reset).toHaveBeenCalled());
    expect(reset.mock.lastCall[0].routes).toEqual([{ name: screen, params: expect.objectContaining(params ?? {}) }]);
    expect(store.getState().ui.loader.isVisible).toBe(false);
    // Links and push messages wait at every other page.
    const isShop = [HOME, 'kad-module-rushko-EditProducts'].includes(screen);
    await waitFor(() => expect(store.getState().modules.areAllModulesReady).toBe(isShop));
  };
  const dialog = async () => {
    await waitFor(() => expect(store.getState().ui.modal.config.isVisible).toBe(true));
    return store.getState().ui.modal.config;
  };
  return { store, services, reset, show, opens, dialog };
}

const HOME = 'Home-Tab-Stack';

beforeEach(() => Storage.clear());
// The app would go on loading in the background, and a load of orders within a second of the last one sends nothing.
afterEach(signOut);

test.each<[string, Services, string, object]>([
  ['all is well', {}, HOME, {}],
  ['the identity service is down', { '/countries/ZA/users': down }, HOME, {}],
  [
    'the customer has no address yet',
    {
      '/customer-profile/': () => ({ data: { userProfile: { ...userProfile, lastUsedAddress: null, addresses: [] } } }),
    },
    'kad-module-rushko-ChooseLocation',
    { isOnboarding: true },
  ],
  [
    'the only address was saved, but has not come into use',
    { '/customer-profile/': () => ({ data: { userProfile: { ...userProfile, lastUsedAddress: null } } }) },
    HOME,
    {},
  ],
  [
    'nobody delivers to the address',
    { '/store-contexts': () => ({ data: { items: [] } }) },
    'kad-module-rushko-ChooseLocation',
    { isOnboarding: true },
  ],
  [
    'the catalogue refuses the address',
    { '/store-contexts': () => ({ status: 400 }) },
    'kad-module-rushko-ChooseLocation',
    { isOnboarding: true },
  ],
  [
    'the address has no coordinates',
    {
      '/customer-profile/': () => ({
        data: { userProfile: { ...userProfile, lastUsedAddress: { identifier: 'home' } } },
      }),
    },
    'kad-module-rushko-ChooseLocation',
    { isOnboarding: true },
  ],
  [
    'the account is linked to someone else',
    {
      '/customer-profile/': () => ({ status: 500, data: { exception: 'UID DOES NOT MATCH' } }),
      '/servicetickets': () => ({ data: { response: { referenceNumber: 'T1' } } }),
    },
    'kad-module-rushko-OnboardingError',
    { ticketReference: 'T1' },
  ],
  [
    'the account is linked to someone else and no ticket can be raised',
    { '/customer-profile/': () => ({ status: 409, data: { exception: 'No user returned' } }), '/servicetickets': down },
    'kad-module-rushko-OnboardingError',
    { ticketReference: 'ERROR_GENERATING_TICKET' },
  ],
])('when %s, the customer goes on where they can', async (_case, services, screen, params) => {
  const { show, opens } = await launch(services);
  show();
  await opens(screen, params);
});

test.each([
  [1, 'work'],
  [48, 'home'],
])('%i hours after a choice that the customer service did not hear of, "%s" is in use', async (hours, expected) => {
  const work = { ...address, identifier: 'work' };
  const profile = { ...userProfile, addresses: [address, work] };
  const { show, opens } = await launch({ '/customer-profile/': () => ({ data: { userProfile: profile } }) });
  const chosenAt = Date.now() - hours * 3_600_000;
  deliveryActions().unreportedAddress.updateChoice({ identifier: 'work', chosenAt });
  show();
  await opens(HOME);
  expect(deliveryState().deliveryAddress.deliveryAddress?.identifier).toBe(expected);
});

test('after the address in use was deleted, the first of the others is in use', async () => {
  const addresses = ['work', 'mom'].map((identifier) => ({ ...address, identifier }));
  const profile = { ...userProfile, lastUsedAddress: null, addresses };
  const { show, opens } = await launch({ '/customer-profile/': () => ({ data: { userProfile: profile } }) });
  show();
  await opens(HOME);
  expect(deliveryState().deliveryAddress.deliveryAddress?.identifier).toBe('work');
});

describe('a customer who comes back', () => {
  const lastVisit: LastVisit = { customer: userProfile, storeContexts: [{ storeId: '1101' }] };
  const asksForHome = 'app-home-screen-view';

  test('has Home on its way before the profile has come, and asks for nothing twice', async () => {
    let answer = () => {};
    const { show, opens, services, reset } = await launch(
      {
        '/customer-profile/': (call) =>
          new Promise((resolve) => {
            answer = () => resolve(healthy['/customer-profile/']?.(call) as object);
          }),
      },
      lastVisit,
    );
    show();
    await waitFor(() => expect(services.callsTo(asksForHome)).toHaveLength(1));
    await waitFor(() => expect(services.callsTo('/store-contexts')).toHaveLength(1));
    expect(reset).not.toHaveBeenCalled();
    await act(async () => answer());
    await opens(HOME);
    for (const call of ['/store-contexts', '/orders/groups', '/offers-for-you']) {
      expect(services.callsTo(call)).toHaveLength(1);
    }
  });

  test("has Home's first products on their way as soon as today's deals are known", async () => {
    const { show, services } = await launch(
      { '/offers-for-you': () => ({ data: { success: true, promotions: { forYou: ['deal-of-today'] } } }) },
      lastVisit,
    );
    deliveryActions().lastVisit.updateFirstList({ productIds: ['milk'] });
    show();
    await waitFor(() => expect(services.callsTo('/products/filter')).toHaveLength(1));
    expect(services.callsTo('/products/filter')[0]?.url).toContain('particularMemberBonusBuyIds=deal-of-today');
  });

  test('gets the stores of the address that was last used on another phone', async () => {
    const elsewhere = { identifier: 'work', coordinates: { latitude: -26.2, longitude: 28 } };
    const { show, opens, services } = await launch(
      {
        '/customer-profile/': () => ({ data: { userProfile: { ...userProfile, lastUsedAddress: elsewhere } } }),
        '/store-contexts': ({ data }) => ({
          data: { items: [{ storeId: JSON.stringify(data).includes('-26.2') ? '2201' : '1101' }] },
        }),
      },
      lastVisit,
    );
    show();
    await opens(HOME);
    expect(services.callsTo('/store-contexts')).toHaveLength(2);
    expect(deliveryState().catalogue.storeContexts).toEqual([{ storeId: '2201' }]);
  });

  test('keeps no store when nobody delivers there any more', async () => {
    const { show, opens } = await launch({ '/store-contexts': () => ({ data: { items: [] } }) }, lastVisit);
    show();
    await opens('kad-module-rushko-ChooseLocation');
    expect(deliveryState().catalogue.storeContexts).toBeNull();
  });
});

test('Home and its links do not wait for services that hang', async () => {
  const hangs = () => new Promise<object>(() => {});
  const { show, opens } = await launch({
    '/countries/ZA/users': hangs,
    '/orders/groups': hangs,
    '/carts/user': hangs,
  });
  jest.useFakeTimers();
  show();
  await act(() => jest.advanceTimersByTimeAsync(11_000));
  await opens(HOME);
});

test('an order that the customer was changing opens first', async () => {
  const order = { id: 'second', status: { code: 'amend' } };
  const orders = jest.spyOn(OrderService, 'getOrderGroups').mockResolvedValue({
    ok: true,
    result: [
      { id: 'a', orders: [{ id: 'first', status: { code: 'placed' } }] },
      { id: 'b', orders: [order] },
    ],
    error: null,
    warning: null,
  });
  const { show, opens } = await launch();
  show();
  await opens('kad-module-rushko-EditProducts', { order });
  orders.mockRestore();
});

test.each([
  ['/customer-profile/', { status: 503 }, 4],
  ['/store-contexts', { status: 503 }, 3],
  ['/customer-profile/', 'late' as const, 1],
  ['/store-contexts', 'late' as const, 1],
])('while %s answers %j, the customer can try again after %i calls', async (service, failure, calls) => {
  let isDown = true;
  const { show, opens, dialog, services } = await launch({
    [service]: (call) => (isDown ? failure : (healthy[service]?.(call) ?? 'lost')),
  });
  show();
  const { dismissable, primaryAction } = await dialog();
  expect(dismissable).toBe(false);
  expect(services.callsTo(service)).toHaveLength(calls);
  isDown = false;
  act(() => primaryAction?.());
  await opens(HOME);
});

test('or signs out, which takes the phone off the messages about their orders', async () => {
  const { show, dialog, store, services, reset } = await launch({
    '/customer-profile/': down,
    '/session/super-app/logout': () => ({}),
  });
  show();
  const { secondaryAction } = await dialog();
  act(() => secondaryAction?.());
  await waitFor(() => expect(services.callsTo('/session/super-app/logout')).toHaveLength(1));
  expect(services.callsTo('/session/super-app/logout')[0]?.data).toMatchObject({ uid: 'uid', accessToken: 'access' });
  expect(store.getState().auth.isAuthenticated).toBe(false);
  expect(reset).not.toHaveBeenCalled();
});

test('a network lost behind the dialog does not sign the customer out', async () => {
  const { show, dialog, store } = await launch({ '/customer-profile/': down });
  const screen = show();
  await dialog();
  screen.unmount();
  await act(async () => {});
  expect(store.getState().ui.modal.config.isVisible).toBe(false);
  expect(store.getState().auth.isAuthenticated).toBe(true);
});

test('a customer without an active loyalty card is signed out, so that the sign-in can add one', async () => {
  const { show, store, reset } = await launch({
    '/countries/ZA/users': () => ({ data: { response: { user: { ...identity, loyaltyCards: { cards: [] } } } } }),
  });
  show();
  await waitFor(() => expect(store.getState().auth.isAuthenticated).toBe(false));
  expect(reset).not.toHaveBeenCalled();
});

test('an answer that arrives after the sign-out is dropped', async () => {
  let answer = () => {};
  const { show, store, services } = await launch({
    '/customer-profile/': () =>
      new Promise((resolve) => {
        answer = () => resolve({ data: { userProfile } });
      }),
  });
  const screen = show();
  await waitFor(() => expect(services.callsTo('/customer-profile/')).toHaveLength(1));
  act(() => store.getActions().auth.logout());
  screen.unmount();
  await act(async () => answer());
  expect(deliveryState().user.user).toBeNull();
  expect(store.getState().ui.loader.isVisible).toBe(false);
});

test('shown again after a loss of network, it begins anew when it was interrupted, and else goes straight to Home', async () => {
  let isSlow = true;
  const { show, opens, services, reset } = await launch({
    '/store-contexts': async (call) => {
      if (isSlow) await new Promise(() => {});
      return healthy['/store-contexts']?.(call) as object;
    },
  });
  const interrupted = show();
  await waitFor(() => expect(services.callsTo('/store-contexts')).toHaveLength(1));
  interrupted.unmount();
  expect(reset).not.toHaveBeenCalled();

  isSlow = false;
  const finished = show();
  await opens(HOME);
  finished.unmount();
  reset.mockClear();
  const profileCalls = services.callsTo('/customer-profile/').length;

  show();
  await opens(HOME);
  expect(services.callsTo('/customer-profile/')).toHaveLength(profileCalls);
});
