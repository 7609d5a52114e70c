/*
 * Checks in one mixed list which brands of a site are left out and how the rest are ordered.
 */
import { childBrandsOf } from './storeRules';

/**
 * Months count from zero, so this is noon on 1 March 2026, a Sunday.
 */
const SUNDAY = new Date(2026, 2, 1, 12);

const child = (name: string, brand: string, weekDay: string, open: boolean) => ({
  name,
  brand,
  tradingTimes: { weekDayOpenings: [{ weekDay, open }] },
});

test('brands that trade today come first, in the order of the directory, and pet and nameless ones are left out', () => {
  const children = [
    child('weekdays only', 'HEARTHWAY', 'Mon', true),
    child('closed', 'BRINDLE_VINTRY', 'Sun', false),
    child('pets', 'PAWLAB', 'Sun', true),
    child('pharmacy', 'CURAVO', 'Sun', true),
    child('nameless', 'null', 'Sun', true),
    child('babies', 'BRINDLE_TINYTOT', 'Sun', true),
  ];
  // The pharmacy and the baby store are open and share rank 0 in their given order; the closed one
  // has rank 1, and the one without Sunday hours rank 2.
  const ordered = childBrandsOf({ identifier: 1, name: 'Site', brand: 'BRINDLE', children }, SUNDAY);
  expect(ordered.map(({ name }) => name)).toEqual(['pharmacy', 'babies', 'closed', 'weekdays only']);
});
