import type { Coordinates } from 'kad-contracts/common';
import type { ReturnTrackingStatus } from 'kad-contracts/returns';
import { isReturnStatusReturning } from '../../../customer/returns/status';

interface ReturnPlaces {
  driver: Coordinates;
  destination: Coordinates;
  /** The address with which the return was booked. */
  collectionAddress?: Coordinates | null;
}

/** The part of a collection that the driver is on: to the customer, to other stops, or back to the store. */
export function returnLegOf({ currentStatus, delivery }: ReturnTrackingStatus, places: ReturnPlaces) {
  const { driver, destination, collectionAddress } = places;
  const { latitude, longitude } = delivery?.storeCoordinates ?? {};
  const store = latitude && longitude ? { latitude, longitude } : undefined;
  const code = currentStatus?.statusCode;
  const isCollected = code === 'return-collected' || isReturnStatusReturning(code);
  const hasOtherStops = code === 'return-collected' && delivery?.finalStopPerformed === false;
  const hasNoPosition = !isCollected && driver.latitude === 0 && driver.longitude === 0;
  return {
    isCollected,
    hasOtherStops,
    // Other customers' addresses are not shown: meanwhile the driver stays where the return was collected.
    from: (hasNoPosition && store) || (hasOtherStops && collectionAddress) || driver,
    to: (isCollected && store) || destination,
  };
}
