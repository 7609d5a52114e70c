/*
 * Runs the package's slices in a real easy-peasy store and checks rules that span several actions:
 * what a sign-out clears, which late slots are dropped, and that a return's map is claimed once.
 * Each test builds its own store with `newStore`, so changes in one don't reach the next.
 */
import { type Action, action, createStore } from 'easy-peasy';
import { serviceOptionId } from '../constants/delivery';
import { type RushkoSlices, storeConfiguration } from './configuration';

interface Model {
  clearStore: Action<Model>;
  rushko: { data: RushkoSlices };
}

/**
 * The engine is reduced to a `clearStore` action that does nothing itself. It only has to be
 * dispatched, since the package's listener does the clearing.
 */
function newStore() {
  const rushko = { data: storeConfiguration.data };
  return createStore<Model>({ clearStore: action(() => {}), rushko });
}

test('a sign-out leaves no trace of the customer, and keeps what the next sign-in must not show again', () => {
  const store = newStore();
  // Picks the `data` of each slice, so that flags and computed values such as
  // `noCapacityServiceOptions` stay out of the comparison.
  const dataOfSlices = () =>
    Object.fromEntries(Object.entries(store.getState().rushko.data).map(([name, { data }]) => [name, data]));
  // A copy: the store begins with shared records, which nothing may change.
  const before = JSON.parse(JSON.stringify(dataOfSlices()));
  const slices = store.getActions().rushko.data;
  slices.userStoreState.updateUser({ identifier: 'first' });
  slices.deliveryAddressStoreState.updateDeliveryAddress({ identifier: 'home' });
  slices.cartStoreState.updateCheckoutServiceOption(serviceOptionId.OneDay);
  slices.myListStoreState.updateMyListDetailsAction({ myListName: 'Braai' });
  slices.creditAndReturns.markReturnTrackingAutoLaunched('return');
  slices.ordersStoreState.updateOrderGroups([{ id: 'group' }]);
  slices.catalogueStoreState.updateBannerMacroFilterId({ banner: 'curavo', id: 'filter' });
  // The address is there to be lost: the action keeps only the id, as the expected state below
  // shows.
  const order = { id: 'order', address: 'somewhere' };
  slices.deliveredOrderStoreState.updateRecentlyDeliveredOrder(order);
  slices.multiCartStoreState.updateHasCreatedMultipleCartsBefore(true);

  store.getActions().clearStore();

  // Starts from the whole earlier state, so a slice that is changed above but missing from the
  // reset list makes the test fail. Only the two named slices may differ.
  expect(dataOfSlices()).toStrictEqual({
    ...before,
    deliveredOrderStoreState: { recentlyDeliveredOrder: { id: 'order' } },
    multiCartStoreState: { hasCreatedMultipleCartsBefore: true },
  });
});

test('slots that arrive for a store that has been left are dropped', () => {
  const store = newStore();
  const { catalogueStoreState } = store.getActions().rushko.data;
  const stored = () => store.getState().rushko.data.catalogueStoreState;
  const slots = (startTime: string) => ({ product: { 'one-day-delivery': { startTime } } });

  // No full load has happened yet, and a partial answer must not create the record.
  catalogueStoreState.updateFirstAvailableDeliverySlots({ slots: { near: slots('8:00') } });
  expect(stored().data.allFirstAvailableDeliverySlots).toBeNull();

  // Of the two empty entries only `sixty-min-delivery` is expected as lacking capacity; `digital`
  // isn't reported, though it has no start time either.
  const main = { 'sixty-min-delivery': {}, 'one-day-delivery': { startTime: '8:00' }, digital: {} };
  catalogueStoreState.updateAllFirstAvailableDeliverySlots({ slots: { near: slots('8:00') }, main });
  catalogueStoreState.updateFirstAvailableDeliverySlots({ slots: { near: slots('9:00'), far: slots('9:00') } });
  expect(stored().data.allFirstAvailableDeliverySlots?.slots).toEqual({ near: slots('9:00') });
  expect(stored().noCapacityServiceOptions).toEqual(['sixty-min-delivery']);
});

test("a return's map opens by itself once", () => {
  const { creditAndReturns } = newStore().getActions().rushko.data;
  // `map` calls in order, so the first claim gets true and the second, for the same id, false.
  expect([1, 2].map(() => creditAndReturns.claimReturnTrackingAutoLaunch('return'))).toEqual([true, false]);
});
