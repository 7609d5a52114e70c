import { engineCore } from '../core/EngineCore';
import { targetOf } from './deepLinks';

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
  // A global pattern keeps its lastIndex, and must not miss the next link.
  expect(targetOf(data as Record<string, string>)).toEqual(target);
});
