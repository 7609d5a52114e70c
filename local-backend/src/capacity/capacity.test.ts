/*
 * Checks when delivery slots begin, how steering changes them, and which ways of delivery reach
 * each suburb. The slot tests first move the backend's clock to a set hour, so they do not depend
 * on when they run. The suburb test needs no clock: it compares the stores found at every known
 * place of a suburb.
 */
import type { ServiceOption } from 'kad-contracts/common';
import { storeContextsAt } from '../catalogue/stores';
import { DAY_MS } from '../core/durations';
import { storeTime } from '../core/storeTime';
import { places } from '../maps/places';
import { testBackend } from '../testing';
import { capacityService } from './service';
import { firstSlot, slotList } from './slots';

const backend = testBackend(capacityService);
const BIKE = 'sixty-min-delivery';

/** Moves the services' clock to this hour of tomorrow, and names days by their distance from that day. */
async function at(hour: number) {
  // Day 1 is tomorrow, so the clock moves forward even if the hour has already passed today.
  await backend.steer('clock', { advanceMs: +storeTime(backend.shop, 1, hour) - backend.shop.now() });
  // Read after the clock has moved, so day 0 is now the day moved to. A slot at 9:00 on the next
  // day lies 33 hours after this midnight, which gives day 1.
  const midnight = +storeTime(backend.shop, 0, 0);
  return (time = '') => Math.floor((Date.parse(time) - midnight) / DAY_MS);
}

test.each<[number, ServiceOption, string, number, string]>([
  [10.5, BIKE, '1101', 0, '60 MIN'],
  [6, BIKE, '1101', 0, '8-9am'],
  [19.5, BIKE, '1101', 1, '8-9am'],
  [10.5, BIKE, '3201', 0, '1-2pm'],
  [22, BIKE, '3201', 1, '10-11am'],
  [10.5, 'one-day-delivery', '2101', 1, '9-10am'],
])('at %d o’clock, %s from store %s begins on day %i with %s', async (hour, option, storeId, day, name) => {
  const dayOf = await at(hour);
  const { allowASAPDelivery, slots } = slotList(backend.shop, option, [storeId]);
  // Delivery as soon as possible is allowed exactly when the first slot is "60 MIN".
  expect([slots[0]?.displayNameShort, allowASAPDelivery]).toEqual([name, name === '60 MIN']);
  // The set keeps first appearances in order, so this also proves that the days ascend without a
  // gap.
  expect([...new Set(slots.map(({ start }) => dayOf(start)))]).toEqual([day, day + 1, day + 2]);
});

test('steering delays or fills one way of delivery, and sets its minimum', async () => {
  await at(10.5);
  await backend.steer('capacity', { serviceOptionId: BIKE, delayMinutes: 45, minimum: 80 });
  // At this hour, store 1101 offers "60 MIN" in the table above; the delay takes that away.
  expect(firstSlot(backend.shop, BIKE)).toMatchObject({ displayNameShort: '12-1pm', allowASAPDelivery: false });

  await backend.steer('capacity', { serviceOptionId: BIKE, full: true });
  const { body } = await backend.call('POST', '/orders/api/v3/first-delivery-slots', {
    headers: backend.asCustomer(),
    body: [{ storeId: '1102', servedServiceOptions: [BIKE] }],
  });
  expect(body.firstAvailableSlotSixtyMin).toEqual({});
  // The second steering call named only full, so the minimum of 80 must have survived it.
  expect(body.deliveryFeesAndMinimumOrderValues).toEqual({ [BIKE]: { minimumOrderValue: 80, deliveryFee: 35 } });
});

test.each([
  ['Rosebank', [BIKE, 'one-day-delivery', BIKE, 'digital']],
  ['Muizenberg', ['one-day-delivery', 'digital']],
  ['Paarl Central', [BIKE, 'digital']],
  ['Worcester Central', ['digital']],
  ['Upington Central', []],
])('every street of %s is served by %j', (suburb, options) => {
  const served = places
    .filter((place) => place.suburb === suburb)
    .map(({ point }) =>
      storeContextsAt(point)
        .map(({ serviceOptionIds }) => serviceOptionIds?.[0])
        .join(),
    );
  // One element means that all places agree. A suburb without places would give an empty set and
  // fail, even where no service is expected.
  expect(new Set(served)).toEqual(new Set([options.join()]));
});
