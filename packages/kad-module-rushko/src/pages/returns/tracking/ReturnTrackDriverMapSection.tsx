/*
 * Shows the driver's map for a return and lets the customer edit the collection note. The tracking
 * record decides which leg is drawn: the way to the customer, or the way to the store once the
 * return is collected. That choice sets both ends of the map, the markers and whether the route
 * line appears. A saved note is reported to the parent, which owns the return details.
 */
import type { Coordinates } from 'kad-contracts/common';
import type { Driver } from 'kad-contracts/orders';
import type { ReturnTrackingStatus } from 'kad-contracts/returns';
import { useWrite } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tellChangeFailed } from '../../../customer/orders/changeFailed';
import { updateCollectionNote } from '../../../customer/returns/api';
import { ReturnIcon } from '../../../icons/returnIcons';
import { CollectionInstructionModal } from '../../orders/sheets/CollectionInstructionModal';
import { DriverMap } from '../../tracking/driver/DriverMap';
import { confirmNote, DriverSection } from '../../tracking/driver/DriverSection';
import { CENTRE, ReturnTruckIcon, storeMarker, useCustomerMarkers } from '../../tracking/driver/markers';
import { returnLegOf } from '../../tracking/driver/returnLeg';

const LINE_COLOR = theme.colors.charcoalDark;

interface ReturnTrackDriverMapSectionProps {
  driver: Driver;
  /** The driver's position. */
  origin: Coordinates;
  /** Where the return is collected. */
  destination: Coordinates;
  /** The return. */
  order: { id: string };
  /**
   * Two values are read from here: the coordinates of the collection address, which help to work
   * out the leg, and the note that the modal starts with.
   */
  returnDetails?: { return?: { address?: { coordinates?: Coordinates }; collectionNote?: string | null } };
  /**
   * Decides whether the return counts as collected and whether the driver has other stops.
   */
  returnTrackingStatus: ReturnTrackingStatus;
  /** After the note has been saved. */
  onCollectionNoteUpdate?: (note: string) => void;
}

export function ReturnTrackDriverMapSection(props: ReturnTrackDriverMapSectionProps) {
  const { driver, origin, destination, order, returnDetails, returnTrackingStatus, onCollectionNoteUpdate } = props;
  // The note modal is mounted just while this is true, so each opening starts afresh from the note
  // in returnDetails.
  const [isNoteOpen, setIsNoteOpen] = useState(false);
  // Shared by the button of the section and the confirmation after a save, which can thus open the
  // note again.
  const openNote = () => setIsNoteOpen(true);

  // On success the parent hears of the new note before the modal closes, so a reopening from the
  // confirmation finds the new text. On failure isNoteOpen is not touched: the modal stays open
  // and the customer can try again.
  const { send: saveNote } = useWrite((note: string) => updateCollectionNote({ returnId: order.id, note }), {
    done(_reply, note) {
      onCollectionNoteUpdate?.(note);
      setIsNoteOpen(false);
      confirmNote("We've updated your collection note", openNote);
    },
    failed: tellChangeFailed,
  });

  // The leg, not the raw props, supplies both ends of the map. Use from and to below, since origin
  // and destination describe the trip to the customer.
  const { isCollected, hasOtherStops, from, to } = returnLegOf(returnTrackingStatus, {
    driver: origin,
    destination,
    collectionAddress: returnDetails?.return?.address?.coordinates,
  });
  // Called on both legs, although its result is used just before collection, because React needs
  // the same hooks in the same order on each render.
  const customerMarkers = useCustomerMarkers(to, LINE_COLOR);
  // After collection the store stands at the end and the return icon is centred on the starting
  // point. Before it, the customer's markers stand at the end and the truck at the start.
  const markers = isCollected
    ? [storeMarker(to), { coordinate: from, anchor: CENTRE, children: <ReturnIcon width={35} height={36} /> }]
    : [
        ...customerMarkers,
        { coordinate: from, children: <ReturnTruckIcon width={70} height={71} color={LINE_COLOR} /> },
      ];

  return (
    <>
      <DriverSection driver={driver} noteTitle="Collection Note" onOpenNote={openNote}>
        <DriverMap
          // The way back is another trip: on the same map the markers would glide to each other's places.
          key={isCollected ? 'to the store' : 'to the customer'}
          origin={from}
          destination={to}
          markers={markers}
          lineColor={LINE_COLOR}
          showPolyline={!hasOtherStops}
        >
          {hasOtherStops && <OtherStopsNotice driverName={driver.name || 'Driver'} />}
        </DriverMap>
      </DriverSection>
      {isNoteOpen && (
        <CollectionInstructionModal
          visible
          collectionNote={returnDetails?.return?.collectionNote}
          onCloseButtonPress={() => setIsNoteOpen(false)}
          onUpdateComplete={saveNote}
        />
      )}
    </>
  );
}

/**
 * Lies over the map while the driver has other stops. The route line is hidden then, as the driver
 * is not heading straight for the end of this leg.
 */
function OtherStopsNotice({ driverName }: { driverName: string }) {
  return (
    <View style={styles.notice}>
      <CustomText
        value={`${driverName} is currently completing other scheduled stops and will be returning to the store shortly.`}
        fontSize={9}
        fontFamily={Fonts.OpenSansSemiBold600}
        fontColor={theme.colors.brindleDarker}
        textAlign="center"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    top: 12,
    left: 36,
    right: 36,
    padding: 8,
    borderRadius: 12,
    backgroundColor: theme.colors.brindleLight,
  },
});
