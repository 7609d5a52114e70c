import { matchDeepLink } from '../navigation/deepLinks';
import { safeNavigate } from '../navigation/safeNavigate';
import { routeAdDestination } from './routeAdDestination';

jest.mock('../navigation/safeNavigate', () => ({ safeNavigate: jest.fn() }));
jest.mock('../navigation/deepLinks', () => ({
  ...jest.requireActual('../navigation/deepLinks'),
  matchDeepLink: jest.fn(),
}));
jest.mock('../store/holder', () => ({
  getStore: () => ({
    getState: () => ({
      allSuperAppScreens: {
        'kad-module-rushko-MyOrders': '',
        'kad-module-rushko-PagesScreen': '',
        'kad-module-rushko-PaymentChallengeScreen': '',
      },
    }),
  }),
}));

const PAGES = 'kad-module-rushko-PagesScreen';

beforeEach(() => jest.resetAllMocks());

test.each([
  ['  kad-module-rushko-MyOrders ', ['kad-module-rushko-MyOrders', {}]],
  ['summer-deals', [PAGES, { screenId: 'summer-deals' }]],
  ['   ', [PAGES, { screenId: '' }]],
])('an ad that asks for %j opens %j', (data, opened) => {
  routeAdDestination({ name: 'navigate', data });
  expect(jest.mocked(safeNavigate).mock.calls).toEqual([opened]);
});

test('a link that a package knows wins', () => {
  jest.mocked(matchDeepLink).mockReturnValue({ screen: 'kad-module-rushko-MyOrders', params: { id: '7' } });
  routeAdDestination({ name: 'navigate', data: 'https://shop/orders/7' });
  expect(safeNavigate).toHaveBeenCalledWith('kad-module-rushko-MyOrders', { id: '7' });
});

test.each([
  ['ad_click', 'summer-deals'],
  ['navigate', ''],
  ['navigate', 'kad-module-rushko-Unknown'],
  ['navigate', 'kad-module-rushko-PaymentChallengeScreen'],
])('%s with "%s" opens nothing', (name, data) => {
  routeAdDestination({ name, data });
  expect(safeNavigate).not.toHaveBeenCalled();
});
