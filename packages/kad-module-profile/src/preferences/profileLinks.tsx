/*
 * Lists the profile menu's link to the preferences screen. The destination is written out as text,
 * so renaming that route means changing it here too.
 */
import { generateTestId, ProfileAccordionId, type ProfileNavLink } from 'kad-engine';
import { CommunicationIcon } from '../icons/preferences';

export const profileNavLinks: ProfileNavLink[] = [
  {
    title: 'Communication Preferences',
    icon: <CommunicationIcon />,
    destinationScreen: 'module-profile-Preferences',
    accordionId: ProfileAccordionId.MyAccount,
    position: 3,
    testID: generateTestId('modulePreferences'),
  },
];
