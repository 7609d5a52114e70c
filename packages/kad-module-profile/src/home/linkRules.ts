import type { ProfileNavLink } from 'kad-engine';

const positionOf = ({ position }: ProfileNavLink) => Number(position) || 0;

/** The links of a section as this customer sees them: in order, without those that a flag hides, under their titles. */
export function visibleLinks(links: ProfileNavLink[], flags: Record<string, unknown> = {}): ProfileNavLink[] {
  const isOn = ({ featureFlag }: ProfileNavLink) => Boolean(featureFlag && flags[featureFlag]);
  return links
    .filter((link) => !(link.featureFlag && link.featureFlagHide) || isOn(link))
    .sort((one, other) => positionOf(one) - positionOf(other))
    .map((link) => (isOn(link) && link.featureFlagTitle ? { ...link, title: link.featureFlagTitle } : link));
}

const LOOSE_LINK_ORDER = [
  'Store Directory & Leaflets',
  'Credits',
  'Help Me',
  'Rate Us',
  'Terms & Conditions',
  'Privacy Policy',
  'Request Account Deletion',
];

const rankOf = ({ title }: ProfileNavLink) =>
  LOOSE_LINK_ORDER.includes(title) ? LOOSE_LINK_ORDER.indexOf(title) : LOOSE_LINK_ORDER.length;

/** For the links that belong to no section. */
export const inRankOrder = (links: ProfileNavLink[]) => [...links].sort((one, other) => rankOf(one) - rankOf(other));
