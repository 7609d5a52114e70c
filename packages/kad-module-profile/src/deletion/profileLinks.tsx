import { generateTestId, ProfileAccordionId, type ProfileNavLink } from 'kad-engine';
import { DeleteIcon } from '../icons/account';

export const profileNavLinks: ProfileNavLink[] = [
  {
    title: 'Request Account Deletion',
    icon: <DeleteIcon />,
    destinationScreen: 'module-profile-RequestAccountDeletion',
    accordionId: ProfileAccordionId.MyAccount,
    position: 4,
    testID: generateTestId('moduleRequestAccountDeletion'),
  },
];
