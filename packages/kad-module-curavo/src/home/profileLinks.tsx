/*
 * Supplies the pharmacy's rows for the profile screen. The rows spread `section`, which puts them
 * in one accordion behind one feature flag; two navigate and the last one phones the pharmacy.
 */
import { callPharmacy, ProfileAccordionId, type ProfileNavLink, safeNavigate, theme } from 'kad-engine';
import { FeatureFlagKey } from '../constants';
import { PatientProfilesIcon, PharmacyPhoneIcon, ScriptJarIcon } from '../icons/linkIcons';

const section = { accordionId: ProfileAccordionId.Curavo, featureFlag: FeatureFlagKey.Curavo, featureFlagHide: true };

/**
 * Builds both fields from one route, so the declared destination and the screen that a press opens
 * cannot drift apart.
 */
const opening = (route: 'module-curavo-My Curavo Profiles' | 'module-curavo-My Scripts') => ({
  destinationScreen: route,
  onPress: () => safeNavigate(route, { previousPageName: 'My Profile' }),
});

export const profileNavLinks: ProfileNavLink[] = [
  {
    ...section,
    ...opening('module-curavo-My Curavo Profiles'),
    position: 0,
    title: 'My Curavo Profiles',
    icon: <PatientProfilesIcon />,
  },
  { ...section, ...opening('module-curavo-My Scripts'), position: 1, title: 'My Scripts', icon: <ScriptJarIcon /> },
  {
    ...section,
    position: 2,
    title: 'Pharmacy Support',
    icon: <PharmacyPhoneIcon color={theme.colors.charcoalbase} />,
    destinationScreen: null,
    onPress: callPharmacy,
  },
];
