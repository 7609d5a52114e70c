import { ProfileAccordionId, type ProfileNavLink } from 'kad-engine';
import { SavedAddressIcon } from '../../icons/profileIcons';

export const profileNavLinks: ProfileNavLink[] = [
  {
    title: 'Saved Addresses',
    icon: <SavedAddressIcon />,
    destinationScreen: 'kad-module-rushko-SavedLocations',
    accordionId: ProfileAccordionId.MyAccount,
    position: 2,
  },
];
