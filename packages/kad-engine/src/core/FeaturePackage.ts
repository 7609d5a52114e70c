import type {
  AppEffectConfiguration,
  ComponentRegistration,
  CustomPopupConfiguration,
  DeepLinkDefinition,
  GlobalStoreConfiguration,
  IModuleContract,
  MethodRegistration,
  ProfileNavLink,
  ScreenConfiguration,
  TabConfiguration,
  WidgetConfiguration,
} from '../contract';
import { type AnyScreenRow, toScreenConfiguration } from '../navigation/screenRows';
import type { Slice } from '../store/defineSlice';
import type { RegistryComponents, RegistryMethods } from './registryEntries';

/** What one feature folder adds to the app. Its `feature.ts` exports it, and its package lists it once. */
export interface Feature {
  screens?: Record<string, AnyScreenRow>;
  /** By their names in the package's entry of the store. */
  slices?: Record<string, Slice>;
  tabs?: Omit<TabConfiguration, 'screens'>[];
  profileNavLinks?: ProfileNavLink[];
  /** The first definition that matches a link wins, in the order of the features. */
  deepLinks?: DeepLinkDefinition[];
  /** Components for other packages, by registry id. Wrap them in `lazyView`, or they load with the first screen. */
  components?: Partial<RegistryComponents>;
  /** Functions and hooks for other packages, by registry id. */
  methods?: Partial<RegistryMethods>;
  widgets?: WidgetConfiguration[];
  customPopups?: CustomPopupConfiguration[];
  appEffects?: AppEffectConfiguration[];
}

/** A package that answers the engine from its list of features. */
export class FeaturePackage implements IModuleContract {
  private readonly screenConfigurations: ScreenConfiguration[];

  constructor(
    private readonly moduleId: string,
    private readonly features: Feature[],
  ) {
    this.screenConfigurations = features.flatMap(({ screens = {} }) =>
      Object.entries(screens).map(([screen, row]) => toScreenConfiguration(moduleId, screen, row)),
    );
  }

  prefix = () => this.moduleId;

  // Screens and tabs are copies, since the engine adds to them.
  screens = () => this.screenConfigurations.map((screen) => ({ ...screen }));
  tabs = (): TabConfiguration[] =>
    this.features.flatMap(({ tabs = [] }) => tabs.map((tab) => ({ ...tab, screens: [] })));

  profileNavLinks = () => this.features.flatMap(({ profileNavLinks = [] }) => profileNavLinks);
  deepLinks = () => this.features.flatMap(({ deepLinks = [] }) => deepLinks);
  widgets = () => this.features.flatMap(({ widgets = [] }) => widgets);
  customPopups = () => this.features.flatMap(({ customPopups = [] }) => customPopups);
  appEffects = () => this.features.flatMap(({ appEffects = [] }) => appEffects);

  components = (): ComponentRegistration[] =>
    this.features.flatMap(({ components = {} }) =>
      Object.entries(components).map(([id, component]) => ({ id, generator: () => component })),
    );

  /** Invoking an id gives the function itself, so that its caller can call a hook during its own render. */
  methods = (): MethodRegistration[] =>
    this.features.flatMap(({ methods = {} }) =>
      Object.entries(methods).map(([id, method]) => ({ id, generator: () => () => method })),
    );

  globalStoreConfiguration = (): GlobalStoreConfiguration => ({
    moduleId: this.moduleId,
    permissions: { modulesWithWriteAccess: [this.moduleId] },
    data: Object.fromEntries(this.features.flatMap(({ slices = {} }) => Object.entries(slices))),
  });
}
