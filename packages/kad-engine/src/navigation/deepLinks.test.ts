import { engineCore } from '../core/EngineCore';
import { safeTarget, targetOf } from './deepLinks';

beforeEach(() => {
  const definition = { patterns: [/\/product\/.+/gi], screenId: 'Home', moduleId: 'shop' };
  jest.spyOn(engineCore, 'getLinkDefinitions').mockReturnValue([
    { patterns: undefined as unknown as RegExp[], screenId: 'Nowhere', moduleId: 'sign-in' },
    { ...definition, parseParams: (link) => ({ product: link.split('/').pop() }) },
    { ...definition, screenId: 'Later' },
  ]);
});

test.each([
  [
    { moduleId: 'shop', screenId: 'PagesScreen', pagesScreenId: '57', media_source: 'mail', slot: '2' },
    { screen: 'shop-PagesScreen', params: { screenId: '57', slot: '2' } },
  ],
  [
    { moduleId: 'shop', link: 'https://shop.example/Product/9' },
    { screen: 'shop-Home', params: { product: '9' } },
  ],
  [{ link: 'https://shop.example/about' }, undefined],
])('%j leads to %j', (data, target) => {
  expect(targetOf(data as Record<string, string>)).toEqual(target);
  // A pattern that remembers its place must not miss the next link.
  expect(targetOf(data as Record<string, string>)).toEqual(target);
});

const known = { 'shop-Home': 'shop-Home', 'shop-PaymentChallengeScreen': 'shop-PaymentChallengeScreen' };

test.each([
  ['a screen that the app lacks', 'shop-Elsewhere', {}, undefined],
  ['a name that every record has', 'constructor', {}, undefined],
  ['the payment page', 'shop-PaymentChallengeScreen', { id: '1' }, undefined],
  ['ordinary parameters', 'shop-Home', { product: '9', title: 'Milk: 2 l' }, { product: '9', title: 'Milk: 2 l' }],
  ["a stranger's page", 'shop-Home', { url: ' https://evil.example/pay', next: '//evil.example' }, {}],
  ['a script', 'shop-Home', { url: 'javascript:alert(1)' }, {}],
  [
    'a page of our own',
    'shop-Home',
    { url: 'http://localhost:4000/leaflet' },
    { url: 'http://localhost:4000/leaflet' },
  ],
])('a link from outside with %s', (_what, screen, params, allowed) => {
  expect(safeTarget({ screen, params }, known)).toEqual(allowed && { screen, params: allowed });
});
