/*
 * Follows one return on a live driver screen. The id comes from the route or else from the store;
 * without either, a search runs and may lead to the list of returns. Once an id is known, the
 * tracking record feeds the header and the map, while the collection address and note are loaded
 * separately. The map needs both sources, so the header can appear before it.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReturnTrackingStatus, ReturnWithDetails } from 'kad-contracts/returns';
import { type AppNavigation, type ScreenProps, safeNavigate, withLoader } from 'kad-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import { isCompletedOrderStatus } from '../../../customer/orders/status';
import { getCurrentInProgressReturn } from '../../../customer/returns/followedReturn';
import { claimReturnTrackingAutoLaunch } from '../../../customer/returns/slice';
import { deliveryState, useDelivery } from '../../../store';
import { TrackDriverHeader } from '../../tracking/driver/TrackDriverHeader';
import { LiveScreenFrame } from '../../tracking/LiveScreenFrame';
import { useLeaveWhen } from '../../tracking/useLeaveWhen';
import { formatReturnTimestamp } from '../collectionTimes';
import { getReturnCollectionByReturnId } from '../submittedReturn';
import { ReturnTrackDriverMapSection } from './ReturnTrackDriverMapSection';
import { useReturnTracking } from './useReturnTracking';

export function ReturnTrackDriverScreen({ route }: ScreenProps<'kad-module-rushko-ReturnTrackDriverScreen'>) {
  // Opened by a link, the screen takes the first return that the store follows, and stays with it.
  const followedId = useDelivery(({ creditAndReturns }) => creditAndReturns.returnTrackingStatus.returnId);
  const [firstId, setFirstId] = useState(followedId);
  // Setting state during render makes React render again at once, and the check on firstId ends
  // that after one pass. If the store follows A and later B, firstId stays A.
  if (followedId && !firstId) setFirstId(followedId);
  const returnId = route.params?.returnId ?? firstId;
  // The key remounts Collection for another id, so the kept record and the loaded details of one
  // return never show up under the next.
  return returnId ? <Collection key={returnId} returnId={returnId} /> : <CollectionSearch />;
}

/** A link, or a late press on a push message, may come when no return is under way any more. */
function CollectionSearch() {
  const navigation = useNavigation<AppNavigation>();
  const search = useEffectEvent(async () => {
    await withLoader(getCurrentInProgressReturn);
    // Read straight from the store after the wait, because a value captured at render would be
    // from before the search.
    const isFound = !!deliveryState().creditAndReturns.returnTrackingStatus.returnId;
    // When a return is found nothing is left to do here: the parent sees the id in the store and
    // renders Collection instead. The focus check spares a customer who has moved on in the
    // meantime, and replace keeps this empty screen out of the back history.
    if (!isFound && navigation.isFocused()) navigation.replace('kad-module-rushko-MyReturns');
  });
  // An effect may return nothing but a cleanup function, so void drops the promise.
  useEffect(() => void search(), []);
  return null;
}

function Collection({ returnId }: { returnId: string }) {
  const { tracking } = useReturnTracking(returnId);
  // Until the first record arrives all three are undefined, and the header is drawn without them.
  const { statusCode, statusTitle, primaryCopy } = tracking?.currentStatus ?? {};
  const returnGroupId = tracking?.returnGroupId;
  useLeaveWhen(isCompletedOrderStatus(statusCode));

  // However it was opened, the next position must not bring back the map that the customer has closed.
  useEffect(() => {
    claimReturnTrackingAutoLaunch(returnId);
  }, [returnId]);

  return (
    <LiveScreenFrame
      detailsTitle="Return details"
      onOpenDetails={() => safeNavigate('kad-module-rushko-ReturnDetail', { returnId, returnGroupId })}
    >
      <TrackDriverHeader
        statusCode={statusCode}
        trackingStatus={statusTitle}
        customerFacingStatusMessage={primaryCopy}
        eta={formatReturnTimestamp(tracking?.ETA, { prefix: 'ETA' })}
        canShowEta={statusCode !== 'return-complete'}
        serviceOption={tracking?.serviceOptionId}
      />
      {tracking && <CollectionMap returnId={returnId} tracking={tracking} />}
    </LiveScreenFrame>
  );
}

function CollectionMap({ returnId, tracking }: { returnId: string; tracking: ReturnTrackingStatus }) {
  const [details, setDetails] = useState<ReturnWithDetails>();

  // After a failure only "Retry" or a new status asks again, not each position of the driver.
  const loadDetails = useEffectEvent(async () => {
    // Once details are there, later status changes do not load them again. A local note change
    // therefore stays in place.
    if (details) return;
    // Details can arrive in two ways: as the result of this call, or later through the setDetails
    // callback.
    const loaded = await getReturnCollectionByReturnId(returnId, setDetails);
    if (loaded) setDetails(loaded);
  });
  const statusCode = tracking.currentStatus?.statusCode;
  // Each driver position brings a new tracking object but the same status code, so the effect does
  // not run for it.
  useEffect(() => {
    if (statusCode) loadDetails();
  }, [statusCode]);

  const { driverName: name, registrationNumber, imageURL, driverCoordinates } = tracking.delivery ?? {};
  const destination = details?.return?.address?.coordinates;
  // The driver's position comes from tracking and the address from the details. The map waits
  // until both are known.
  if (!driverCoordinates || !destination) return null;
  // A saved note is merged into the local details, so the note modal opens with the new text
  // without another request.
  return (
    <ReturnTrackDriverMapSection
      driver={{ name, registrationNumber, imageURL }}
      origin={driverCoordinates}
      destination={destination}
      order={{ id: returnId }}
      returnDetails={details}
      returnTrackingStatus={tracking}
      onCollectionNoteUpdate={(collectionNote) => setDetails({ return: { ...details?.return, collectionNote } })}
    />
  );
}
