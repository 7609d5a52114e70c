/*
 * Declares the profile entry that leads to the store directory, under one accordion section.
 */
import { ProfileAccordionId, type ProfileNavLink } from 'kad-engine';

export const profileNavLinks: ProfileNavLink[] = [
  {
    title: 'Store Directory & Leaflets',
    icon: null,
    destinationScreen: 'module-profile-StoreAndLeaflets',
    accordionId: ProfileAccordionId.MoreFromBrindle,
  },
];
