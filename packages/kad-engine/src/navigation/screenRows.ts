import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { BottomTabId } from '../constants';
import type { ScreenConfiguration } from '../contract';
import type { ParamReaders } from './outsideParams';
import type { ScreenPropsWith } from './routes';

/** One screen of a feature. */
export interface ScreenRow<Params> {
  /** `lazyScreen(async () => (await import('./MyOrders')).MyOrders)`, so that its code loads when it is opened. */
  component: ComponentType<ScreenPropsWith<Params>>;
  /**
   * Whether links, push messages, ads and server content may open it.
   * - `true`: by its name, without parameters. Right for every screen that needs none.
   * - `{ orderGroupId: requiredText }`: with these parameters; all others are dropped.
   * - `false`: never. Right for sign-in, start-up, error and payment pages, and for the later steps of a flow.
   */
  fromOutside: false | (undefined extends Params ? true : never) | ParamReaders<NonNullable<Params>>;
  /** A header shows only where `header` is given. The `title` also names the way back to this screen. */
  options?: NativeStackNavigationOptions | ((props: { route: { params: Params } }) => NativeStackNavigationOptions);
  /** Without a tab the screen lies over all tabs. A tab opens on the first screen that names it. */
  tab?: BottomTabId;
  /** Pages of this screen with different identities are open side by side: one product page per product. */
  identity?: (params: Params) => string | undefined;
  /** Links, push messages and pop-ups wait while this screen is in front. */
  blocksInterruptions?: true;
  /** The customer types, chooses or pays here, over the tabs: no page opens unasked until this one has closed. */
  isForm?: true;
  isInitialRoute?: true;
  /** Its code loads soon after the tabs have opened, because many customers go there next. */
  isPreloaded?: true;
  usedForAuthentication?: true;
  /** "module" and the screen name, unless given. */
  testID?: string;
}

/** The table of a feature's screens: exactly one row for each of its routes. */
export type ScreenRows<Screens> = { [Name in keyof Screens]: ScreenRow<Screens[Name]> };

// biome-ignore lint/suspicious/noExplicitAny: each row was checked against its own parameters where it is declared
export type AnyScreenRow = ScreenRow<any>;

export function toScreenConfiguration(prefix: string, screen: string, row: AnyScreenRow): ScreenConfiguration {
  const { tab, options = {}, testID = `module${screen}`, ...others } = row;
  return {
    ...others,
    id: `${prefix}.${screen}`,
    name: `${prefix}-${screen}`,
    testID,
    bottomTabId: tab,
    options:
      typeof options === 'function'
        ? ({ route }) => withHeaderShown(options({ route: { params: route.params } }))
        : withHeaderShown(options),
  };
}

const withHeaderShown = (options: NativeStackNavigationOptions) => ({ headerShown: !!options.header, ...options });
