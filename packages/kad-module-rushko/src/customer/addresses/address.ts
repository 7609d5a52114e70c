import type { DeliveryAddress } from 'kad-contracts/customer';
import type { GeocodingResponse } from 'kad-contracts/maps';

type MaybeAddress = DeliveryAddress | null | undefined;
type GeocodeResult = NonNullable<GeocodingResponse['results']>[number];

export function mapGeocodeResultToAddress({
  address_components,
  formatted_address,
  geometry,
}: GeocodeResult): DeliveryAddress {
  const findAddressComponent = (type: string) =>
    address_components?.find(({ types }) => types.includes(type))?.short_name;
  return {
    fullAddress: formatted_address,
    streetNumber: findAddressComponent('street_number'),
    street: findAddressComponent('route'),
    suburb: findAddressComponent('sublocality'),
    city: findAddressComponent('locality'),
    postalCode: findAddressComponent('postal_code'),
    coordinates: { latitude: Number(geometry.location.lat), longitude: Number(geometry.location.lng) },
  };
}

/** "31 Keurboom Street": what stands before the first comma. */
export function getShortAddress(address: MaybeAddress): string {
  const fullAddress = address?.fullAddress ?? '';
  return fullAddress.split(',')[0] || fullAddress;
}

/** The address has been through the form and is saved. */
export const checkIfAddressIsEnriched = (address: MaybeAddress) =>
  !!(address?.name && address.type && address.identifier);

/** Two addresses that are not saved are never the same. */
export const isAddressAlreadyApplied = (candidate: DeliveryAddress, addressInUse: MaybeAddress) =>
  !!addressInUse?.identifier && addressInUse.identifier === candidate.identifier;

export function moveSelectedAddressToFront(selectedId: string | undefined, addresses: DeliveryAddress[]) {
  const selected = selectedId && addresses.find(({ identifier }) => identifier === selectedId);
  return selected ? [selected, ...addresses.filter((address) => address !== selected)] : addresses;
}

/** What tells apart the addresses that a customer saves. The same home with other instructions is still one address. */
export const isSamePlace = (one: DeliveryAddress, other: DeliveryAddress) => placeOf(one) === placeOf(other);

function placeOf(address: DeliveryAddress) {
  const { name, type, unitNumber, complexName, street, coordinates } = address;
  const home = [name, type, unitNumber, complexName, street, coordinates?.latitude, coordinates?.longitude];
  return [...home, !!address.notifyWhenAddressServiced].join('|');
}

/** Whether the saved address has the details that the customer can type. */
export const holdsDetailsOf = (saved: DeliveryAddress, typed: DeliveryAddress) =>
  isSamePlace(saved, typed) && (saved.addressInstruction ?? '') === (typed.addressInstruction ?? '');
