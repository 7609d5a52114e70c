import { type Action, action, createStore } from 'easy-peasy';
import { serviceOptionId } from '../constants/delivery';
import { type RushkoSlices, storeConfiguration } from './configuration';

interface Model {
  clearStore: Action<Model>;
  rushko: { data: RushkoSlices };
}

function newStore() {
  const rushko = { data: storeConfiguration.data as RushkoSlices };
  return createStore<Model>({ clearStore: action(() => {}), rushko });
}

test('a sign-out leaves no trace of the customer, and keeps what the next sign-in must not show again', () => {
  const store = newStore();
  const before = store.getState().rushko.data;
  const slices = store.getActions().rushko.data;
  slices.userStoreState.updateUser({ identifier: 'first' });
  slices.deliveryAddressStoreState.updateDeliveryAddress({ identifier: 'home' });
  slices.cartStoreState.updateCheckoutServiceOption(serviceOptionId.OneDay);
  slices.myListStoreState.updateMyListDetailsAction({ myListName: 'Braai' });
  slices.creditAndReturns.markReturnTrackingAutoLaunched('return');
  slices.ordersStoreState.updateOrderGroups([{ id: 'group' }]);
  slices.catalogueStoreState.updateBannerMacroFilterId({ banner: 'curavo', id: 'filter' });
  const order = { id: 'order', address: 'somewhere' };
  slices.deliveredOrderStoreState.updateRecentlyDeliveredOrder(order);
  slices.multiCartStoreState.updateHasCreatedMultipleCartsBefore(true);

  store.getActions().clearStore();

  const { deliveredOrderStoreState, multiCartStoreState, ...cleared } = store.getState().rushko.data;
  for (const [name, slice] of Object.entries(cleared)) {
    expect([name, slice.data]).toEqual([name, before[name as keyof typeof cleared].data]);
  }
  expect('checkoutServiceOption' in cleared.cartStoreState.data).toBe(false);
  expect(deliveredOrderStoreState.data.recentlyDeliveredOrder).toEqual({ id: 'order' });
  expect(multiCartStoreState.data.hasCreatedMultipleCartsBefore).toBe(true);
});

test('slots that arrive for a store that has been left are dropped', () => {
  const store = newStore();
  const { catalogueStoreState } = store.getActions().rushko.data;
  const stored = () => store.getState().rushko.data.catalogueStoreState;
  const slots = (startTime: string) => ({ product: { 'one-day-delivery': { startTime } } });

  catalogueStoreState.updateFirstAvailableDeliverySlots({ slots: { near: slots('8:00') } });
  expect(stored().data.allFirstAvailableDeliverySlots).toBeNull();

  const main = { 'sixty-min-delivery': {}, 'one-day-delivery': { startTime: '8:00' }, digital: {} };
  catalogueStoreState.updateAllFirstAvailableDeliverySlots({ slots: { near: slots('8:00') }, main });
  catalogueStoreState.updateFirstAvailableDeliverySlots({ slots: { near: slots('9:00'), far: slots('9:00') } });
  expect(stored().data.allFirstAvailableDeliverySlots?.slots).toEqual({ near: slots('9:00') });
  expect(stored().noCapacityServiceOptions).toEqual(['sixty-min-delivery']);
});

test("a return's map opens by itself once", () => {
  const { creditAndReturns } = newStore().getActions().rushko.data;
  expect([1, 2].map(() => creditAndReturns.claimReturnTrackingAutoLaunch('return'))).toEqual([true, false]);
});
