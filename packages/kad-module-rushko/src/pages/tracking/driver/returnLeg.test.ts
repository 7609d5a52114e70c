import { returnLegOf } from './returnLeg';

const at = (latitude: number) => ({ latitude, longitude: latitude });
const [NOWHERE, DRIVER, HOME, STORE] = [at(0), at(1), at(2), at(3)];

test.each([
  ['on the way', 'driver-departed', DRIVER, {}, [DRIVER, HOME]],
  ['without a position', 'driver-departed', NOWHERE, {}, [STORE, HOME]],
  ['with other stops to make', 'return-collected', DRIVER, { finalStopPerformed: false }, [HOME, STORE]],
  ['on the way back', 'return-collected', DRIVER, {}, [DRIVER, STORE]],
  ['who has reached the store', 'return-received', STORE, { finalStopPerformed: false }, [STORE, STORE]],
  ['back to an unknown store', 'return-collected', DRIVER, { storeCoordinates: { latitude: 3 } }, [DRIVER, HOME]],
])('a driver %s', (_case, statusCode, driver, delivery, ends) => {
  const tracking = { currentStatus: { statusCode }, delivery: { storeCoordinates: STORE, ...delivery } };
  const { from, to } = returnLegOf(tracking, { driver, destination: HOME, collectionAddress: HOME });
  expect([from, to]).toEqual(ends);
});
