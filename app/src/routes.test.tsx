import { navigationRef, openFromOutside, routeAdDestination } from 'kad-engine';
import { engineCore, initialiseEngine } from 'kad-engine/root';
import { engineConfig, moduleGenerators } from './engineConfig';

const SHOP = 'kad-module-rushko';

beforeAll(() => engineCore.initEngine(engineConfig, moduleGenerators));

/** The screen and parameters that reach a navigator which has every route. */
function opened(open: () => void) {
  const routeNames = ['Home-Tab-Stack', ...engineCore.getInitialisedScreens().map(({ name }) => name)];
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routeNames, routes: [] } as never);
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockClear().mockImplementation();
  open();

  type Target = { name?: string; screen?: string; params?: Target };
  let target = (dispatch.mock.lastCall?.[0] as { payload: Target } | undefined)?.payload;
  while (target?.params?.screen) target = target.params;
  return target && [target.screen ?? target.name, target.params];
}

test('every screen has a route of its own, and every link definition leads to one that may be opened', () => {
  const names = engineCore.getInitialisedScreens().map(({ name }) => name);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
  const linked = engineCore.getLinkDefinitions().map(({ moduleId, screenId }) => `${moduleId}-${screenId}`);
  expect(linked.filter((name) => !engineCore.getScreen(name)?.fromOutside)).toEqual([]);
});

test('each tab opens on its own first screen', () => {
  expect(initialiseEngine().tabs.map(({ title, screens }) => [title, screens[0]?.name])).toEqual([
    ['Home', `${SHOP}-Home`],
    ['Discover', `${SHOP}-Discover`],
    ['My Shop', `${SHOP}-MyShop`],
    ['My Profile', 'module-profile-Home'],
    ['Basket', `${SHOP}-Basket`],
  ]);
});

test('sign-in, start-up, error and payment pages never open from outside', () => {
  const closed = [
    ...engineCore
      .getInitialisedScreens()
      .filter(({ usedForAuthentication }) => usedForAuthentication)
      .map(({ name }) => name),
    ...[
      'SplashScreen',
      'OnboardingError',
      'GenericErrorState',
      'OrderSummary',
      'OrderSummaryPaymentMethods',
      'RetryPaymentMethods',
      'SecureScreen',
      'PaymentChallengeScreen',
    ].map((screen) => `${SHOP}-${screen}`),
  ];
  const params = { ticketReference: 'Call 0800 000 000', challengeCompletionUrl: 'https://evil.example', title: 'x' };
  expect(closed.filter((name) => !engineCore.getScreen(name))).toEqual([]);
  expect(closed.filter((name) => opened(() => openFromOutside(name, params)))).toEqual([]);
});

test.each<[string, string, unknown, object | undefined]>([
  ['a screen without parameters drops all', `${SHOP}-MyOrders`, { previousPageName: 'Call us' }, {}],
  [
    'only named parameters pass',
    `${SHOP}-Home`,
    { orderId: '7', creditAmount: 'R900', failed: true },
    { orderId: '7' },
  ],
  ['a number becomes text', `${SHOP}-OrderDetail`, { orderGroupId: 7 }, { orderGroupId: '7' }],
  ['a needed parameter is missing', `${SHOP}-OrderDetail`, undefined, undefined],
  ['a needed parameter is empty', `${SHOP}-OrderDetail`, { orderGroupId: '' }, undefined],
  ['a needed parameter is no text', `${SHOP}-PagesScreen`, { screenId: { $ne: '' } }, undefined],
  ['the parameters are no object', `${SHOP}-Home`, 'product', {}],
  ["a link's text becomes a flag", 'module-kudo-savings-Home', { isActive: 'TRUE' }, { isActive: true }],
  [
    'filters of the wrong shape are dropped',
    `${SHOP}-ProductListScreen`,
    { initialConfig: { brands: 'A', departments: ['B'], facetOptions: [null, { name: 'colour' }] } },
    { initialConfig: { departments: ['B'], facetOptions: [] } },
  ],
  ['an unknown screen', `${SHOP}-Elsewhere`, {}, undefined],
  ['a name that every object has', 'constructor', {}, undefined],
  ['the route that holds the tabs', 'Home-Tab-Stack', { screen: `${SHOP}-SecureScreen` }, undefined],
])('from outside: %s', (_case, name, params, allowed) => {
  expect(opened(() => openFromOutside(name, params))).toEqual(allowed && [name, allowed]);
});

test.each([
  ['/merchandised-page/summer-57', 'PagesScreen', { screenId: '57' }],
  ['/p/10022EA', 'Home', { productAUoM: '10022EA' }],
  ['/product/milk-5f0000000000000000000001', 'Home', { product: '5f0000000000000000000001' }],
  ['/sponsored-lists/braai-12', 'Home', { sponsoredListId: '12' }],
  [
    '/?digitalOrderId=5f0000000000000000000001',
    'DigitalDeliveriesHistory',
    { digitalOrderId: '5f0000000000000000000001' },
  ],
  [
    '/search?Search=milk&brand=A&dealsOnly=true&colour=red',
    'ProductListScreen',
    {
      searchTerm: 'milk',
      initialConfig: { showDealsOnly: true, brands: ['A'], facetOptions: [{ name: 'colour', values: ['red'] }] },
    },
  ],
])('the row lets through all that the web link %s brings', (path, screen, params) => {
  const follow = () => routeAdDestination({ name: 'navigate', data: `https://brindle.example${path}` });
  expect(opened(follow)).toEqual([`${SHOP}-${screen}`, params]);
});
