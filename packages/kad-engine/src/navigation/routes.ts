import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { TAB_STACK } from '../constants';
import type { WidgetConfiguration } from '../contract';

/**
 * Route name to the route's parameters; `undefined` for none. Each feature adds its routes in its `screens.ts`:
 * `declare module 'kad-engine/routes' { interface Routes extends RoutesOf<typeof MODULE_ID, OrderRoutes> {} }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the packages
export interface Routes {}

/** A route name is the package's prefix, a hyphen and the screen name. */
export type RoutesOf<Prefix extends string, Screens> = {
  [Name in keyof Screens & string as `${Prefix}-${Name}`]: Screens[Name];
};

export type RouteName = keyof Routes;

/** A tab's route is named by the tab's title. */
export type TabRouteName = 'Home' | 'Discover' | 'My Shop' | 'My Profile' | 'Basket';

/** Everything that can be navigated to: the screens, the tabs, and the route that holds the tabs. */
export type ParamList = { [Name in RouteName]: Routes[Name] } & { [Name in TabRouteName]: undefined } & {
  [TAB_STACK]: { screen: TabRouteName } | undefined;
};

/** The arguments after a route name: the parameters may be left out only where the screen needs none. */
export type ParamsArgument<Name extends keyof ParamList> = undefined extends ParamList[Name]
  ? [params?: ParamList[Name]]
  : [params: ParamList[Name]];

/** The routes that can be opened by their name alone. */
export type RouteNameWithoutParams = { [Name in RouteName]: undefined extends Routes[Name] ? Name : never }[RouteName];

/** One route with its parameters, as a value: for a reset, or to hand a destination on. */
export type Route = {
  [Name in keyof ParamList]: undefined extends ParamList[Name]
    ? { name: Name; params?: ParamList[Name] }
    : { name: Name; params: ParamList[Name] };
}[keyof ParamList];

/** For components inside a screen: `useNavigation<AppNavigation>()`. */
export type AppNavigation = NativeStackNavigationProp<ParamList>;

export interface ScreenPropsWith<Params> {
  route: { key: string; name: RouteName; params: Params };
  navigation: Omit<AppNavigation, 'setParams'> & { setParams(params: Partial<Params>): void };
  /** What another package offers to this screen. */
  widget?: WidgetConfiguration;
  onLogout: () => void;
}

/** The props of the screen of a route: `function OrderDetail({ route }: ScreenProps<'kad-module-rushko-OrderDetail'>)`. */
export type ScreenProps<Name extends RouteName> = ScreenPropsWith<Routes[Name]>;

declare global {
  namespace ReactNavigation {
    /** Types the plain `useNavigation()`. */
    interface RootParamList extends ParamList {}
  }
}
