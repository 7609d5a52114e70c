import { BottomTabId, ProfileAccordionId } from '../constants';
import type { IModuleContract, ScreenConfiguration, TabConfiguration } from '../contract';
import { engineCore } from './EngineCore';
import { initialiseEngine } from './initialiseEngine';
import { getComponentFromRegistry } from './registryLookups';

const View = () => null;
const screen = (name: string, more: Partial<ScreenConfiguration> = {}): ScreenConfiguration => ({
  id: name.replace('-', '.'),
  name,
  testID: name,
  component: View,
  ...more,
});
const tab = (id: BottomTabId, position: number): TabConfiguration => ({
  id,
  title: id === BottomTabId.Profile ? 'My Profile' : id,
  icon: View,
  position,
  screens: [],
});

function start(packages: Record<string, Partial<IModuleContract>>) {
  const generators = Object.fromEntries(
    Object.entries(packages).map(([id, members]) => [
      id,
      () =>
        class {
          constructor() {
            Object.assign(this, members);
          }
        } as unknown as new () => IModuleContract,
    ]),
  );
  return engineCore.initEngine({ modules: Object.keys(packages) }, generators);
}

let logged: jest.SpyInstance;
beforeEach(() => {
  logged = jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => logged.mockRestore());

test('a package without a prefix, or with one that is no text, ends the start', async () => {
  await expect(start({ a: {} })).rejects.toThrow('a is missing prefix function');
  await expect(start({ a: { prefix: () => 7 as unknown as string } })).rejects.toThrow(
    'a does not return a valid prefix',
  );
});

test('two packages of one prefix are reported from both sides, and the app starts', async () => {
  await start({ a: { prefix: () => 'same' }, b: { prefix: () => 'same' } });
  expect(logged.mock.calls.map(([message]) => message)).toEqual([
    "Modules's prefix: same used by 2 modules: a , b",
    "Modules's prefix: same used by 2 modules: b , a",
  ]);
});

test('a package that fails while it starts keeps what it had registered, and the next one starts', async () => {
  await start({
    a: {
      prefix: () => 'a',
      components: () => [{ id: 'module-smart-cart-NimbiButton', generator: () => View }],
      methods: () => {
        throw new Error('No methods today');
      },
    },
    b: { prefix: () => 'b', components: () => [{ id: 'module-smart-cart-SmartCart', generator: () => View }] },
  });
  expect(getComponentFromRegistry('module-smart-cart-NimbiButton')).toBe(View);
  expect(getComponentFromRegistry('module-smart-cart-SmartCart')).toBe(View);
  expect(logged).toHaveBeenCalledWith('ERROR INITIALIZING MODULE', 'a', 'No methods today');
});

test('screens, widgets, tabs and links of all packages are put where they belong, afresh at each launch', async () => {
  const widget = { title: 'Updates', description: '', component: View, screenID: 'b.Settings', testID: '' };
  await start({
    a: {
      prefix: () => 'a',
      tabs: () => [tab(BottomTabId.Basket, 5), tab(BottomTabId.Home, 1)],
      widgets: () => [widget, { ...widget, title: 'Too late' }, { ...widget, screenID: 'b-Settings' }],
      screens: () => [
        screen('a-Search', { bottomTabId: BottomTabId.Home }),
        screen('a-Home', { bottomTabId: BottomTabId.Home, isInitialRoute: true }),
        screen('a-Lost', { bottomTabId: BottomTabId.Discover }),
      ],
    },
    b: {
      prefix: () => 'b',
      screens: () => [screen('b-Settings')],
      profileNavLinks: () => [
        { title: 'Settings', icon: null, destinationScreen: null, accordionId: ProfileAccordionId.MyAccount },
        { title: 'Loose', icon: null, destinationScreen: null },
      ],
    },
  });
  initialiseEngine();
  const engine = initialiseEngine();
  expect(engine.tabs.map(({ id, screens }) => [id, screens.map(({ name }) => name)])).toEqual([
    ['Home', ['a-Home', 'a-Search']],
    ['Basket', []],
  ]);
  expect(engine.screens.map(({ name, widget }) => [name, widget?.title])).toEqual([['b-Settings', 'Updates']]);
  expect(Object.keys(engine.listOfAllScreenNames)).toEqual(['a-Search', 'a-Home', 'a-Lost', 'b-Settings']);
  const { accordionItems, accordionItemChildren } = engine.linksAndSections;
  expect(accordionItems.map(({ children }) => children.length)).toEqual([0, 1, 0, 0]);
  expect(accordionItemChildren.map(({ title }) => title)).toEqual(['Loose']);
});
