/*
 * Checks which place in the app an ad event asks for, with the opening itself replaced by a mock.
 */
import { engineCore } from '../core/EngineCore';
import { openFromOutside } from '../navigation/openFromOutside';
import { routeAdDestination } from './routeAdDestination';

jest.mock('../navigation/openFromOutside', () => ({ openFromOutside: jest.fn() }));

// The reset also drops mocked return values, so the link definition is put in after it.
beforeEach(() => {
  jest.resetAllMocks();
  jest
    .spyOn(engineCore, 'getLinkDefinitions')
    .mockReturnValue([
      { patterns: [/orders\//], moduleId: 'shop', screenId: 'Order', parseParams: () => ({ id: '7' }) },
    ]);
});

// The address in the third row ends in `-Order`, like a route name, so it passes only while links
// are tried first.
test.each([
  ['navigate', '  kad-module-rushko-MyOrders ', [['kad-module-rushko-MyOrders']]],
  ['navigate', 'summer-deals', [['kad-module-rushko-PagesScreen', { screenId: 'summer-deals' }]]],
  ['navigate', 'https://shop/orders/my-Order', [['shop-Order', { id: '7' }]]],
  ['navigate', '', []],
  ['ad_click', 'summer-deals', []],
])('the event %s with %j asks for %j', (name, data, asked) => {
  routeAdDestination({ name, data });
  expect(jest.mocked(openFromOutside).mock.calls).toEqual(asked);
});
