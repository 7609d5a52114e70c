/*
 * Checks the tracking sheet in a running shop for a return on its way, a collected one and a
 * failed one. Each case puts a record into the store, from which the modal takes it because it
 * gets no trackingStatus prop, and then looks for texts that must and must not appear.
 */
import { screen } from '@testing-library/react-native';
import type { ReturnTrackingStatus } from 'kad-contracts/returns';
import { returnsService } from 'local-backend/src/returns/service';
import { openShop } from '../../../customer/orders/testing';
import { deliveryActions } from '../../../store';
import { returnsFeature } from '../feature';
import { ReturnTrackingModal } from './ReturnTrackingModal';

// The shop's clock stands at 10:00 on Monday the 2nd.
const at = (day: number, time: string) => Date.parse(`2026-03-0${day}T${time}+02:00`);

/**
 * The given fields are spread last and replace the defaults. The default slot has capitalised keys
 * and the collected case lower-case ones, so both spellings are exercised.
 */
const returnAt = (statusCode: string, fields: ReturnTrackingStatus = {}): ReturnTrackingStatus => ({
  returnId: 'return-1',
  collectionSlot: { Start: at(3, '09:00'), End: at(3, '11:00') },
  currentStatus: { statusCode, secondaryCopy: 'Nobody was home' },
  statuses: [
    { statusCode: 'driver-assigned', statusTitle: 'Driver assigned', isComplete: true },
    { statusCode, statusTitle: 'Now', secondaryCopy: 'Its own line', isCurrent: true },
  ],
  ...fields,
});

// The first case has no ETA, so the slot's end at 11:00 supplies it. In the failed case the reason
// takes the place of the last step's own line.
test.each([
  [returnAt('driver-departed'), ['Tuesday', '9-11 AM', 'ETA Tue, 11:00 AM', 'Track Driver'], ['View']],
  [
    returnAt('return-collected', {
      collectionSlot: { start: at(2, '09:00'), end: at(2, '10:00') },
      collectionPromise: at(2, '10:00'),
      delivery: { collectedTime: at(2, '09:40') },
    }),
    ['Today', 'Collected 9:40 AM', 'Collection promise 10:00 AM'],
    [/ETA/, 'Track Driver'],
  ],
  [returnAt('failed'), ['Reason: Nobody was home', 'View'], [/ETA/, 'Its own line']],
])('return %#: the sheet tells its slot, its times and what can be done', async (tracking, shown, absent) => {
  const shop = await openShop(
    '+27820000001',
    { Home: () => <ReturnTrackingModal visible onCloseButtonPress={() => {}} /> },
    { features: [returnsFeature], services: [returnsService] },
  );
  await shop.does(() => deliveryActions().creditAndReturns.updateReturnTrackingStatus(tracking));
  // The filter keeps the order of the list, so the result equals shown exactly when all of its
  // texts are found and none of the absent ones is.
  expect([...shown, ...absent].filter((text) => screen.queryByText(text))).toEqual(shown);
});
