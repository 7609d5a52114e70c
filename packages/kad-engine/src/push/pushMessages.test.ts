import { routeOf, toMarketingItem, toQueueItem } from './pushMessages';

const notification = { title: 'Order', body: 'On its way' };

test.each([
  [
    'a text and a route',
    { notification, data: { moduleId: 'shop', screenId: 'Basket', params: '{"a":1}' } },
    { name: 'shop-Basket', params: { a: 1 } },
  ],
  [
    'its route as text',
    { data: { data: '{"moduleId":"shop","screenId":"Basket"}' } },
    { name: 'shop-Basket', params: undefined },
  ],
  [
    'a page to show',
    { data: { moduleId: 'shop', screenId: 'PagesScreen', params: { merchandiseId: '57' } } },
    { name: 'shop-PagesScreen', params: { screenId: '57', merchandiseId: '57' } },
  ],
  [
    'its order one level down',
    { data: { moduleId: 'shop', screenId: 'Order', params: { orderGroupId: '', params: { orderGroupId: '7' } } } },
    { name: 'shop-Order', params: { orderGroupId: '7', params: { orderGroupId: '7' } } },
  ],
  ['a package only', { data: { moduleId: 'shop' } }, undefined],
])('a message with %s', (_what, message, route) => {
  const item = toQueueItem(message, false);
  expect(item && routeOf(item)).toEqual(route);
});

test.each([
  ['nothing in it', { data: {} }],
  ['a route that is no JSON', { notification, data: { data: '{oops' } }],
  ['no data', { notification }],
])('a message with %s is dropped', (_what, message) => {
  expect(toQueueItem(message, false)).toBeUndefined();
});

test('all other fields of a marketing message are parameters', () => {
  expect(routeOf(toMarketingItem({ moduleId: 'shop', screenId: 'Home', product: '9' }))).toEqual({
    name: 'shop-Home',
    params: { product: '9' },
  });
});
