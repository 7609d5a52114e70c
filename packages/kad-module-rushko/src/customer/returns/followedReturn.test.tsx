/*
 * Runs the tracking of returns against a local backend whose answers on the track path can be
 * delayed or replaced. openWithReturns opens the shop, lets a first search choose the return to
 * follow, and hands out helpers that count calls and set answers. The tests then look at the
 * store, the number of calls or the visible page.
 */
import { ask } from 'kad-engine';
import { returnsService } from 'local-backend/src/returns/service';
import { tillService } from 'local-backend/src/till/service';
import { returnsFeature } from '../../pages/returns/feature';
import { deliveryState } from '../../store';
import { openShop } from '../orders/testing';
import { getCurrentInProgressReturn, getReturnTrackingStatus } from './followedReturn';

const TRACK = '/returns/app/track';

const followed = () => deliveryState().creditAndReturns.returnTrackingStatus;

/** The regular, whose newest return waits for its trip. */
async function openWithReturns() {
  const shop = await openShop(
    '+27820000007',
    {},
    { features: [returnsFeature], services: [tillService, returnsService] },
  );
  await shop.does(getCurrentInProgressReturn, 500);
  const calls = async () => (await shop.backend.steer<unknown[]>('GET', `/local/requests?path=${TRACK}`)).length;
  const answers = (fault: object) => shop.backend.steer('POST', '/local/faults', { path: TRACK, ...fault });
  return { ...shop, calls, answers, returnId: followed().returnId };
}

test('a late record does not replace a newer one, and only a position shares a running call', async () => {
  const shop = await openWithReturns();
  const before = await shop.calls();
  // Only the first call is slow, so its answer comes after the return has moved on.
  await shop.answers({ delayMs: 2000, times: 1 });
  await shop.does(() => getReturnTrackingStatus(shop.returnId));
  await shop.does(() => getReturnTrackingStatus(shop.returnId, { sharesRunningCall: true }));
  await shop.steer('advance', { what: 'return' });
  await shop.pass(500);
  expect(followed().currentStatus?.statusCode).toBe('driver-assigned');

  // The delayed answer is in by now, but its lower call number keeps it out of the store.
  await shop.pass(3000);
  expect(followed().currentStatus?.statusCode).toBe('driver-assigned');
  // Two calls in all: the slow one, which the second request shared, and the one set off by the
  // new status.
  expect((await shop.calls()) - before).toBe(2);
});

test('a list that still calls an ended return running starts no endless round of calls', async () => {
  const shop = await openWithReturns();
  const before = await shop.calls();
  // Each such answer marks one return as ended and starts the search again, which skips the
  // returns known to have ended. After the third there is no id left to ask about.
  await shop.answers({ status: 200, body: { item: { currentStatus: { statusCode: 'return-complete' } } } });
  await shop.does(() => getReturnTrackingStatus(shop.returnId), 3000);
  // One for each of her three returns under way.
  expect((await shop.calls()) - before).toBe(3);
});

// Once the dialog closes, the wait reads the status afresh: 'driver-departed' can be tracked,
// 'return-received' no longer can.
test.each([
  ['driver-departed', 'ReturnTrackDriverScreen'],
  ['return-received', 'Home'],
])('behind a dialog the map waits; at %s the customer then sees %s', async (to, page) => {
  const shop = await openWithReturns();
  await shop.does(() => ask({ title: 'A question', primary: ['Okay'] }));
  await shop.steer('advance', { what: 'return', to });
  await shop.pass(1000);
  expect(shop.sees().page).toBe('Home');

  await shop.does(() => shop.store.getActions().ui.modal.hideModal(), 1000);
  expect(shop.sees().page).toBe(page);
});
