import { toTrackingEntry } from './trackingEntries';

test.each([
  ['departed', 1, 'Delivering 1 parcel'],
  ['arrived', 3, 'Delivering 3 parcels'],
  ['departed', undefined, undefined],
  ['placed', 3, 'We have your order'],
])('the detail line of a %s order with %s parcels', (code, parcelCount, detail) => {
  const status = { code, orderStatusSubtext: 'We have your order' };
  expect(toTrackingEntry({ id: 'order', status, parcelCount }).detail).toBe(detail);
});

test.each([
  ['driver-departed', 'ETA Tue, 2:35 PM'],
  ['return-collected', undefined],
])('the time of a %s return', (code, eta) => {
  const entry = toTrackingEntry({
    id: 'return',
    returnGroupId: 'group',
    serviceOptionId: 'one-day-collection',
    deliveryTime: '2020-03-03T14:35:00+02:00',
    status: { code },
  });
  expect(entry).toMatchObject({ isReturn: true, eta });
});
