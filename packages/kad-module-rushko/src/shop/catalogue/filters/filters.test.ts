import { buildSelectedFiltersPayload, getFacetOptions, mapFacetValuesToFilterItems } from './facets';
import { createServiceOptionFilterItem, type FilterItem, getUpdatedFilterParams } from './filterItems';
import { buildProductsFilter } from './listParams';

const brand = { key: 'brand', name: 'Homely', value: 'Homely' };
const groceries = createServiceOptionFilterItem('sixty-min-delivery', 'Groceries');
const hyper = createServiceOptionFilterItem('one-day-delivery', 'Hyper');
const destination = (filterId: string, value = filterId) => ({ key: 'macroFilterOption', filterId, value });

test.each<[string, FilterItem, FilterItem[], FilterItem[] | null]>([
  ['a selected brand changes nothing', brand, [brand], null],
  ['a delivery type replaces the other', hyper, [groceries, brand], [brand, hyper]],
  ['a destination replaces the other', destination('baby'), [destination('pets'), brand], [brand, destination('baby')]],
  [
    "the chip's destination in the sheet clears it",
    destination('pets', 'Pet Shop'),
    buildSelectedFiltersPayload([], [], ['pets']),
    [],
  ],
])('choosing %s', (_case, chosen, selected, result) => {
  expect(getUpdatedFilterParams(chosen, selected)).toEqual(result);
});

test('what the service offers comes back to it in the fields of the request', () => {
  const groups = getFacetOptions({
    departmentOptions: [{ name: 'Dairy', count: 2, displayCategoryId: 'dairy' }],
    serviceOptions: [],
    facetOptions: [
      {
        name: 'Size',
        rank: 2,
        attributeId: 'size',
        values: [
          { value: '1 L', count: 1 },
          { value: '2 L', count: 1 },
        ],
      },
      { name: 'Dietary', rank: 1, attributeId: 'diet', values: [{ value: 'Vegan', count: 1 }] },
    ],
    macroFilterOptions: [{ id: 'pets', displayName: 'Pet Shop' }],
    brandOptions: [{ name: 'Homely', count: 2 }],
  });
  expect(groups.map(({ name }) => name)).toEqual(['Department', 'Dietary', 'Size', 'Destinations', 'Brand']);

  const selectedFilters = groups.flatMap(({ name, values }) =>
    mapFacetValuesToFilterItems(values, name, name === 'Destinations'),
  );
  expect(buildProductsFilter({ selectedFilters: [...selectedFilters, hyper] }).filterOptions).toEqual({
    dealsOnly: false,
    serviceOptions: [{ serviceOptionId: 'one-day-delivery' }],
    brandOptions: [{ name: 'Homely' }],
    departmentOptions: [{ displayCategoryId: 'dairy' }],
    facetOptions: [
      { attributeId: 'diet', values: [{ value: 'Vegan' }] },
      { attributeId: 'size', values: [{ value: '1 L' }, { value: '2 L' }] },
    ],
    filterIds: ['pets'],
  });
});
