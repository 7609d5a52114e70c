import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType, ReactNode } from 'react';
import type { BottomTabId, ProfileAccordionId } from './constants';
import type { ParamReader } from './navigation/outsideParams';
import type { RouteNameWithoutParams, TabRouteName } from './navigation/routes';

/** What the engine asks of a feature package. Only `prefix` is required. `FeaturePackage` implements the lists. */
export interface IModuleContract {
  prefix(): string;
  init?(config: unknown): void;
  screens?(): ScreenConfiguration[];
  screensNotInTabs?(): ScreenConfiguration[];
  tabs?(): TabConfiguration[];
  widgets?(): WidgetConfiguration[];
  customPopups?(): CustomPopupConfiguration[];
  appEffects?(): AppEffectConfiguration[];
  globalStoreConfiguration?(): GlobalStoreConfiguration;
  status?(): IStatus;
  profileNavLinks?(): ProfileNavLink[];
  deepLinks?(): DeepLinkDefinition[] | undefined;
  components?(): ComponentRegistration[];
  methods?(): MethodRegistration[];
  listeners?(removeListener: (listenerId: string) => void): ListenerRegistration[];
  registerBroadcasts?(senderOf: (broadcastId: string) => (...args: unknown[]) => void): void;
  providedServices?(): Record<string, (consumers: unknown) => void>;
  consumedServices?(): Record<string, unknown>;
  consumedServicesFunctions?(): Record<string, () => unknown>;
  onLogin?(): void;
  onLogout?(): void;
  onAppSwitchToForeground?(): void;
  onAppSwitchToBackground?(): void;
}

// biome-ignore lint/suspicious/noExplicitAny: a list of screens holds screens of every parameter type
type ScreenComponent = ComponentType<any> & { preload?: (maxWaitMs?: number) => void };

export interface ScreenConfiguration {
  /** Prefix, a point and the screen name. */
  id: string;
  /** Prefix, a hyphen and the screen name: the route name. */
  name: string;
  options?: NativeStackNavigationOptions | ((props: { route: { params?: object } }) => NativeStackNavigationOptions);
  testID: string;
  component: ScreenComponent;
  usedForAuthentication?: boolean;
  bottomTabId?: BottomTabId;
  isInitialRoute?: boolean;
  // These four are explained at `ScreenRow`.
  isPreloaded?: boolean;
  fromOutside?: boolean | Record<string, ParamReader<unknown> | undefined>;
  identity?: (params: object | undefined) => string | undefined;
  blocksInterruptions?: boolean;
  isForm?: boolean;
  /** Set by the engine on the screen that a widget is aimed at. */
  widget?: WidgetConfiguration;
}

export interface TabButtonProps {
  isFocused: boolean;
  onPress: () => void;
}

export interface TabConfiguration {
  id: BottomTabId;
  /** Also the tab's route name. */
  title: TabRouteName;
  icon: ComponentType<{ color: string }>;
  position: number;
  options?: BottomTabNavigationOptions;
  component?: ComponentType<TabButtonProps>;
  screens: ScreenConfiguration[];
}

export interface WidgetConfiguration {
  title: string;
  description: string;
  component: ComponentType;
  /** The `id` of the host screen, not its route name. */
  screenID: string;
  testID: string;
}

export interface CustomPopupConfiguration {
  popupID: string;
  // biome-ignore lint/suspicious/noExplicitAny: receives the fields of a pop-up that the back end defines
  component: ComponentType<any>;
}

export interface AppEffectConfiguration {
  id: string;
  hook: () => void;
}

export interface ProfileNavLink {
  title: string;
  testID?: string;
  icon: ReactNode;
  position?: number;
  destinationScreen: RouteNameWithoutParams | null;
  accordionId?: ProfileAccordionId;
  onPress?: () => void;
  featureFlag?: string;
  featureFlagHide?: boolean;
  featureFlagTitle?: string;
}

export interface ProfileNavLinkSection {
  id: ProfileAccordionId;
  title: string;
  icon: ReactNode;
  iconComponent?: ReactNode;
  children: ProfileNavLink[];
}

export interface ProfileNavLinksAndSections {
  accordionItems: ProfileNavLinkSection[];
  accordionItemChildren: ProfileNavLink[];
}

export interface StorePermissions {
  modulesWithWriteAccess: string[];
}

export interface GlobalStoreConfiguration {
  moduleId: string;
  permissions: StorePermissions;
  /** Slice name to slice; `isPersisted` keeps its `data` between launches, `isPII` in secure storage. */
  data: object;
}

export interface StoreUpdate {
  sliceToUpdate: string;
  moduleId: string;
  data: unknown;
}

export interface IStatus {
  id: string;
  status: 'loading' | 'ready';
}

export interface DeepLinkDefinition {
  patterns: RegExp[];
  screenId: string;
  parseParams?: (link: string) => Record<string, unknown> | undefined;
}

export interface ComponentRegistration {
  id: string;
  // biome-ignore lint/suspicious/noExplicitAny: the registry holds components with props of every type
  generator: () => ComponentType<any>;
}

export interface MethodRegistration {
  id: string;
  generator: () => (...args: never[]) => unknown;
}

export interface ListenerRegistration {
  id: string;
  callback: (...args: unknown[]) => void;
}
