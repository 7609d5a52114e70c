import { generateTestId, ProfileAccordionId, type ProfileNavLink } from 'kad-engine';
import { EditIcon } from '../icons/account';

export const profileNavLinks: ProfileNavLink[] = [
  {
    title: 'Edit My Details',
    icon: <EditIcon />,
    destinationScreen: 'module-profile-ProfileEdit',
    accordionId: ProfileAccordionId.MyAccount,
    position: 1,
    testID: generateTestId('moduleProfileEdit'),
  },
];
