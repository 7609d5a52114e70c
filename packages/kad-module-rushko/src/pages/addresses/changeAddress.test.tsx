import type { CustomerProfile, DeliveryAddress } from 'kad-contracts/customer';
import { signOut } from 'kad-engine';
import { AddressSynchronization } from '../../customer/addresses/AddressSynchronization';
import { reportPendingAddress } from '../../customer/addresses/addressInUse';
import { addressApi } from '../../customer/addresses/api';
import { changeQuantity } from '../../customer/cart/changeQuantity';
import { setupCarts } from '../../customer/cart/confirmedCarts';
import { MOBILE, openShop, type TestShop } from '../../customer/cart/testing';
import { FeatureFlagKey } from '../../session/flags';
import { DeliverySlotService } from '../../shop/slots/DeliverySlotService';
import { deliveryState } from '../../store';
import { setDeliveryAddress } from './changeAddress';

// There is no navigator here, so the screen would never count as free.
jest.mock('kad-engine', () => ({
  ...jest.requireActual('kad-engine'),
  whenScreenIsFree: (open: () => void) => {
    const timer = setTimeout(open);
    return () => clearTimeout(timer);
  },
}));

const GARDENS = '1101';
const CLAREMONT = '1102';

let shop: TestShop;
let work: DeliveryAddress;
let mom: DeliveryAddress;

const account = () =>
  shop.steer<{ customer: CustomerProfile; addresses: DeliveryAddress[] }>(
    'GET',
    `/local/account?mobile=${encodeURIComponent(MOBILE)}`,
  );
const fail = (path: string, times = 1, status = 500) => shop.steer('POST', '/local/faults', { path, status, times });
const chooseElsewhere = (name: string) => shop.steer('POST', '/local/address', { mobile: MOBILE, name });
const dialog = () => shop.store.getState().ui.modal.config;

/** The address in use, and its grocer. */
function inApp() {
  const { deliveryAddress, catalogue } = deliveryState();
  return [deliveryAddress.deliveryAddress?.name, catalogue.storeContexts?.[0]?.storeId];
}

beforeEach(async () => {
  shop = await openShop();
  const featureFlags = {
    [FeatureFlagKey.EnableSlotDisplayV2]: true,
    [FeatureFlagKey.EnableAddressSynchronization]: true,
  };
  shop.store.getActions().auth.updateUserProfile({ featureFlags });
  [, work = {}, mom = {}] = (await account()).addresses;
});

afterEach(() => shop.close());

const MILK = 'Mooi Meadow Full Cream Fresh Milk 2 L';
const addsElsewhere = (name: string, quantity: number) =>
  shop.steer('POST', '/local/basket', { mobile: MOBILE, lines: [{ name, quantity }] });

describe('with a full basket', () => {
  beforeEach(async () => {
    await addsElsewhere(MILK, 2);
    await setupCarts();
    await shop.pass(0);
  });

  test('an address with the same prices is taken without a question', async () => {
    const basket = shop.onScreen();
    expect(await setDeliveryAddress(mom)).toMatchObject({ success: true, continue: true });
    expect([inApp(), shop.onScreen(), dialog().isVisible]).toEqual([['Mom', GARDENS], basket, false]);
  });

  test('a plus right before another address goes along, and is no change of price', async () => {
    changeQuantity(await shop.product(MILK), 1);
    expect(await setDeliveryAddress(mom)).toMatchObject({ success: true, continue: true });
    expect(dialog().isVisible).toBe(false);
    expect([shop.onScreen(), Object.values((await shop.onServer())[0] ?? {})]).toEqual([await shop.onServer(), [3]]);
  });

  test('a move of the carts whose answer is lost is no failure', async () => {
    await shop.steer('POST', '/local/faults', { path: '/transfer-dummies', loseAnswer: true, times: 1 });
    expect(await setDeliveryAddress(mom)).toMatchObject({ success: true, continue: true });
    expect([inApp(), shop.onScreen()]).toEqual([['Mom', GARDENS], await shop.onServer()]);
  });

  test('"Use Previous Address" leaves everything as it was', async () => {
    const carts = await shop.serverCarts();
    expect(await setDeliveryAddress(work)).toMatchObject({ success: true, continue: false });
    dialog().secondaryAction?.();
    await shop.pass(0);
    expect([inApp(), await shop.serverCarts()]).toEqual([['Home', GARDENS], carts]);
  });

  test('"View changes" keeps what another phone has added since the question', async () => {
    await setDeliveryAddress(work);
    await addsElsewhere('Blue Heron Hake Fillets 600 g', 3);
    dialog().primaryAction?.();
    await shop.pass(100);
    expect([inApp(), shop.onScreen()]).toEqual([['Work', CLAREMONT], await shop.onServer()]);
    expect(Object.values((await shop.onServer())[0] ?? {})).toEqual([2, 3]);
  });

  test.each([
    ['/store-contexts', 'Could not get store contexts. Please contact support.'],
    ['/update-address', 'Could not get cart updates for new address.'],
    ['/transfer-dummies', 'failed to transfer carts'],
  ])('when %s fails, the address stays', async (path, message) => {
    await fail(path, 1, 400);
    expect(await setDeliveryAddress(mom)).toMatchObject({ success: false, message });
    expect([inApp(), dialog().isVisible]).toEqual([['Home', GARDENS], false]);
  });
});

