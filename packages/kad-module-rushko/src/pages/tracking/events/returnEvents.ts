import type { Coordinates } from 'kad-contracts/common';
import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import { endsAtSignOut, whenSigningOut } from 'kad-engine';
import { goToReturnTrackingScreenWhenDriverDepartsFromWebsocket } from '../../../customer/returns/driverMap';
import { getReturnTrackingStatus } from '../../../customer/returns/followedReturn';
import { deliveryActions } from '../../../store';

/** Driver positions by return id. A tracking record that arrives late must not move the driver back. */
const newestPositions = new Map<string | undefined, Coordinates>();

/** A new status of a return, or a new position of its driver. */
export const handleReturnEvent = endsAtSignOut(async (step, { code, returnId, currentLocation }: OrderEventMessage) => {
  if (currentLocation) newestPositions.set(returnId, currentLocation);
  else newestPositions.delete(returnId);
  await step(getReturnTrackingStatus(returnId, { sharesRunningCall: !!currentLocation }));
  const location = newestPositions.get(returnId);
  if (location) deliveryActions().creditAndReturns.updateReturnDriverLocation({ returnId, location });
  goToReturnTrackingScreenWhenDriverDepartsFromWebsocket(code ?? '', returnId);
});

whenSigningOut(() => newestPositions.clear());
