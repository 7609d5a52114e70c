/*
 * Draws the address pin and the icons for address types, and holds the line of the locate button
 * for screens that draw it themselves.
 */
import type { DeliveryAddress } from 'kad-contracts/customer';
import { DARK, Drawing, houseLine, Line, mapPinLine } from 'kad-ui-library/artwork';
import { LineIcon } from '../../icons/LineIcon';

/**
 * `size` measures the 48-unit box, not the pin: at size 80 the shift of 12 units comes to 20.
 */
export function AddressPinIcon({ size, color = DARK }: { size: number; color?: string }) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 48 48">
      <Line d={mapPinLine} stroke={color} transform="translate(12 12)" />
    </Drawing>
  );
}

/**
 * Houses have no entry, since the icon falls back to their line for whatever is not found here.
 */
const TYPE_LINES = new Map([
  [
    'office',
    'M4 7h16a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2M8 7V5.5A1.5 1.5 0 0 1 9.5 4h5A1.5 1.5 0 0 1 16 5.5V7M2 12.5h20M12 11.5v3',
  ],
  ['townhouse', 'M2 20V10l5-5 5 5 5-5 5 5v10zM12 10v10M5.5 20v-5h3v5M15.5 20v-5h3v5M7 11h.01M17 11h.01'],
  [
    'flat',
    'M3 21h18M5 21V4a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v17M10 21v-3h4v3M9 7h1M14 7h1M9 10.5h1M14 10.5h1M9 14h1M14 14h1',
  ],
]);

/** A house, unless the address is of another known type. */
export const AddressTypeIcon = ({ type, size }: Pick<DeliveryAddress, 'type'> & { size: number }) => (
  <LineIcon line={TYPE_LINES.get(type ?? '') ?? houseLine} size={size} />
);

/**
 * Two circles around the point 12, 12, with radii 7 and 2.5, and four ticks outside the larger
 * one.
 */
export const locateLine =
  'M5 12a7 7 0 1 0 14 0 7 7 0 1 0-14 0M9.5 12a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0M12 2v3M12 19v3M2 12h3M19 12h3';
