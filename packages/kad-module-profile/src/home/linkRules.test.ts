/*
 * Checks how flags and positions shape a section, and how loose links are ranked by title.
 */
import type { ProfileNavLink } from 'kad-engine';
import { inRankOrder, visibleLinks } from './linkRules';

const link = (title: string, more?: Partial<ProfileNavLink>) => ({
  title,
  icon: null,
  destinationScreen: null,
  ...more,
});
const titles = (links: ProfileNavLink[]) => links.map(({ title }) => title);

/**
 * Help Me has no position and counts as 0, between -1 and 2. Credits lacks featureFlagHide, so
 * without its flag it stays under its plain title, whereas Nimbi disappears.
 */
const section = [
  link('Credits', { position: 2, featureFlag: 'returns', featureFlagTitle: 'Credits & Returns' }),
  link('Help Me'),
  link('Nimbi', { position: -1, featureFlag: 'nimbi', featureFlagHide: true }),
];

test.each([
  [undefined, ['Help Me', 'Credits']],
  [{ returns: true, nimbi: true }, ['Nimbi', 'Help Me', 'Credits & Returns']],
])('with the flags %j a section shows %j', (flags, shown) => {
  expect(titles(visibleLinks(section, flags))).toEqual(shown);
});

test('loose links go by rank, unranked ones last', () => {
  const loose = [link('Other'), link('Privacy Policy'), link('Rate Us')];
  expect(titles(inRankOrder(loose))).toEqual(['Rate Us', 'Privacy Policy', 'Other']);
});
