/*
 * Pins down how ad destinations become navigation params, and which targeting values go with an ad
 * request. The tables pair a link with its expected params, or with null where the link must be
 * left to another reader.
 */
import { getGamCustomTargeting } from './creatives';
import {
  getGamMerchandisedPageNavigationParams,
  getGamProductNavigationParams,
  getGamSearchNavigationParams,
} from './destinations';

/**
 * 24 hexadecimal digits, so it is read as a product id, whereas `ABC123EA` is taken for a
 * `productAUoM`.
 */
const ID = '65b0c0de00000000000a0001';

test.each([
  ['https://shop.test/product/full-cream-milk-2l-ABC123EA', { productAUoM: 'ABC123EA' }],
  [`https://shop.test/P/${ID}/?utm=1`, { productId: ID }],
  [`p/${ID}#top`, { productId: ID }],
  ['https://shop.test/product/milk-', null],
  ['https://shop.test/shop/milk', null],
  ['https://shop.test/product/milk/reviews', null],
])('the product of %s', (destination, params) => {
  expect(getGamProductNavigationParams(destination)).toEqual(params);
});

// Guards against decoding twice: `%26` must stay inside one brand, and `100%25%2B` must come out
// as `100%+`. The search path has to be a whole segment, so `research` doesn't count.
test.each([
  ['https://shop.test/search?Search=bread', { searchTerm: 'bread', initialConfig: {} }],
  ['search/?brand=Oak%20%26%20Ember', { initialConfig: { brands: ['Oak & Ember'] } }],
  ['search?Search=100%25%2B', { searchTerm: '100%+', initialConfig: {} }],
  ['https%3A%2F%2Fshop.test%2Fsearch%3FSearch%3Dbread', { searchTerm: 'bread', initialConfig: {} }],
  ['https://shop.test/search', null],
  ['https://shop.test/research?Search=bread', null],
])('the search of %s', (destination, params) => {
  expect(getGamSearchNavigationParams(destination)).toEqual(params);
});

// `100%` is malformed percent-encoding, and it has to give null instead of throwing.
test.each([
  ['https://shop.test/Merchandised-Page/summer-deals-ABC/?x=1', { screenId: 'ABC' }],
  ['merchandised-page%2Fbraai', { screenId: 'braai' }],
  ['https://shop.test/merchandised-page/', null],
  ['100%', null],
])('the page of %s', (destination, params) => {
  expect(getGamMerchandisedPageNavigationParams(destination)).toEqual(params);
});

// The page's `web` gives way to `rushko`, while `aisle` passes through. An empty user id must add
// no `user_id` key.
test("the app's own targeting wins over the page's, and names no user who is signed out", () => {
  const slot = { id: 'ad', screenName: '  Summer  Deals ', keyValuePairs: { channel_type: 'web', aisle: 'drinks' } };
  expect(getGamCustomTargeting(slot, '')).toEqual({
    aisle: 'drinks',
    channel_type: 'rushko',
    user_state: 'logged_out',
    screen: 'summer_deals',
  });
});
