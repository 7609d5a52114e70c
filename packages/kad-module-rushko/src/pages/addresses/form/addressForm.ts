/*
 * Turns a stored address into the texts of a form and back again. `fieldsOf` gives every field a
 * string, taking the part that depends on the type from `fieldsForType`, and `areFieldsComplete`
 * checks the required ones. `buildAddress` then lays the fields over the address they came from,
 * so properties the form doesn't edit survive.
 */
import type { DeliveryAddress } from 'kad-contracts/customer';
import * as v from 'valibot';

/** The types of an address. */
export const SavedLocations = { House: 'house', Office: 'office', Townhouse: 'townhouse', Flat: 'flat' } as const;
export type SavedLocations = (typeof SavedLocations)[keyof typeof SavedLocations];

interface DeliveryLocationType {
  /** One text for each line. */
  name: string[];
  unitNumberLabel: string;
  /** Without it the type has no such field. */
  complexNameLabel?: string;
}

/** In the order in which they are shown. */
export const deliveryLocationTypes: Record<SavedLocations, DeliveryLocationType> = {
  house: { name: ['House'], unitNumberLabel: 'House Number' },
  office: { name: ['Office'], unitNumberLabel: 'Suite/Floor', complexNameLabel: 'Business Name' },
  townhouse: {
    name: ['Townhouse/', ' Security Estate'],
    unitNumberLabel: 'Unit Number',
    complexNameLabel: 'Townhouse/ Security Estate Name',
  },
  flat: {
    name: ['Flat/', 'Apartment'],
    unitNumberLabel: 'Apartment Number',
    complexNameLabel: 'Flat / Apartment Name',
  },
};

export const locationTypeKeys = Object.keys(deliveryLocationTypes) as SavedLocations[];

export interface AddressFields {
  type: SavedLocations;
  name: string;
  unitNumber: string;
  complexName: string;
  street: string;
  instructions: string;
}

const filled = v.pipe(v.string(), v.nonEmpty());

/**
 * A house needs no complex name. The second shape leaves the type unchecked and asks for that name
 * as well, and `name` and `instructions` are optional in both. A text of one space counts as
 * filled.
 */
const completeFields = v.union([
  v.object({ type: v.literal('house'), unitNumber: filled, street: filled }),
  v.object({ unitNumber: filled, complexName: filled, street: filled }),
]);

export const areFieldsComplete = (fields: Partial<AddressFields>): boolean => v.is(completeFields, fields);

export function fieldsOf(address: DeliveryAddress): AddressFields {
  // A missing or unknown type becomes a house.
  const type = locationTypeKeys.find((key) => key === address.type) ?? 'house';
  return {
    ...fieldsForType(type, address, address.name),
    complexName: address.complexName ?? '',
    street: address.street ?? '',
    instructions: address.addressInstruction || address.deliveryNotes || '',
  };
}

/** Each type means something else by the number, so choosing one starts it from the address again. */
export function fieldsForType(type: SavedLocations, address: DeliveryAddress, name?: string) {
  // With street number '12' and no unit number, a house starts at '12' but a flat starts empty.
  return {
    type,
    name: name || (type === 'office' ? 'Work' : 'Home'),
    unitNumber: address.unitNumber || (type === 'house' && address.streetNumber) || '',
  };
}

export function buildAddress(address: DeliveryAddress, { instructions, ...fields }: AddressFields): DeliveryAddress {
  // For an address without a type, a house's typed number becomes the street number: '14' replaces
  // '12'. A flat '3' keeps street number '12', and takes '3' only when there was none.
  const isNewHouse = fields.type === 'house' && !address.type;
  return {
    ...address,
    ...fields,
    name: fields.name || (fields.type === 'office' ? 'Office' : 'Home'),
    streetNumber: (!isNewHouse && address.streetNumber) || fields.unitNumber,
    deliveryNotes: instructions,
    addressInstruction: instructions,
  };
}