describe('with a basket that has not loaded', () => {
  beforeEach(() => addsElsewhere(MILK, 2));

  test('it is loaded first, and its prices change only with a question', async () => {
    expect(await setDeliveryAddress(work)).toMatchObject({ success: true, continue: false });
    expect([inApp(), dialog().secondaryActionText]).toEqual([['Home', GARDENS], 'Use Previous Address']);
  });

  test('the customer may try again, or change the address without it', async () => {
    await fail('/carts/user', 2);
    await setDeliveryAddress(work);
    dialog().primaryAction?.();
    await shop.pass(100);
    expect([inApp(), dialog().title]).toEqual([['Home', GARDENS], "We couldn't load your basket"]);
    dialog().secondaryAction?.();
    await shop.pass(100);
    expect([inApp(), dialog().isVisible]).toEqual([['Work', CLAREMONT], false]);
  });
});

test('the new stores count also when their second lookup fails', async () => {
  const firstLookup = shop.holdNext('/store-contexts');
  const change = setDeliveryAddress(work);
  const { deliver } = await firstLookup;
  await fail('/store-contexts');
  deliver();
  await change;
  expect(inApp()).toEqual(['Work', CLAREMONT]);
});

test('a sign-out ends the change of an address', async () => {
  const [firstLookup, secondLookup] = [shop.holdNext('/store-contexts'), shop.holdNext('/store-contexts')];
  const change = setDeliveryAddress(work);
  (await firstLookup).deliver();
  await secondLookup;
  signOut();
  await change;
  expect(inApp()).toEqual([undefined, undefined]);
});

test('an address that the service has not heard of is reported again', async () => {
  await fail('/use$', 2);
  await setDeliveryAddress(work);
  expect((await account()).customer.lastUsedAddress?.name).toBe('Home');
  await reportPendingAddress();
  await reportPendingAddress();
  expect((await account()).customer.lastUsedAddress?.name).toBe('Work');
  expect(shop.callsTo(`${work.identifier}/use`)).toHaveLength(3);
});

test('late slots of the former address are dropped', async () => {
  const held = shop.holdNext('/first-slots/all');
  DeliverySlotService.fetchAndStoreAllFirstAvailableDeliverySlots();
  const { deliver } = await held;
  await setDeliveryAddress(work);
  await shop.pass(0);
  deliver();
  await shop.pass(50);
  expect(Object.keys(deliveryState().catalogue.allFirstAvailableDeliverySlots?.slots ?? {})).toContain(CLAREMONT);
});

test("the maps service gets the typed text whole, and none of the app's headers", async () => {
  await addressApi.getPredictions('Long & Loop #2');
  const [call] = shop.callsTo('/autocomplete/');
  expect(new URL(call?.url ?? '').searchParams.get('input')).toBe('Long & Loop #2');
  expect(Object.keys(call?.headers ?? {}).sort()).toEqual(['Accept', 'Cache-Control', 'Content-Type']);
});

describe('an address chosen on another channel', () => {
  /** Gives the promise inside an object, so that awaiting this does not wait for the customer. */
  async function hearOf(name: string) {
    await chooseElsewhere(name);
    const ended = AddressSynchronization.synchronizeCustomerAddress();
    await shop.pass(100);
    return { ended };
  }

  test('two reports make one dialog, and both end with its refresh', async () => {
    const reports = [await hearOf('Work'), await hearOf('Work')];
    expect(inApp()).toEqual(['Home', GARDENS]);
    dialog().primaryAction?.();
    await Promise.all(reports.map(({ ended }) => ended));
    expect([inApp(), dialog().isVisible]).toEqual([['Work', CLAREMONT], false]);
    expect(shop.callsTo('origin=AddressSynchronization')).toHaveLength(1);
  });

  test('is followed also when another dialog takes the place of its own', async () => {
    const { ended } = await hearOf('Work');
    shop.store.getActions().ui.modal.showModal({ title: 'Another' });
    await ended;
    expect([inApp(), dialog().title]).toEqual([['Work', CLAREMONT], 'Another']);
  });

  test.each(['Mom', 'Home'])('gives way to a still newer one: %s', async (name) => {
    const reports = [await hearOf('Work'), await hearOf(name)];
    expect(dialog().isVisible).toBe(name !== 'Home');
    dialog().primaryAction?.();
    await Promise.all(reports.map(({ ended }) => ended));
    expect(inApp()).toEqual([name, GARDENS]);
  });

  test('gives way to one chosen in the app before the dialog could open', async () => {
    await chooseElsewhere('Work');
    AddressSynchronization.synchronizeCustomerAddress();
    await shop.pass(0);
    await setDeliveryAddress(mom);
    await shop.pass(100);
    expect([inApp(), dialog().isVisible]).toEqual([['Mom', GARDENS], false]);
  });

  test('does not outlive a sign-out', async () => {
    const { ended } = await hearOf('Work');
    signOut();
    await ended;
    expect([inApp(), dialog().isVisible]).toEqual([[undefined, undefined], false]);
  });
});
