import { settings } from 'kad-platform/settings';
import type { ComponentType } from 'react';
import { RushkoBag } from '../../icons/counters';
import { PharmacistPicture } from '../../icons/supportPictures';
import { openContact } from '../openContact';

export interface SupportCentre {
  id: string;
  title: string;
  weekdays: string;
  holiday: string;
  telephone: string;
  email?: string;
  imageRef: {
    image: ComponentType<{ width: number; height: number }>;
    containerWidth?: number;
    containerHeight?: number;
  };
}

const telephone = settings.helpCentreNumber;

export const CONTACT_US: SupportCentre[] = [
  {
    id: 'rushko',
    title: 'Brindle Rushko Support Centre',
    weekdays: 'Monday to Sunday 08:00 - 20:00',
    holiday: 'Sundays & Public Holidays 08:00 - 20:00',
    telephone,
    imageRef: { image: RushkoBag },
  },
];

export const pharmacyCentre = (number: string): SupportCentre => ({
  id: 'curavo',
  title: 'Curavo Pharmacy Support',
  weekdays: 'Monday to Saturday 08:00 - 17:00',
  holiday: 'Weekends & Public Holidays 09:00 - 17:00',
  telephone: number.replaceAll('-', ' '),
  imageRef: { image: PharmacistPicture, containerWidth: 51 },
});

/** A time range stays on one line. */
export const withWholeTimes = (hours: string) => hours.replace(' - ', '\u00a0-\u00a0');

export const GETINTOUCH = [{ title: telephone, icon: 'Phone', handleCall: () => openContact('phone', telephone) }];
