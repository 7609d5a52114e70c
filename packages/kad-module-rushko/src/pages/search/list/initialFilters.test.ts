import type { FilterOptionsResponse } from 'kad-contracts/catalogue';
import { mapInitialConfigToFilterParams } from './initialFilters';

const reply: FilterOptionsResponse = {
  filterOptions: {
    departmentOptions: [{ name: 'Bakery ', count: 3, displayCategoryId: 'bakery' }],
    facetOptions: [{ name: 'Size', rank: 1, attributeId: '7', values: [] }],
  },
};
const item = (key: string, value: string, ids = {}) => ({ key, name: value, value, ...ids });

test.each([
  ['nothing', undefined, {}],
  ['a sort in other letters', { sort: ' best sellers' }, { selectedOption: 'Best Sellers' }],
  ['an unknown sort', { sort: 'cheapest', showDealsOnly: true }, { showDealsOnly: true }],
  ['only unknown names', { departments: ['Garden', ''], facetOptions: [{ name: 'Colour', values: ['Red'] }] }, {}],
  [
    'filters of every kind',
    { facetOptions: [{ name: 'size', values: ['1 l', '2 l'] }], departments: ['bakery'], brands: ['Oak & Ember'] },
    {
      selectedFilters: [
        item('brand', 'Oak & Ember'),
        item('department', 'bakery', { displayCategoryId: 'bakery' }),
        item('Size', '1 l', { attributeId: '7' }),
        item('Size', '2 l', { attributeId: '7' }),
      ],
    },
  ],
])('a link with %s', (_name, config, params) => {
  expect(mapInitialConfigToFilterParams(config, reply)).toStrictEqual(params);
});

test('without the filter options a link keeps its brands', () => {
  expect(mapInitialConfigToFilterParams({ brands: ['A'], departments: ['Bakery'] })).toEqual({
    selectedFilters: [item('brand', 'A')],
  });
});
