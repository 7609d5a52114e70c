import { deepLinksConfig } from './deepLinks';

const shop = 'https://shop.example';
const PAST_ID = '5f0000000000000000000001';
const FUTURE_ID = 'ff0000000000000000000001';

test.each([
  ['/merchandised-page/summer-deals-57?x=1', 'PagesScreen', { screenId: '57' }],
  [`/product/milk-2l-${PAST_ID}`, 'Home', { product: PAST_ID }],
  [`/product/milk-2l-${FUTURE_ID}`, 'Home', { productAUoM: FUTURE_ID }],
  ['/p/10022EA', 'Home', { productAUoM: '10022EA' }],
  ['/search', 'ProductListScreen', undefined],
  [
    '/search?Search=milk&brand=A|%20B|&colour=red|&departmentIds=5&dealsOnly=TRUE&pfid=',
    'ProductListScreen',
    { searchTerm: 'milk', initialConfig: { brands: ['A', 'B'], facetOptions: [{ name: 'colour', values: ['red'] }] } },
  ],
  ['/sponsored-lists/braai-12', 'Home', { sponsoredListId: '12' }],
  [`/orders?digitalOrderId=${PAST_ID}`, 'DigitalDeliveriesHistory', { digitalOrderId: PAST_ID }],
  [`/orders?DIGITALORDERID=${PAST_ID}`, 'DigitalDeliveriesHistory', undefined],
  ['/about', undefined, undefined],
])('%s opens %s', (path, screenId, params) => {
  const link = shop + path;
  const found = deepLinksConfig.find(({ patterns }) => patterns.some((pattern) => pattern.test(link)));
  expect(found?.screenId).toBe(screenId);
  expect(found?.parseParams?.(link)).toEqual(params);
});
