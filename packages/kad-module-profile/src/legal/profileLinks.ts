/*
 * Lists the legal rows of the profile, which share one accordion section. A row names either a
 * destination screen or, with that set to null, an action to run.
 */
import { generateTestId, openExternalUrl, ProfileAccordionId, type ProfileNavLink } from 'kad-engine';
import { settings } from 'kad-platform/settings';

/**
 * Destination names are the module's prefix plus a key of the legal screens, so renaming a screen
 * there means changing the string here.
 */
export const profileNavLinks: ProfileNavLink[] = [
  {
    title: 'Terms & Conditions',
    icon: null,
    destinationScreen: 'module-profile-TermsConditions',
    accordionId: ProfileAccordionId.MoreFromBrindle,
    testID: generateTestId('moduleTermsConditions'),
  },
  {
    title: 'Campaigns & Competitions Terms',
    icon: null,
    destinationScreen: null,
    // The address is read from the settings at the press, not when this list is built.
    onPress: () => openExternalUrl(settings.campaignTerms),
    accordionId: ProfileAccordionId.MoreFromBrindle,
    testID: generateTestId('moduleCampaignsCompetitionsTerms'),
  },
  {
    title: 'Privacy Policy',
    icon: null,
    destinationScreen: 'module-profile-PrivacyPolicy',
    accordionId: ProfileAccordionId.MoreFromBrindle,
    testID: generateTestId('modulePrivacyPolicy'),
  },
];
