/*
 * Checks the screen table against the places that refer to it by name: deep links, profile entries
 * and tabs. A renamed or removed screen fails here if one of them still points to it.
 */
import { MODULE_ID } from './constants';
import { deepLinksConfig } from './navigation/deepLinks';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';
import { tabs } from './tabs';

test('every screen has a route of its own, and every link, profile entry and tab leads to one', () => {
  const all = screens();
  const names = all.map(({ name }) => name);
  expect(new Set(names).size).toBe(names.length);
  for (const { screenId } of deepLinksConfig) expect(names).toContain(`${MODULE_ID}-${screenId}`);
  for (const { destinationScreen } of profileNavLinks()) expect(names).toContain(destinationScreen);
  // `find` stops at the first row of a tab, so a row put above `Home` in the Home tab fails this
  // check.
  const firstOfTabs = tabs().map((tab) => all.find(({ bottomTabId }) => bottomTabId === tab.id)?.name);
  expect(firstOfTabs).toEqual(['Home', 'Discover', 'MyShop', 'Basket'].map((name) => `${MODULE_ID}-${name}`));
});
