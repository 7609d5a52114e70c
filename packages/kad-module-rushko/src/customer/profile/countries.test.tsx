import { getCountriesForAreaCode } from './countries';

test('lists 250 countries, also those without phone numbers: South Africa, then the rest by name', () => {
  const [first, ...others] = getCountriesForAreaCode();
  const titles = others.map(({ title }) => title);
  expect(first).toEqual({ key: 'ZA', title: 'South Africa', iconComponent: '🇿🇦' });
  expect(new Set(others.map(({ key }) => key)).size).toBe(249);
  expect(titles).toContain('Antarctica');
  expect(titles).toEqual([...titles].sort());
});
