import type { Coordinates } from 'kad-contracts/common';
import type { DeliveryAddress } from 'kad-contracts/customer';
import { type ScreenProps, safePush, showFailure, useSendOnce, withLoader } from 'kad-engine';
import type { Region } from 'kad-platform/map/types';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { addressApi } from '../../../customer/addresses/api';
import { type CoverageInfo, getCoverageInfo } from '../../../customer/addresses/coverage';
import { deliveryActions, deliveryState } from '../../../store';
import { showAddressFailure, showAddressNotFound } from '../dialogs';
import { closeRegion, DEFAULT_POINT } from '../map/regions';
import type { AddressFlowParams } from '../screens';
import { locate } from './locate';

interface Pin {
  point: Coordinates;
  /** Nothing when the lookup failed. */
  address: Promise<DeliveryAddress | undefined>;
}

const ZOOM_LIMITS = { out: -8, in: 4 };

export function useLocationMap({ route, navigation }: ScreenProps<'kad-module-rushko-AddLocationScreen'>) {
  const { address: givenAddress, ...flow } = route.params;
  const [region, setRegion] = useState<Region>(closeRegion(givenAddress?.coordinates ?? DEFAULT_POINT));
  const [myLocation, setMyLocation] = useState(givenAddress);
  const zoom = useRef(0);
  const pin = useRef<Pin>(undefined);

  const placePin = async (point: Coordinates, known?: DeliveryAddress) => {
    const lookup = known ? Promise.resolve(known) : addressApi.getLocationFromLatLong(point.latitude, point.longitude);
    pin.current = { point, address: lookup };
    const found = await lookup;
    if (found && pin.current?.address === lookup) setMyLocation(found);
    return found;
  };

  const moveTo = (point: Coordinates, known?: DeliveryAddress) => {
    setRegion(closeRegion(point, zoom.current));
    placePin(point, known);
  };

  const onPressCurrentLocation = async () => {
    const placed = pin.current;
    const position = await locate(navigation, flow);
    // Indoors a position takes seconds, in which the customer may have placed the pin by hand.
    if (position && pin.current === placed && navigation.isFocused()) moveTo(position);
  };

  const startFrom = useEffectEvent((address?: DeliveryAddress) => {
    if (address?.coordinates) moveTo(address.coordinates, address);
    else onPressCurrentLocation();
  });
  useEffect(() => startFrom(givenAddress), [givenAddress]);

  const zoomBy = (steps: number) => {
    zoom.current = Math.min(ZOOM_LIMITS.in, Math.max(ZOOM_LIMITS.out, zoom.current + steps));
    setRegion(closeRegion(region, zoom.current));
  };

  const onChangeValue = (moved: Region, details: { isGesture?: boolean }) => {
    if (!details.isGesture) return;
    setRegion(moved);
    // A tap or a zoom chooses no house, and the customer's position may still be on its way.
    if (moved.latitude !== region.latitude || moved.longitude !== region.longitude) placePin(moved);
  };

  // The address under the map may still be that of an earlier pin, so only the pin's own lookup counts.
  const { send: selectInitialAddress } = useSendOnce(async ({ retry }) => {
    const placed = pin.current;
    if (!placed) return showAddressFailure('No address chosen yet', 'Move the map until the pin is on your address.');
    await withLoader(async () => {
      const address = (await placed.address) ?? (await placePin(placed.point));
      if (!address) return showAddressNotFound();
      const coverage = await getCoverageInfo(address);
      if (coverage.failed) showFailure(coverage.failed, { retry });
      else goOnWith(address, coverage, flow);
    });
  });

  return {
    region,
    myLocation,
    onPressCurrentLocation,
    onPressZoomIn: () => zoomBy(1),
    onPressZoomOut: () => zoomBy(-1),
    onChangeValue,
    selectInitialAddress,
  };
}

function goOnWith(
  address: DeliveryAddress,
  { hasCoverage, isDigitalOnly, storeContexts }: CoverageInfo,
  flow: AddressFlowParams,
) {
  if (hasCoverage && !isDigitalOnly) {
    safePush('kad-module-rushko-EnrichYourAddressScreen', { ...flow, address, isAddingNewAddress: true });
    return;
  }
  // A customer who has stores keeps them until they choose to shop for this address.
  if (isDigitalOnly && !deliveryState().catalogue.storeContexts?.length) {
    deliveryActions().catalogue.updateStoreContexts(storeContexts);
  }
  safePush('kad-module-rushko-NoCoverageScreen', { ...flow, address, storeContexts });
}
