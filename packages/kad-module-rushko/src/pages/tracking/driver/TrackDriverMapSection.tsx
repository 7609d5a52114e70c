import type { Coordinates } from 'kad-contracts/common';
import type { Driver, Order } from 'kad-contracts/orders';
import { theme } from 'kad-ui-library';
import { useState } from 'react';
import type { serviceOptionId } from '../../../serviceOptions';
import { DeliveryInstructionsModal } from '../../orders/sheets/DeliveryInstructionsModal';
import { DriverMap } from './DriverMap';
import { confirmNote, DriverSection } from './DriverSection';
import { storeMarker, useCustomerMarkers, vehicleMarker } from './markers';

const LINE_COLOR = theme.colors.brindleTeal;

interface TrackDriverMapSectionProps {
  driver: Driver;
  /** The driver's position or, until there is one, the store's. */
  origin: Coordinates;
  /** Without it there is no map. */
  destination?: Coordinates | null;
  serviceOption?: serviceOptionId;
  order: Order;
}

export function TrackDriverMapSection({
  driver,
  origin,
  destination,
  serviceOption,
  order,
}: TrackDriverMapSectionProps) {
  const [isNoteOpen, setIsNoteOpen] = useState(false);
  const openNote = () => setIsNoteOpen(true);
  const store = order.stores?.[0]?.coords;
  const customerMarkers = useCustomerMarkers(destination ?? origin, LINE_COLOR);
  const markers = [...(store ? [storeMarker(store)] : []), ...customerMarkers, vehicleMarker(origin, serviceOption)];

  return (
    <>
      <DriverSection driver={driver} noteTitle="Delivery Note" onOpenNote={openNote}>
        {destination && (
          <DriverMap origin={origin} destination={destination} markers={markers} lineColor={LINE_COLOR} />
        )}
      </DriverSection>
      {isNoteOpen && (
        <DeliveryInstructionsModal
          visible
          order={order}
          onCloseButtonPress={() => setIsNoteOpen(false)}
          onUpdateComplete={() => confirmNote('We’ve updated your delivery note', openNote)}
        />
      )}
    </>
  );
}
