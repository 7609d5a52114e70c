/*
 * Exercises the package's slices in a store built from the module's own configuration. A sign-out
 * has to reset them except for two remembered facts, late slots may only update stores already
 * known, and a return's map may be claimed once. The slices are reached through module-level
 * accessors, so each test needs the fresh store that beforeEach creates.
 */
import { signOut } from 'kad-engine';
import { createTestStore } from 'kad-engine/testing';
import { claimReturnTrackingAutoLaunch } from './customer/returns/slice';
import { RushkoModule } from './index';
import { serviceOptionId } from './serviceOptions';
import { deliveryActions, deliveryState } from './store';

beforeEach(() => {
  createTestStore([new RushkoModule().globalStoreConfiguration()]);
});

test('a sign-out leaves no trace of the customer, and keeps what the next sign-in must not show again', () => {
  // A copy: the store begins with shared records, which nothing may change.
  const before = JSON.parse(JSON.stringify(deliveryState()));
  const slices = deliveryActions();
  slices.user.updateUser({ identifier: 'first' });
  slices.deliveryAddress.updateDeliveryAddress({ identifier: 'home' });
  slices.cart.updateCheckoutServiceOption(serviceOptionId.OneDay);
  slices.myList.updateMyListDetailsAction({ myListName: 'Braai' });
  slices.creditAndReturns.markReturnTrackingAutoLaunched('return');
  slices.orders.updateOrderGroups([{ id: 'group' }]);
  slices.catalogue.updateBannerMacroFilterId({ banner: 'curavo', id: 'filter' });
  // The address is here to be removed: after the sign-out only the id may be left.
  const order = { id: 'order', address: 'somewhere' };
  slices.deliveredOrder.updateRecentlyDeliveredOrder(order);
  slices.multiCart.updateHasCreatedMultipleCartsBefore(true);

  signOut();

  // A strict comparison also fails on a key that is present but undefined, so setting a formerly
  // absent value to undefined isn't enough.
  expect(deliveryState()).toStrictEqual({
    ...before,
    deliveredOrder: { recentlyDeliveredOrder: { id: 'order' } },
    multiCart: { hasCreatedMultipleCartsBefore: true },
  });
});

test('slots that arrive for a store that has been left are dropped', () => {
  const { catalogue } = deliveryActions();
  const stored = () => deliveryState().catalogue;
  const slots = (startTime: string) => ({ product: { 'one-day-delivery': { startTime } } });

  // No full set is stored yet, so these slots have nothing to update and the value stays null.
  catalogue.updateFirstAvailableDeliverySlots({ slots: { near: slots('8:00') } });
  expect(stored().allFirstAvailableDeliverySlots).toBeNull();

  // Two options lack a start time, yet only 'sixty-min-delivery' is expected as having no
  // capacity; 'digital' isn't counted.
  const main = { 'sixty-min-delivery': {}, 'one-day-delivery': { startTime: '8:00' }, digital: {} };
  catalogue.updateAllFirstAvailableDeliverySlots({ slots: { near: slots('8:00') }, main });
  // 'near' is in the full set and moves from 8:00 to 9:00; 'far' isn't and is dropped.
  catalogue.updateFirstAvailableDeliverySlots({ slots: { near: slots('9:00'), far: slots('9:00') } });
  expect(stored().allFirstAvailableDeliverySlots?.slots).toEqual({ near: slots('9:00') });
  expect(stored().noCapacityServiceOptions).toEqual(['sixty-min-delivery']);
});

test("a return's map opens by itself once", () => {
  expect([1, 2].map(() => claimReturnTrackingAutoLaunch('return'))).toEqual([true, false]);
});
