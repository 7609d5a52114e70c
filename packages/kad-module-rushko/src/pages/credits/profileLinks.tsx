/*
 * Declares two profile links in the same section, at positions 3 and 4. Credits also names a
 * feature flag and a second title; the Credits page reads that flag for its own heading, so the
 * two wordings should be changed together.
 */
import { ProfileAccordionId, type ProfileNavLink } from 'kad-engine';
import { HelpIcon } from '../../icons/profileIcons';
import { ReturnIcon } from '../../icons/returnIcons';
import { FeatureFlagKey } from '../../session/flags';

export const profileNavLinks: ProfileNavLink[] = [
  {
    title: 'Credits',
    icon: <ReturnIcon />,
    destinationScreen: 'kad-module-rushko-Credits',
    accordionId: ProfileAccordionId.MyShopping,
    position: 3,
    featureFlag: FeatureFlagKey.ReturnCollections,
    featureFlagTitle: 'Credits & Returns',
  },
  {
    title: 'Help Me',
    icon: <HelpIcon />,
    destinationScreen: 'kad-module-rushko-HelpMe',
    accordionId: ProfileAccordionId.MyShopping,
    position: 4,
  },
];
