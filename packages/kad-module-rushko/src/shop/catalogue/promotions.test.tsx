import type { CustomerProfile } from 'kad-contracts/customer';
import { signOut } from 'kad-engine';
import { playServices, signInAs } from 'kad-engine/testing';
import { deliveryActions, deliveryState } from '../../store';
import { createDeliveryStore } from '../../testing';
import { getPromotions } from './promotions';
import { anItem } from './testProducts';

let isDown: boolean;
let services: ReturnType<typeof playServices>;

const shopAt = (storeId: string) => deliveryActions().catalogue.updateStoreContexts([{ storeId }]);
const storedIds = () => deliveryState().catalogue.promotions?.offersForYou?.products.map(({ id }) => id);

beforeEach(() => {
  isDown = false;
  createDeliveryStore();
  signInAs('naledi');
  deliveryActions().user.updateUser({ identifier: 'naledi' } as CustomerProfile);
  shopAt('gardens');
  services = playServices({
    '/offers-for-you': () => ({ data: { success: true, promotions: { forYou: ['a', 'b'], previouslyBought: ['c'] } } }),
    '/promotions/forYou': ({ url }) =>
      isDown ? { status: 500 } : { data: { success: true, items: [anItem({ id: /storeIds=(\w+)/.exec(url)?.[1] })] } },
  });
});

test('screens that ask together share one run', async () => {
  await Promise.all([getPromotions(), getPromotions()]);
  expect(services.callsTo('/offers-for-you')).toHaveLength(1);
  expect(services.callsTo('particularMemberBonusBuyIds=a,b,c&')).toHaveLength(1);
});

test("a run for the former address's stores writes nothing", async () => {
  const former = getPromotions();
  shopAt('rosebank');
  await getPromotions();
  expect(await former).toBeUndefined();
  expect(storedIds()).toEqual(['rosebank']);
});

test('a sign-out ends a run', async () => {
  const former = getPromotions();
  signOut();
  signInAs('sipho');
  await former;
  expect(services.callsTo('/promotions/forYou')).toEqual([]);
  expect(storedIds()).toBeUndefined();
});

test('a failure keeps the offers that there are, and does not say that there are none', async () => {
  isDown = true;
  await getPromotions();
  // Pages wait for the record.
  expect(deliveryState().catalogue.promotions).not.toBeNull();
  expect(storedIds()).toBeUndefined();
  isDown = false;
  await getPromotions();
  isDown = true;
  await getPromotions();
  expect(storedIds()).toEqual(['gardens']);
});
